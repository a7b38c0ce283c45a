/*
 * Wraps a pick for the feeds, with its reactions, its copiers and the rule for who may see it, and
 * makes up random wagers for simulated players. A post holds the pick object itself, so settling
 * the pick changes `isOpen` without touching the post.
 */
import { PickSelectionState, UIConstants } from '@/common/codes/AppEnumerations';
import { SocialPrivacyLevel } from '@/common/codes/SocialEnumerations';
import { SocialUtils } from '@/model/social/SocialUtils';

import type { Member } from './Member';
import type { Pick, Wager } from '../picks/Pick';
import { sameGameLegsOf, wagerOf } from '../picks/wagers';
import type { Random } from '../Random';
import type { Game } from '../sport/Game';
import { isOpen, type Proposal } from '../sport/Market';

export const HIGH_STAKE = 25_000;
/**
 * Repeated values are likelier: 500 and 1000 each come up twice in eleven.
 */
const STAKES = [200, 500, 500, 1000, 1000, 2000, 2500, 5000, 10_000, HIGH_STAKE, 50_000];
/**
 * Half of the picks ask for one leg, a quarter for two.
 */
const LEG_COUNTS = [1, 1, 1, 1, 2, 2, 3, 4];
const SAME_GAME_CHANCE = 0.1;

/** A pick as it appears in the community's feeds. */
export class Post {
  readonly key: string;
  /**
   * One reaction per member; a new one replaces the old.
   */
  readonly reactions = new Map<Member, string>();
  readonly copiers = new Set<Member>();

  constructor(
    readonly owner: Member,
    readonly pick: Omit<Pick, 'account' | 'cartId' | 'shares'>,
  ) {
    this.key = SocialUtils.toValidPickFkey(String(pick.id));
  }

  get isOpen() {
    return this.pick.state === PickSelectionState.CONST_501_PENDING;
  }

  get isInCoins() {
    return this.pick.currency === UIConstants.CONST__333__QUARN_COINS;
  }

  get isHighStake() {
    return this.isInCoins && this.pick.stake >= HIGH_STAKE;
  }

  /** Coin picks are public; cash picks are visible to friends at most. A block hides both users from each other. */
  isVisibleTo(viewer: Member | undefined) {
    const { owner } = this;
    if (!viewer) return this.isInCoins;
    // Comes before the coin rule, so a block hides public picks too.
    if (viewer.blocked.has(owner) || owner.blocked.has(viewer)) return false;
    const isShared = owner.privacy === SocialPrivacyLevel.CONST__6602__FRIENDS_ONLY && owner.friends.includes(viewer);
    return this.isInCoins || viewer === owner || isShared;
  }
}

/** A random pick for a simulated player, mostly from the card markets of the day's first games. */
export function randomWager(games: readonly Game[], random: Random): Wager | undefined {
  // Squaring favours the first games: with 8 games, a roll of 0.5 gives index 2 instead of 4. An
  // empty day yields undefined entries, which add no legs.
  const chosen = Array.from(
    { length: random.pick(LEG_COUNTS) },
    () => games[Math.floor(random.next() ** 2 * games.length)],
  );
  // The set drops repeated games, so a pick may end up with fewer legs than were drawn. Only the
  // first game can contribute several legs.
  const legs = [...new Set(chosen)].flatMap((game, index): Proposal | Proposal[] => {
    if (game && !index && random.chance(SAME_GAME_CHANCE)) return sameGameLegsOf(game);
    const market = game && (random.chance(0.75) ? game.showcase : random.pick(game.markets));
    return random.pick(market?.proposals.filter(isOpen) ?? []) ?? [];
  });
  return legs.length ? wagerOf(legs, random.pick(STAKES)) : undefined;
}
