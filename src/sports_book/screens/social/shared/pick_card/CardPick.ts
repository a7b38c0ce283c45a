import type { Data__SB_Pick } from '@/model/picks/AdapterSBPick';
import type { FeedPick } from '@/model/social/feed';
import type { CarriedPick } from '@/model/social/sharedPicks';

/** A pick from the social server, one of the user's own from the core server, or one that a chat message describes. */
export type CardPick = FeedPick | Data__SB_Pick | CarriedPick;

export const isOwnPick = (pick: CardPick): pick is Data__SB_Pick => 'id' in pick;

export const isCarriedPick = (pick: CardPick): pick is CarriedPick => 'isCarried' in pick;

/** Identifies the pick in a list, and its reactions in the store. */
export const pickKeyOf = (pick: CardPick) => (isOwnPick(pick) ? String(pick.id) : pick.pick_fkey);
