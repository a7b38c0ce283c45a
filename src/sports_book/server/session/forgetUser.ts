import { SessionNumber } from '@/common/async/SessionNumber';
import { MemoryStorage } from '@/common/storage/MemoryStorage';
import { AppTokensManager } from '@/server/api/AppTokensManager';
import { TorvelBackend } from '@/server/live/TorvelBackend';
import { PubNubManager } from '@/server/social/PubNubManager';
import { AppForgetUserAction, AppLogoutAction } from '@/store/actions/account';
import { AppStore } from '@/store/AppStore';
import { AppSelectors } from '@/store/selectors/AppSelectors';

/** Clears everything in memory that belongs to the user. What is on the phone's storage stays. */
export function forgetUser(resetStore = AppLogoutAction.dispatchLogout) {
  // Must be first: invalidates all work in flight, so that a late reply cannot bring the user back.
  SessionNumber.increment();
  AppTokensManager.forgetAuthTokens();
  PubNubManager.resetChatClient();
  MemoryStorage.resetOnLogout();
  resetStore();
  TorvelBackend.onLogout();
}

/**
 * Call it before a new sign-in. A user who stopped at a gate and went back has not logged out, but their account,
 * profile and notices are in memory, and the next user may be somebody else.
 */
export function forgetAbandonedSignIn() {
  if (AppSelectors.hasUser(AppStore.staticGetState())) forgetUser(AppForgetUserAction.dispatchForgetUser);
}
