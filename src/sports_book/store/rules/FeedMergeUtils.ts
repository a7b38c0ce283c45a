import { DiffUpdateType } from '@/common/codes/AppEnumerations';
import type { Data__SB_FeedDiff_Shelf_Update } from '@/model/feed/AdapterFeedDiffUpdate';
import { isAvailableMarket } from '@/model/feed/AdapterSBFeedDiffItem';
import { ImmutableMap } from '@/store/records/ImmutableMap';
import type { CartItems } from '@/store/records/ShoppingCart';
import type {
  Data__SB_SuperMarket,
  Data__SB_SuperMarketConflictShelf as Shelf,
  Data__SB_SuperMarketConflictSubfeed as Subfeed,
  LayoutMarket,
} from '@/store/records/SuperMarket';

import { ProposalsDraft, type ProposalsState } from './ProposalsDraft';
import { SubfeedDraft } from './SubfeedDraft';

export interface FeedState extends ProposalsState {
  readonly bet_supermarket: Data__SB_SuperMarket;
}

type Update = Data__SB_FeedDiff_Shelf_Update;

const NONE: ReadonlyMap<string, number> = new Map();

const emptyShelf = (conflict_fkey: string): Shelf => ({
  conflict_fkey,
  subfeeds: [],
  markets: [],
  proposalKeys: new Set(),
});

const emptySubfeed = ({ revision_code, subfeed_code }: Update): Subfeed => ({
  revision_code,
  subfeed_code,
  max_revision_id: -1,
  markets: [],
  positions: NONE,
  withdrawals: NONE,
});

function withSubfeed(subfeeds: readonly Subfeed[], stored: Subfeed | undefined, subfeed: Subfeed) {
  if (subfeed === stored) return subfeeds;
  return stored
    ? subfeeds.map((other) => (other === stored ? subfeed : other))
    : [...subfeeds, subfeed].sort((one, other) => one.subfeed_code - other.subfeed_code);
}

function proposalKeysOf(markets: readonly LayoutMarket[]) {
  const keys = new Set<string>();
  for (const market of markets) {
    for (const group of market.groups) for (const cell of group.proposals) keys.add(cell.proposal_fkey);
  }
  return keys;
}

function mergeShelf(shelf: Shelf, update: Update, proposals: ProposalsDraft): Shelf {
  const type = update.update_type;
  const stored = shelf.subfeeds.find((subfeed) => subfeed.subfeed_code === update.subfeed_code);
  const isSameSeries = stored?.revision_code === update.revision_code && type !== DiffUpdateType.CONST_140_RESET;
  const before = stored && isSameSeries ? stored : emptySubfeed(update);

  // After a reset the shelf keeps its old markets until the next update brings the new ones.
  if (type === DiffUpdateType.CONST_139_NONE || type === DiffUpdateType.CONST_140_RESET) {
    return before === stored ? shelf : { ...shelf, subfeeds: withSubfeed(shelf.subfeeds, stored, before) };
  }

  const isReplace = type === DiffUpdateType.CONST_137_REPLACE;
  const draft = new SubfeedDraft(before, isReplace);
  for (const item of update.diff_data) {
    if (isAvailableMarket(item)) {
      const taken = draft.offer(item);
      if (taken) proposals.take(item, shelf.conflict_fkey, taken);
      else if (draft.hasRevisionOf(item)) proposals.restore(item);
    } else {
      draft.withdraw(item.market_fkey, item.revision_id);
      proposals.withdraw(item.market_fkey, item.revision_id);
    }
  }
  const revisionWithoutItems = isReplace ? -1 : before.max_revision_id;
  const after = draft.finish(update.diff_data.length > 0 ? update.revision_id : revisionWithoutItems);

  const subfeeds = withSubfeed(shelf.subfeeds, stored, after);
  const markets: LayoutMarket[] = [];
  for (const subfeed of subfeeds) markets.push(...subfeed.markets);

  // The count also drops when this update removes the markets of a subfeed that was reset earlier.
  const isSameCount = markets.length === shelf.markets.length;
  if (isSameCount && after.markets === before.markets) return after === stored ? shelf : { ...shelf, subfeeds };
  const proposalKeys = isSameCount && draft.listsSameProposals ? shelf.proposalKeys : proposalKeysOf(markets);
  return { conflict_fkey: shelf.conflict_fkey, subfeeds, markets, proposalKeys };
}

/** Merges feed updates, from any source, into the market layout and the map of proposals. */
export class FeedMergeUtils {
  static readonly EMPTY: FeedState = {
    bet_supermarket: { shelves_by_conflict_fkey: ImmutableMap.empty() },
    proposals: ImmutableMap.empty(),
    proposalKeysByMarket: ImmutableMap.empty(),
    heldBackProposals: [],
  };

  /**
   * The layout decides by revision which markets are new, and the map stores the odds of only those. So a late
   * poll cannot restore old odds, and odds keep updating when the revision numbers restart.
   *
   * @param submittedItems the cart's legs while a pick is being submitted, else null
   */
  static mergeDataFeedUpdate(
    state: FeedState,
    updates: readonly Update[],
    submittedItems: CartItems | null,
  ): FeedState {
    const stored = state.bet_supermarket.shelves_by_conflict_fkey;
    const shelves = stored.draft();
    const proposals = new ProposalsDraft(state, submittedItems);
    for (const update of updates) {
      const key = update.conflict_fkey;
      shelves.set(key, mergeShelf(shelves.get(key) ?? emptyShelf(key), update, proposals));
    }
    const merged = shelves.finish();
    return {
      bet_supermarket: merged === stored ? state.bet_supermarket : { shelves_by_conflict_fkey: merged },
      ...proposals.finish(),
    };
  }

  /** Applies the held-back odds. The server will not resend them, because their revisions were reported as received. */
  static releaseHeldBackProposals(state: FeedState): ProposalsState {
    const proposals = new ProposalsDraft(state, null);
    proposals.release(state.bet_supermarket.shelves_by_conflict_fkey);
    return proposals.finish();
  }
}
