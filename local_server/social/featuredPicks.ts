/*
 * Builds a small set of wagers that covers settled and open picks, in coins and in cash. Settled
 * ones take their legs from the archive, open ones from today's games that have not started. The
 * result depends on what is on offer, so kinds without legs are left out.
 */
import { UIConstants } from '@/common/codes/AppEnumerations';

import { HIGH_STAKE } from './Post';
import { MINUTE } from '../Clock';
import type { Result } from '../past/Archive';
import type { Wager } from '../picks/Pick';
import { sameGameLegsOf, wagerOf } from '../picks/wagers';
import { GAME_LENGTH } from '../sport/Game';
import { isOpen } from '../sport/Market';
import type { World } from '../World';

const { CONST__331__CASH: CASH } = UIConstants;

/** One pick of each kind, for the first page of every feed. Oldest first. The high stakes put them in that arena too. */
export function featuredPicks({ archive, clock, day }: World): Wager[] {
  // Rounded down to the minute, so a game of full length that began then is over by now: 12:34:56
  // becomes 12:34:00.
  const startsAt = Math.floor((clock.now - GAME_LENGTH) / MINUTE) * MINUTE;
  const past = (result: Result, count?: number) => archive.legsOf(result, startsAt, count);
  const upcoming = day.games.filter(({ phase }) => phase === 'prematch');
  // A game whose showcase has no open proposal adds nothing, because `flatMap` drops the empty
  // array.
  const winners = upcoming.flatMap(({ showcase }) => showcase.proposals.findLast(isOpen) ?? []);
  const sameGame = upcoming.map(sameGameLegsOf).find((legs) => legs.length > 1) ?? [];
  const picks: (Pick<Wager, 'legs'> & Partial<Wager>)[] = [
    { legs: past('noAction') },
    { legs: past('push') },
    { legs: past('won'), stake: 2000, currency: CASH },
    { legs: past('lost', 2) },
    { legs: winners.slice(0, 1), stake: 1500, currency: CASH },
    { legs: past('won', 2) },
    { legs: sameGame },
    { legs: winners.slice(0, 3) },
  ];
  // The default stake applies to the coin picks; the cash picks above set their own.
  return picks.flatMap(({ legs, stake = HIGH_STAKE, currency }) => (legs.length ? wagerOf(legs, stake, currency) : []));
}
