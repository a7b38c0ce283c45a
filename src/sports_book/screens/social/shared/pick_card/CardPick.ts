import type { Data__SB_Pick } from '@/model/picks/AdapterSBPick';
import type { FeedPick } from '@/model/social/feed';

/** A pick from the social server, or one from the core server, which sends a player only their own. */
export type CardPick = FeedPick | Data__SB_Pick;

export const isOwnPick = (pick: CardPick): pick is Data__SB_Pick => 'id' in pick;

/** Identifies the pick in a list, and its reactions in the store. */
export const pickKeyOf = (pick: CardPick) => (isOwnPick(pick) ? String(pick.id) : pick.pick_fkey);
