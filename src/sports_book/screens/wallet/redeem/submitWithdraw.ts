import { WithdrawalMethod } from '@/common/codes/AppEnumerations';
import { backFromHere } from '@/common/navigation/backFromHere';
import { RootNavigation } from '@/common/navigation/RootNavigation';
import { PersistentStorage } from '@/common/storage/PersistentStorage';
import type { DataReq__SB_WithdrawRequest } from '@/model/protocol/requestData';
import { ProfileVerificationUtils } from '@/screens/account_access/shared/ProfileVerificationUtils';
import { isRegisterToken } from '@/screens/shop/shared/banks/bankSelection';
import { redemptionBookedTexts, showOutcome } from '@/screens/shop/shared/banks/vendorOutcome';
import { SessionGuard } from '@/server/api/SessionGuard';
import { SportsBookBIF } from '@/server/api/SportsBookBIF';
import { AppStore } from '@/store/AppStore';
import { CoreSelectors } from '@/store/selectors/CoreSelectors';
import { SportsBookSelectors } from '@/store/selectors/SportsBookSelectors';

import { checkText, isTokenMethod, type TokenMethod, type WithdrawForm } from './withdrawForm';
import { withdrawRequestOf } from './withdrawRequestOf';

function needsVipCheck(cents: number) {
  const state = AppStore.staticGetState();
  const total = CoreSelectors.Withdrawal.prevWithdrawalsTotalAmount(state) + cents;
  return (
    ProfileVerificationUtils.checkIsIdentityVerifiedLevel1(SportsBookSelectors.getIdentityVerificationStatus(state)) &&
    total >= SportsBookSelectors.getAmountRequiredForSecondLevelVerification(state)
  );
}

/** Returns null after a failure, which the operation has reported, and after a log-out. */
async function send(body: DataReq__SB_WithdrawRequest) {
  const session = new SessionGuard();
  const { resultObject } = await SportsBookBIF.blocking_request_withdraw(body);
  return session.isCurrent ? resultObject : null;
}

/** The request carries the amount, so completing the vendor's page also books the redemption. */
async function register(method: TokenMethod, body: DataReq__SB_WithdrawRequest) {
  const payment_method =
    method === 'mazooma'
      ? WithdrawalMethod.CONST_7321_INITIATE_MAZOOMA_TOKEN_OBV
      : WithdrawalMethod.CONST_7322_INITIATE_FISERV_TOKEN_OBV;
  const reply = await send({ ...body, payment_method });
  if (!reply) return;

  const redirectUri = reply.verification_url;
  if (method === 'mazooma') RootNavigation.navigate('MazoomaBankAccountScreen', { redirectUri, type: 'cashOut' });
  else RootNavigation.navigate('FiservPaymentScreen', { redirectUri, provider: method });
}

async function redeem(body: DataReq__SB_WithdrawRequest) {
  const goBack = backFromHere();
  if (!(await send(body))) return;

  PersistentStorage.setWithdrawInfo({ skrillEmail: body.skrill__email_address ?? '' });
  showOutcome(redemptionBookedTexts(), goBack);
}

/**
 * Sends a form that `reviewForm` has passed, or opens the screen that must come first. A registration checks the amount
 * again, and gives the form with that verdict to `onChecked`.
 */
export async function submitWithdraw(form: WithdrawForm, onChecked?: (form: WithdrawForm) => void) {
  const state = AppStore.staticGetState();
  // An unanswered request or an abandoned registration may have booked a redemption since the form opened.
  if (!CoreSelectors.Withdrawal.isWithdrawalAvailable(state))
    return RootNavigation.replace('UnavailableWithdrawScreen');

  const body = withdrawRequestOf(form, SportsBookSelectors.getProfilePersonalDetails(state));
  if (needsVipCheck(body.amount_in_cents)) return RootNavigation.navigate('VerifyIdSensitiveDetailsHomeScreen');
  if (!isTokenMethod(form.method) || !isRegisterToken(form.selection)) return redeem(body);

  const checked = checkText(form, 'amount');
  onChecked?.(checked);
  if (checked.amount.isValid) await register(form.method, body);
}
