import { format } from '@/common/errors/format';
import { texts_QuarnApp as texts } from '@/common/errors/texts_QuarnApp';
import { RootNavigation } from '@/common/navigation/RootNavigation';
import { PrivateCoreApi } from '@/server/api/PrivateCoreApi';
import { AppUIShowModalDialogAction } from '@/store/actions/appUI';
import { AppStore } from '@/store/AppStore';
import { CoreSelectors } from '@/store/selectors/CoreSelectors';

export interface OutcomeTexts {
  readonly title: string;
  /** May have a placeholder for the days that a redemption takes. */
  readonly message: string;
}

export const INTERRUPTED = 'The verification process has been interrupted.';

export const redemptionBookedTexts = (): OutcomeTexts => ({
  title: texts.SCREEN_WITHDRAWAL__DIALOG_REQUEST_WITHDRAWAL_SUCCESS__TITLE,
  message: texts.SCREEN_CASHOUT__DIALOG_REQUEST_CASHOUT_SUCCESS__MESSAGE,
});

export const redemptionFailedTitle = (status: string) =>
  texts.SCREEN_WITHDRAWAL__DIALOG_REQUEST_WITHDRAWAL_FAILURE__TITLE + (status && ` [${status}]`);

/** Tells the user how a bank transfer or a redemption has ended. */
export function showOutcome({ title, message }: OutcomeTexts, onOk?: () => void) {
  const days = CoreSelectors.Withdrawal.maxWithdrawProcessingDays(AppStore.staticGetState());
  AppUIShowModalDialogAction.dispatchShowInfoDialog(title, format(message, days), onOk);
}

/** Closes the vendor's page and the screens that led to it. The vendor may have changed the balances. */
export function returnHome() {
  void PrivateCoreApi.safeBackgroundRefreshUserProfile();
  RootNavigation.navigate('HomeScreenTabs');
}
