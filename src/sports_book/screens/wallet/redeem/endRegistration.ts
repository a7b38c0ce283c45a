import { FiservWebViewExistState } from '@/common/codes/AppEnumerations';
import { format } from '@/common/errors/format';
import { texts_QuarnApp as texts } from '@/common/errors/texts_QuarnApp';
import { queryValueOf } from '@/common/navigation/queryValueOf';
import { RootNavigation } from '@/common/navigation/RootNavigation';
import { PrivateCoreApi } from '@/server/api/PrivateCoreApi';
import { AppUIShowModalDialogAction } from '@/store/actions/appUI';
import { AppStore } from '@/store/AppStore';
import { CoreSelectors } from '@/store/selectors/CoreSelectors';

const VERIFIED = String(FiservWebViewExistState.CODE_33733_VERIFIED_AND_ACTIVE);

const statusOf = (url: string) => queryValueOf(url, 'status_code');

/** The vendor's page also passes through its completion URL before there is an outcome. */
export const hasRegistrationOutcome = (url: string) => statusOf(url) !== '';

function textsOf(url: string) {
  const status = statusOf(url);
  if (status === VERIFIED) {
    return {
      title: texts.SCREEN_WITHDRAWAL__DIALOG_REQUEST_WITHDRAWAL_SUCCESS__TITLE,
      message: texts.SCREEN_CASHOUT__DIALOG_REQUEST_CASHOUT_SUCCESS__MESSAGE,
    };
  }
  return {
    title: `${texts.SCREEN_WITHDRAWAL__DIALOG_REQUEST_WITHDRAWAL_FAILURE__TITLE} [${status}]`,
    message: queryValueOf(url, 'status_description') || 'The verification process has been interrupted.',
  };
}

/** Reports the outcome in the payout vendor's completion URL, and closes the redemption screens. */
export function endRegistration(url: string) {
  const { title, message } = textsOf(url);
  const days = CoreSelectors.Withdrawal.maxWithdrawProcessingDays(AppStore.staticGetState());
  AppUIShowModalDialogAction.dispatchShowInfoDialog(title, format(message, days));
  void PrivateCoreApi.safeBackgroundRefreshUserProfile();
  RootNavigation.navigate('HomeScreenTabs');
}
