import { SessionNumber } from '@/common/async/SessionNumber';
import { MemoryStorage } from '@/common/storage/MemoryStorage';
import { AppTokensManager } from '@/server/api/AppTokensManager';
import { TorvelBackend } from '@/server/live/TorvelBackend';
import { PubNubManager } from '@/server/social/PubNubManager';
import { AppForgetUserAction, AppLogoutAction } from '@/store/actions/account';
import { CoreUpdateCartItemAction } from '@/store/actions/cart';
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

/** The user who left a ticket behind when they abandoned their sign-in, until the next sign-in. */
let ticketOwner: number | null = null;

/**
 * Call it before a new sign-in. A user who stopped at a gate and went back has not logged out, but their account,
 * profile and notices are in memory, and the next user may be somebody else.
 */
export function forgetAbandonedSignIn() {
  const state = AppStore.staticGetState();
  if (!AppSelectors.hasUser(state)) return;
  ticketOwner = state.app.tempUserAccount?.id ?? state.sportsBook.profile.user_id;
  forgetUser(AppForgetUserAction.dispatchForgetUser);
}

/** Call it as soon as a sign-in knows its user. The ticket stays only for the one who comes back. */
export function dropTicketOfAnotherUser(userId: number) {
  if (ticketOwner !== null && ticketOwner !== userId) CoreUpdateCartItemAction.dispatchResetCart();
  ticketOwner = null;
}
