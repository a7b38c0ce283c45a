import { UIConstants } from '@/common/codes/AppEnumerations';
import { RootNavigation } from '@/common/navigation/RootNavigation';
import { AppUIShowModalDialogAction } from '@/store/actions/appUI';
import { CoreUpdateCurrencyMode } from '@/store/actions/currency';
import { AppStore } from '@/store/AppStore';
import { getIsCashMode, getPermissions } from '@/store/selectors/inputs';

/** Opens the leaderboards, or shows why the server has disabled them. */
export function handleLeaderboardNav() {
  const state = AppStore.staticGetState();
  const permissions = getPermissions(state);
  if (permissions.leaderboard_disabled) {
    AppUIShowModalDialogAction.dispatchShowErrorDialog(
      permissions.leaderboard_disabled_dialog_title,
      permissions.leaderboard_disabled_dialog_text,
    );
    return;
  }
  // The leaderboards tab exists only in coins mode.
  if (getIsCashMode(state)) CoreUpdateCurrencyMode.dispatchUpdateCurrencyMode(UIConstants.CONST__333__QUARN_COINS);
  RootNavigation.navigate('HOME', { screen: 'Leaderboards' });
}
