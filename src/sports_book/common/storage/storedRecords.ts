import { readJson, writeJson } from './plainStore';
import { profileUserId } from './profileUserId';
import { hasFields, isListOf, isMapOf, isNumber, isText } from './shapes';

const FAVORITES = '@PROP_MORE_MARKETS_FAVORITES';
const WITHDRAW_INFO = '@PROP_WITHDRAW_INFO';
const HIDDEN_TRANSACTIONS = '@PROP_HIDDEN_TRANSACTION_IDS';
const LEAGUES = '@PROP_HIDDEN_ALL_SPORTS_LEAGUES_2';

// Any other state of a league is the time at which it was first seen without events.
const LEAGUE_VISIBLE = 0;
const LEAGUE_HIDDEN = -1;

export interface WithdrawInfo {
  readonly skrillEmail: string;
}

interface LeagueGroup {
  readonly data: readonly { readonly id: number }[];
  /** In the order of `data`. */
  readonly eventsCountPerLeague: readonly number[];
}

/** By user, then by channel. */
const readFavorites = () => readJson(FAVORITES, isMapOf(isMapOf(isListOf(isText))));
const readWithdrawInfos = () => readJson(WITHDRAW_INFO, isMapOf(hasFields<WithdrawInfo>({ skrillEmail: isText })));
const readHiddenTransactionIds = () => readJson(HIDDEN_TRANSACTIONS, isListOf(isNumber)) ?? [];
const readLeagues = () => readJson(LEAGUES, isMapOf(isNumber));

function nextLeagueState(state: number | undefined, isEmpty: boolean, now: number) {
  if (state === undefined) return isEmpty ? LEAGUE_HIDDEN : LEAGUE_VISIBLE;
  if (state === LEAGUE_VISIBLE) return isEmpty ? now : state;
  return !isEmpty && (state === LEAGUE_HIDDEN || state > 0) ? LEAGUE_VISIBLE : state;
}

/** The values that are stored as JSON. Signing out clears none of them. */
export const storedRecords = {
  getMoreMarketsFavorites: (channelId: number) => readFavorites()?.[profileUserId()]?.[channelId] ?? null,

  setMoreMarketsFavorites(favorites: readonly string[], channelId: number) {
    const all = readFavorites();
    const userId = profileUserId();
    writeJson(FAVORITES, { ...all, [userId]: { ...all?.[userId], [channelId]: favorites } });
  },

  getWithdrawInfo: (userId = profileUserId()) => readWithdrawInfos()?.[userId] ?? null,
  setWithdrawInfo: (info: WithdrawInfo) =>
    writeJson(WITHDRAW_INFO, { ...readWithdrawInfos(), [profileUserId()]: info }),

  getHiddenTransactionIds: readHiddenTransactionIds,
  appendHiddenTransactionsId: (id: number) => writeJson(HIDDEN_TRANSACTIONS, [...readHiddenTransactionIds(), id]),

  _CHANNEL_VISIBLE_STATE: LEAGUE_VISIBLE,
  _CHANNEL_INVISIBLE_STATE: LEAGUE_HIDDEN,
  getAllSportsLeaguesMap: readLeagues,
  setLastLeagueStamp: (leagueId: number, state: number) => writeJson(LEAGUES, { ...readLeagues(), [leagueId]: state }),

  syncAllSportsLeaguesMap(groups: readonly LeagueGroup[]) {
    const stored = readLeagues();
    const now = Date.now();
    const changes: Record<number, number> = {};
    for (const { data, eventsCountPerLeague } of groups) {
      for (const { id } of data) {
        const isEmpty = eventsCountPerLeague[data.findIndex((league) => league.id === id)] === 0;
        const state = nextLeagueState(stored?.[id], isEmpty, now);
        if (state !== stored?.[id]) changes[id] = state;
      }
    }
    if (Object.keys(changes).length > 0) writeJson(LEAGUES, { ...stored, ...changes });
  },
} as const;
