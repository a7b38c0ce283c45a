import { backFromHere } from '@/common/navigation/backFromHere';
import { SportsBookBIF } from '@/server/api/SportsBookBIF';
import { AppStore } from '@/store/AppStore';
import { CoreSelectors } from '@/store/selectors/CoreSelectors';

/** Cancels the pending redemption and goes back, whatever the result. The operation reports a failure itself. */
export async function cancelWithdrawal() {
  const goBack = backFromHere();
  const amount_in_cents = CoreSelectors.Withdrawal.withdrawLockedAmount(AppStore.staticGetState());
  await SportsBookBIF.blocking_cancel_withdrawal({ amount_in_cents });
  goBack();
}
