import { IdentityVerificationMode } from '@/common/codes/verificationModes';
import { RootNavigation } from '@/common/navigation/RootNavigation';
import type { ScreenProps } from '@/common/navigation/routes';
import { ProfileVerificationUtils } from '@/screens/account_access/shared/ProfileVerificationUtils';
import { SuccessOverlay } from '@/screens/account_access/SuccessOverlay';

import { IdentityPage } from './IdentityPage';
import { useIsAttained } from './useIsAttained';

/** Waits for the result of a check, which arrives with the background refresh of the profile. */
export function VerifyIdentityPendingScreen({ route }: ScreenProps<'VerifyIdentityPendingScreen'>) {
  const { verificationMode } = route.params;

  if (useIsAttained(verificationMode)) {
    const leave =
      verificationMode === IdentityVerificationMode.CONST_3_PERSONAL_DETAILS
        ? RootNavigation.popToTop
        : ProfileVerificationUtils.handleSuccessVerificationSubmit;
    return <SuccessOverlay subtitle="Your account is now verified!" onPress={leave} />;
  }
  return (
    <IdentityPage
      testID="VerifyIdentityPendingScreen"
      header="Verify Identity"
      animation="magnifier"
      title="We're Verifying Your Account!"
      description="Quarn is validating your account details. This usually takes only a few minutes. If it takes longer, please contact us through the contact form within your account."
      buttonTitle="Contact Support"
      onSubmit={() => RootNavigation.navigate('ContactUsScreen')}
    />
  );
}
