import { PhoneVerificationMode } from '@/common/codes/verificationModes';
import { DevConstants } from '@/common/config/DevConstants';
import { QuarnException } from '@/common/errors/QuarnException';
import { SportsBookBIF } from '@/server/api/SportsBookBIF';
import { SportsBookSignInBIF } from '@/server/session/SportsBookSignInBIF';
import { AppUIShowModalDialogAction } from '@/store/actions/appUI';

/** The code is then the password. In the other modes it proves that the number is the account's. */
export const isSignInMode = (mode: PhoneVerificationMode) =>
  mode === PhoneVerificationMode.CONST_2_SIGN_IN || mode === PhoneVerificationMode.CONST_2_5_SECOND_FACTOR;

export const signInWithCode = (phoneNumber: string, code: string) =>
  SportsBookSignInBIF.signInWithQuarnAccount({ login_token: `phone:${phoneNumber}`, password: code });

/**
 * Has a code texted, unless one is on its way. Null is a failure, which has been shown. A claim that succeeds has no
 * `secondsToResend`: its wait comes with the profile.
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

  // The server reports a sent code as an error, which its configuration keeps out of the dialog.
  const wasSentNow = QuarnException.isLoginClaimVerificationCodeSuccess(exception);
  if (!wasSentNow && !QuarnException.isLoginClaimVerificationCodeSentError(exception)) return null;
  const secondsToResend = QuarnException.getSecondsFromVerificationCodeError(exception);
  if (secondsToResend && (isSignInMode(mode) || !wasSentNow)) return { secondsToResend };
  AppUIShowModalDialogAction.dispatchShowErrorDialogForException(exception, 'requestCode');
  return null;
}
