import type { UserActionOnRateUsNag } from '@/common/codes/AppEnumerations';
import { DevConstants } from '@/common/config/DevConstants';

import { MemoryStorage } from './MemoryStorage';
import { plainStore, readNumber } from './plainStore';
import { profileUserId } from './profileUserId';
import { protectedStore } from './protectedStore';

const SERVER_CODE = '@serverCode';
const TOKENS_SOURCE = '@tokensSource';
const TOKENS_REFRESH_COUNT = '@tokensRefreshCount';
const ACCOUNT_ID = '@lastLoggedAccount_id';
const ACCOUNT_USERNAME = '@lastLoggedAccount_username';
const ACCOUNT_STATUS = '@lastLoggedAccount_status';
const RATE_US_ACCOUNT_ID = '@PROP__RATE_US_NAG__LAST_ACCOUNT_ID';
const RATE_US_DISPLAY_STAMP = '@PROP__RATE_US_NAG__LAST_DISPLAY_STAMP';
const RATE_US_ACTION_STAMP = '@PROP__RATE_US_NAG__LAST_ACTION_STAMP';
const RATE_US_ACTION_CODE = '@PROP__RATE_US_NAG__LAST_ACTION_CODE';
const RATE_US_REASON = '@PROP__RATE_US_NAG__LAST_NAG_DEBUG_REASON';

const displayedIdKey = (userId: number, type: number) =>
  `@PROP_LAST_DISPLAYED_ID_FOR_NOTIFICATION_TYPE_PREFIX__${userId}__${type}`;

const typesLoadedAtSignIn = [51207, 51206, 51231, 51232] as const;
const typesCopiedWhenShown = [...typesLoadedAtSignIn, 51250, 51251, 51252] as const;

/** Tokens, the last account, and what that account has been shown. */
export const storedAccount = {
  saveAuthTokens(
    serverCode: string,
    accessToken: string,
    refreshToken: string,
    tokensSource: string,
    tokensRefreshCount: number,
  ) {
    plainStore.set(SERVER_CODE, serverCode);
    protectedStore.set('accessToken', accessToken);
    protectedStore.set('refreshToken', refreshToken);
    plainStore.set(TOKENS_SOURCE, tokensSource);
    plainStore.set(TOKENS_REFRESH_COUNT, tokensRefreshCount);
  },

  /** Keeps the server code. */
  resetAuthTokens() {
    protectedStore.remove('accessToken');
    protectedStore.remove('refreshToken');
    plainStore.remove(TOKENS_SOURCE);
    plainStore.remove(TOKENS_REFRESH_COUNT);
  },

  loadAuthTokens: (): [serverCode: string, access: string, refresh: string, source: string, refreshCount: number] => [
    plainStore.get(SERVER_CODE),
    protectedStore.get('accessToken'),
    protectedStore.get('refreshToken'),
    plainStore.get(TOKENS_SOURCE),
    readNumber(TOKENS_REFRESH_COUNT),
  ],

  /** Resets the selected server, so that a developer is not stuck on one that no longer responds. */
  resetServerOnDevBuildStartupError() {
    if (!DevConstants.isDevMode) return;
    plainStore.remove(SERVER_CODE);
    storedAccount.resetAuthTokens();
  },

  saveLastLoggedProfile(accountId: number, username: string) {
    plainStore.set(ACCOUNT_ID, accountId);
    plainStore.set(ACCOUNT_USERNAME, username);
    plainStore.set(ACCOUNT_STATUS, 'logged');
    storedAccount.initMemCacheForUserId(accountId);
  },
  getLastLoggedProfileStatus: () => plainStore.get(ACCOUNT_STATUS),
  getLastLoggedAccountId: () => plainStore.getNumber(ACCOUNT_ID),
  getLastLoggedAccountUsername: () => plainStore.get(ACCOUNT_USERNAME),
  updateLoggedAccountStatusOnLogout: () => plainStore.remove(ACCOUNT_STATUS),

  getLastDisplayedIdForNotificationType: (userId: number, type: number) =>
    Number(plainStore.get(displayedIdKey(userId, type))) || 0,

  setLastDisplayedIdForNotificationType(userId: number, type: number, id: number) {
    const copiedType = typesCopiedWhenShown.find((copied) => copied === type);
    if (copiedType) MemoryStorage[`mem_cache__id_${copiedType}`] = id;
    plainStore.set(displayedIdKey(userId, type), String(id));
  },

  initMemCacheForUserId(userId: number) {
    for (const type of typesLoadedAtSignIn) {
      MemoryStorage[`mem_cache__id_${type}`] = storedAccount.getLastDisplayedIdForNotificationType(userId, type);
    }
  },

  /** The rate-us timestamps are whole seconds of server time. */
  onRateUsDisplayed(displayStamp: number, debugReason: string) {
    plainStore.set(RATE_US_ACCOUNT_ID, profileUserId());
    plainStore.set(RATE_US_DISPLAY_STAMP, displayStamp);
    plainStore.set(RATE_US_REASON, debugReason);
  },

  onRateUsAction(actionStamp: number, actionCode: UserActionOnRateUsNag, debugReason: string) {
    plainStore.set(RATE_US_ACCOUNT_ID, profileUserId());
    plainStore.set(RATE_US_ACTION_STAMP, actionStamp);
    plainStore.set(RATE_US_ACTION_CODE, actionCode);
    plainStore.set(RATE_US_REASON, debugReason);
  },

  getRateUsNagData: () => ({
    account_id: readRateUsNumber(RATE_US_ACCOUNT_ID),
    display_stamp: readRateUsNumber(RATE_US_DISPLAY_STAMP),
    action_stamp: readRateUsNumber(RATE_US_ACTION_STAMP),
    action_code: readRateUsNumber(RATE_US_ACTION_CODE),
    nag_debug_reason: plainStore.get(RATE_US_REASON),
  }),
};

/** Tries a decimal string first: reading a stored string as a number can return an arbitrary fraction. */
function readRateUsNumber(key: string) {
  const number = plainStore.getNumber(key);
  return Number(plainStore.get(key)) || (Number.isInteger(number) ? number : 0);
}
