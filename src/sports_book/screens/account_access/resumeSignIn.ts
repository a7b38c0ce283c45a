import { PhoneVerificationMode } from '@/common/codes/verificationModes';
import { enterApp } from '@/server/session/enterApp';
import { signInResultOf } from '@/server/session/SignInResult';
import { SportsBookSignInBIF } from '@/server/session/SportsBookSignInBIF';
import { AppUIShowModalDialogAction } from '@/store/actions/appUI';

/**
 * Goes on after a passed gate, with the tokens that are held: into the app, or to the next gate.
 * A failure is shown and answers undefined; the caller offers to try again.
 */
export async function resumeSignIn() {
  const answer = await SportsBookSignInBIF.blockingAuthenticateWithSavedTokensOnStartup();
  const result = signInResultOf(answer);
  if (result) await enterApp(result, PhoneVerificationMode.CONST_1_REQUIRED_AFTER_SIGN_UP);
  else AppUIShowModalDialogAction.dispatchShowErrorDialogForException(answer.exception, 'resumeSignIn');
  return result;
}
