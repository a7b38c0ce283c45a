import { IdentityVerificationMode } from '@/common/codes/verificationModes';

import { IdentityPage } from './IdentityPage';
import { useStartIdentityCheck } from './useStartIdentityCheck';

/** Introduces the VIP check. The amount that leads here is the server's; the one in the text is fixed. */
export function VerifyIdSensitiveDetailsHomeScreen() {
  const start = useStartIdentityCheck(IdentityVerificationMode.CONST_2_VIP);
  return (
    <IdentityPage
      testID="VerifyIdSensitiveDetailsHomeScreen"
      header="Verify My ID"
      animation="sensitiveEnvelope"
      title="VIP User Verification"
      description="To redeem $600 or more in total Quarn Cash sweepstakes prizes we are required by law to validate your identity with address and SSN verification."
      buttonTitle="Let's Start"
      onSubmit={start}
    />
  );
}
