import { PhoneVerificationMode } from '@/common/codes/verificationModes';
import { DevConstants } from '@/common/config/DevConstants';
import { QuarnException } from '@/common/errors/QuarnException';
import { SportsBookBIF } from '@/server/api/SportsBookBIF';
import { SportsBookSignInBIF } from '@/server/session/SportsBookSignInBIF';
import { AppUIShowModalDialogAction } from '@/store/actions/appUI';

/** In these modes the code is the password. In the others it proves that the account owns the number. */
export const isSignInMode = (mode: PhoneVerificationMode) =>
  mode === PhoneVerificationMode.CONST_2_SIGN_IN || mode === PhoneVerificationMode.CONST_2_5_SECOND_FACTOR;

export const signInWithCode = (phoneNumber: string, code: string) =>
  SportsBookSignInBIF.signInWithQuarnAccount({ login_token: `phone:${phoneNumber}`, password: code });

/**
 * Requests an SMS code, unless one was already sent. Returns null on failure, after showing the error. A successful
 * claim has no `secondsToResend`: its wait time comes with the profile.
 */
export async function requestCode(
  phoneNumber: string,
  mode: PhoneVerificationMode,
): Promise<{ readonly secondsToResend?: number } | null> {
  const { is_error, exception } = await (isSignInMode(mode)
    ? signInWithCode(phoneNumber, '')
    : SportsBookBIF.blocking_claim_primary_phone_number({
        phone_number: phoneNumber,
        dont_send_sms: DevConstants.devDontSendSms,
      }));
  if (!is_error) return {};

  // The server reports "code sent" as an error; the server config suppresses the dialog for it.
  const wasSentNow = QuarnException.isLoginClaimVerificationCodeSuccess(exception);
  if (!wasSentNow && !QuarnException.isLoginClaimVerificationCodeSentError(exception)) return null;
  const secondsToResend = QuarnException.getSecondsFromVerificationCodeError(exception);
  if (secondsToResend && (isSignInMode(mode) || !wasSentNow)) return { secondsToResend };
  AppUIShowModalDialogAction.dispatchShowErrorDialogForException(exception, 'requestCode');
  return null;
}
