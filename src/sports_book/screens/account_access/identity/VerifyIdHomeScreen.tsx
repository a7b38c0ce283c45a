import { useState } from 'react';

import { IdentityVerificationMode } from '@/common/codes/verificationModes';
import { backFromHere } from '@/common/navigation/backFromHere';
import { SuccessOverlay } from '@/screens/account_access/SuccessOverlay';

import { IdentityPage } from './IdentityPage';
import { useIsAttained } from './useIsAttained';
import { useStartIdentityCheck } from './useStartIdentityCheck';

/** Introduces the check of the ID document. */
export function VerifyIdHomeScreen() {
  const [goBack] = useState(backFromHere);
  const start = useStartIdentityCheck(IdentityVerificationMode.CONST_1_IDENTITY_DOCUMENT);

  if (useIsAttained(IdentityVerificationMode.CONST_0_ANY_LEVEL)) {
    return <SuccessOverlay withoutTitle subtitle={'Your ID has already been\nverified'} onPress={goBack} />;
  }
  return (
    <IdentityPage
      testID="VerifyIdHomeScreen"
      header="Verify My ID"
      animation="phone"
      title="ID Verification"
      description="You will be forwarded to our website to verify your ID."
      buttonTitle="Verify My ID"
      onSubmit={start}
    />
  );
}
