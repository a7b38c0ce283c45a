import { uniqBy } from 'es-toolkit/array';
import { omit } from 'es-toolkit/object';
import { useRef, useState } from 'react';

import { useNewestRequest } from '@/common/async/useNewestRequest';
import type { FeedPick } from '@/model/social/feed';
import { unansweredReactions } from '@/screens/social/shared/reactions/reactToPick';
import { SocialFeedAPI } from '@/server/social/SocialFeedAPI';
import { SocialPopulateReactionsAction } from '@/store/actions/social';
import { AppStore } from '@/store/AppStore';
import { SocialSelectors } from '@/store/selectors/SocialSelectors';

export enum FeedActionCode {
  FIRST_PAGE = 2050,
  NEXT_PAGE = 2051,
  /** The first page, without blocking touches. The server does not know this code. */
  REFRESH = 2052,
}

/** Any other merge code replaces the list. */
const APPEND = 3051;
const PREPEND = 3052;

const requests = {
  [FeedActionCode.FIRST_PAGE]: { sent: FeedActionCode.FIRST_PAGE, call: 'safeBlockingRequestActivityFeed' },
  [FeedActionCode.NEXT_PAGE]: { sent: FeedActionCode.NEXT_PAGE, call: 'safeBackgroundRequestActivityFeed' },
  [FeedActionCode.REFRESH]: { sent: FeedActionCode.FIRST_PAGE, call: 'safeBackgroundRequestActivityFeed' },
} as const;

type Cards = readonly FeedPick[];

interface PagingKeys {
  readonly highestPickKey: string;
  readonly lowestPickKey: string;
}

interface FeedConfig extends PagingKeys {
  readonly arenaCode: string;
  readonly hasNextPage: boolean;
  readonly actionCode: FeedActionCode;
}

/** The paging of one arena. */
interface Feed {
  readonly arenaCode: string;
  cards: Cards;
  hasNextPage: boolean;
  runningRequests: number;
}

const NO_CARDS: Cards = [];

export const pagingKeysOf = (cards: Cards): PagingKeys => ({
  highestPickKey: cards[0]?.pick_fkey ?? '',
  lowestPickKey: cards.at(-1)?.pick_fkey ?? '',
});

const storedReactions = () => SocialSelectors.selectSocialReactions(AppStore.staticGetState());

/** @param before what was stored when the picks were requested. A reaction made since then is newer than they are. */
export function storeReactionsOf(picks: Cards, before = storedReactions()) {
  const now = storedReactions();
  const unchanged = picks.filter(({ pick_fkey }) => now[pick_fkey] === before[pick_fkey]);
  SocialPopulateReactionsAction.dispatchPopulateReactions(
    Object.fromEntries(unchanged.map((pick) => [pick.pick_fkey, pick.emoji_mapping])),
  );
}

function merge(shown: Cards, page: Cards, mergeCode: number): Cards {
  const all = mergeCode === APPEND ? [...shown, ...page] : mergeCode === PREPEND ? [...page, ...shown] : page;
  const merged = uniqBy(all, (pick) => pick.pick_fkey);
  // New `data` makes the list report its end again, so a page of known picks would be requested forever.
  return mergeCode === APPEND && merged.length === shown.length ? shown : merged;
}

/** Pages through one arena of the activity feed. Call `handleInitFeedWithNewConfig` first. */
export function useCustomerActivityPaging(initialCards = NO_CARDS) {
  const [cardsData, setCardsData] = useState(initialCards);
  const [isLoading, setIsLoading] = useState(false);
  const selected = useRef<Feed>(null);
  const newest = useNewestRequest();

  async function requestPage(feed: Feed, actionCode: FeedActionCode, keys: PagingKeys) {
    const { sent, call } = requests[actionCode];
    const accept = newest.beginLoad();
    feed.runningRequests += 1;
    const reactionsBefore = omit(storedReactions(), [...unansweredReactions.keys()]);
    setIsLoading(true);
    const result = await SocialFeedAPI[call](sent, keys.highestPickKey, keys.lowestPickKey, feed.arenaCode);
    feed.runningRequests -= 1;
    if (feed !== selected.current) return result;

    if (!result.error && accept()) {
      const { data: page, merge_code } = result.response;
      feed.cards = merge(feed.cards, page, merge_code);
      feed.hasNextPage = merge_code !== APPEND || page.length > 0;
      storeReactionsOf(
        page.filter((pick) => feed.cards.includes(pick)),
        reactionsBefore,
      );
      setCardsData(feed.cards);
    }
    setIsLoading(feed.runningRequests > 0);
    return result;
  }

  /** The keys apply to this request only. Next pages follow the cards shown, so a failed refresh loses no place. */
  function handleInitFeedWithNewConfig({ arenaCode, hasNextPage, actionCode, ...keys }: FeedConfig) {
    let feed = selected.current;
    if (feed?.arenaCode !== arenaCode) {
      feed = { arenaCode, cards: feed ? NO_CARDS : initialCards, hasNextPage, runningRequests: 0 };
      selected.current = feed;
      setCardsData(feed.cards);
    }
    feed.hasNextPage = hasNextPage;
    return requestPage(feed, actionCode, keys);
  }

  function handleLoadMoreFeed() {
    const feed = selected.current;
    if (!feed?.hasNextPage || feed.runningRequests > 0) return;
    void requestPage(feed, FeedActionCode.NEXT_PAGE, pagingKeysOf(feed.cards));
  }

  const highestPickId = pagingKeysOf(cardsData).highestPickKey;
  return { cardsData, isLoading, handleLoadMoreFeed, handleInitFeedWithNewConfig, highestPickId };
}
