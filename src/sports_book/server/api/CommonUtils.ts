import { uniq } from 'es-toolkit/array';

import { MemoryStorage } from '@/common/storage/MemoryStorage';
import { AppStore } from '@/store/AppStore';
import type { Shelves } from '@/store/records/SuperMarket';

/** A subfeed revision, and the events that the app has at that revision. */
export interface PackedSubfeedRevision {
  readonly subfeed_code: number;
  readonly revision_code: string;
  readonly revision_id: number;
  readonly conflict_fkeys: string[];
}

function packRevisions(shelves: Shelves): readonly PackedSubfeedRevision[] {
  const packs = new Map<string, PackedSubfeedRevision>();
  for (const { conflict_fkey, subfeeds } of shelves.values()) {
    for (const { subfeed_code, revision_code, max_revision_id: revision_id } of subfeeds) {
      const key = `${subfeed_code}__${revision_code}__${revision_id}`;
      const pack = packs.get(key);
      if (pack) pack.conflict_fkeys.push(conflict_fkey);
      else packs.set(key, { subfeed_code, revision_code, revision_id, conflict_fkeys: [conflict_fkey] });
    }
  }
  return [...packs.values()];
}

export const CommonUtils = {
  /** The stored feed revisions and what the user is viewing, so that the server sends only what is missing. */
  get feedMeta() {
    const { bet_supermarket, shopping_cart } = AppStore.staticGetState().sportsBook;
    const legs = Object.values(shopping_cart.items).map(({ proposal_fkey, market_fkey, player_fkey, event }) => ({
      proposal_fkey,
      market_fkey,
      player_fkey,
      conflict_fkey: event.conflict_fkey,
    }));
    return {
      packed_subfeed_revisions: packRevisions(bet_supermarket.shelves_by_conflict_fkey),
      focused_channel_id: MemoryStorage.focusedChannelId,
      focused_conflict_fkey: MemoryStorage.focusedConflictFkey,
      focused_player_fkey: MemoryStorage.focusedPlayerFkey,
      focused_ticket_conflict_fkeys: uniq(legs.map((leg) => leg.conflict_fkey)),
      focused_ticket_proposal_fkeys: uniq(legs.map((leg) => leg.proposal_fkey)),
      focused_ticket_data: legs,
    };
  },
};

export type FeedMeta = typeof CommonUtils.feedMeta;
