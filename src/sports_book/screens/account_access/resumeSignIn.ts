import { PhoneVerificationMode } from '@/common/codes/verificationModes';
import { enterApp } from '@/server/session/enterApp';
import { signInResultOf } from '@/server/session/SignInResult';
import { SportsBookSignInBIF } from '@/server/session/SportsBookSignInBIF';
import { AppUIShowModalDialogAction } from '@/store/actions/appUI';

/**
 * Resumes the sign-in with the current tokens after a required step, opening the app or the next step. On failure it
 * shows the error and returns undefined; the caller offers a retry.
 */
export async function resumeSignIn() {
  const answer = await SportsBookSignInBIF.blockingAuthenticateWithSavedTokensOnStartup();
  const result = signInResultOf(answer);
  if (result) await enterApp(result, PhoneVerificationMode.CONST_1_REQUIRED_AFTER_SIGN_UP);
  else AppUIShowModalDialogAction.dispatchShowErrorDialogForException(answer.exception, 'resumeSignIn');
  return result;
}
