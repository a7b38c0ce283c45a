import { createStore } from 'redux';

import { SessionNumber } from '@/common/async/SessionNumber';
import { AuthTokensResponse } from '@/model/account/AuthTokensResponse';
import { SocialUtils } from '@/model/social/SocialUtils';
import { AppTokensManager } from '@/server/api/AppTokensManager';
import { AppSetUserAccountAction } from '@/store/actions/account';
import { AppStore } from '@/store/AppStore';
import { rootReducer } from '@/store/rootReducer';

import { receive } from './fixtures/store';
import { profileOf } from '../local_server/accounts/profile';
import { eventsOf } from '../local_server/feed/FeedView';
import type { LocalServer } from '../local_server/LocalServer';

/** Starts a new session with an empty store and no tokens. */
export function enterAsVisitor() {
  SessionNumber.increment();
  AppTokensManager.forgetAuthTokens();
  AppStore.connect(createStore(rootReducer));
}

/** Starts a new session that is already signed in. */
export function enterAs(server: LocalServer, phone: string) {
  enterAsVisitor();
  return signIn(server, phone);
}

/** Loads what a sign-in would, skipping its steps: tokens, configuration, profile and the day's events. */
export function signIn(server: LocalServer, phone: string) {
  const account = server.accounts.ofPhone(phone);
  AppTokensManager.apiExecutorTokensHelper.installAuthTokensResponse(
    AuthTokensResponse.decode(server.tokensFor(phone)),
  );
  receive({
    sb_config: server.config,
    sb_user_profile: profileOf(account, server),
    active_inplay_conflicts: eventsOf('inplay', server),
    active_prematch_conflicts: eventsOf('prematch', server),
  });
  AppSetUserAccountAction.dispatchSetProfileOnSuccessAuth();
  return { account, userKey: SocialUtils.toValidUserFkey(account.id) };
}
