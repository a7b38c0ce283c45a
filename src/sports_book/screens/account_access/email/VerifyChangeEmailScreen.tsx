import { useState } from 'react';
import { useSelector } from 'react-redux';

import { ProfileVerificationUtils } from '@/screens/account_access/shared/ProfileVerificationUtils';
import { SuccessOverlay } from '@/screens/account_access/SuccessOverlay';
import { CoreSelectors } from '@/store/selectors/CoreSelectors';

import { ClaimEmailForm } from './ClaimEmailForm';

/** The user verifies the address by a mailed link; the app learns of it from the next profile update. */
export function VerifyChangeEmailScreen() {
  const emailState = useSelector(CoreSelectors.Attributes.emailState);
  // An address that was already verified when the screen opened is not a success to report.
  const [seen, setSeen] = useState({ emailState, isDone: false });
  if (!seen.isDone && seen.emailState !== emailState) {
    setSeen({ emailState, isDone: ProfileVerificationUtils.checkIsProfileAttributeVerified(emailState) });
  }

  if (!seen.isDone) return <ClaimEmailForm />;
  return (
    <SuccessOverlay subtitle={'Email \nVerified'} onPress={ProfileVerificationUtils.handleSuccessVerificationSubmit} />
  );
}
