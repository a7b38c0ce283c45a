import { PhoneVerificationMode } from '@/common/codes/verificationModes';
import { QuarnException } from '@/common/errors/QuarnException';
import { RootNavigation } from '@/common/navigation/RootNavigation';
import { enterApp } from '@/server/session/enterApp';
import { signInResultOf } from '@/server/session/SignInResult';

export type SignInAnswer = Parameters<typeof signInResultOf>[0];

/**
 * Opens the next screen for a sign-in or sign-up result. For any other failure the error dialog is already showing and
 * the current screen stays.
 */
export async function followSignIn(answer: SignInAnswer, phoneMode?: PhoneVerificationMode) {
  const result = signInResultOf(answer);
  if (result) return enterApp(result, phoneMode);
  if (QuarnException.isEmailSignInRequires2FA(answer.exception)) {
    RootNavigation.replace('VerifyPhoneNumberScreen', { mode: PhoneVerificationMode.CONST_2_5_SECOND_FACTOR });
  }
}
