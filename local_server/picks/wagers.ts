import { type CurrencyMode, PickType, UIConstants } from '@/common/codes/AppEnumerations';

import { eventsOf, SAME_GAME_SHARES, termsOf } from './checkPick';
import type { Wager } from './Pick';
import type { Game } from '../sport/Game';
import { isOpen, type Proposal } from '../sport/Market';

// Wagers that no app has submitted: those of the simulated players and of the past.

export function wagerOf(
  legs: readonly Proposal[],
  stake: number,
  currency: CurrencyMode = UIConstants.CONST__333__QUARN_COINS,
): Wager {
  const parlay = eventsOf(legs) < legs.length ? PickType.CONST_84_SAME_GAME_PARLAY_PLUS : PickType.CONST_82_PARLAY;
  const type = legs.length > 1 ? parlay : PickType.CONST_81_STRAIGHT;
  return { type, currency, stake, legs, ...termsOf(type, legs, stake, SAME_GAME_SHARES[0]) };
}

/** The total and the winner from the first row of the game's card, as far as they are on offer. */
export const sameGameLegsOf = ({ showcase }: Game) =>
  showcase.proposals.filter(
    (leg) => isOpen(leg) && leg.wire.group_fkey.endsWith('.r0') && !leg.wire.grouping_tag.endsWith('.spread'),
  );
