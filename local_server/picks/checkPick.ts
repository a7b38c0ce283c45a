import { PickType } from '@/common/codes/AppEnumerations';
import type { DataReq__SB_Pick } from '@/model/protocol/requestData';
import type { WireConfig } from '@test/fixtures/config';

import { limitsOf } from './limits';
import type { Wager } from './Pick';
import { Refusal, RefusalCode } from '../Refusal';
import { isOpen, type Proposal } from '../sport/Market';
import { combined, toAmerican, toDecimal } from '../sport/odds';
import type { SportsDay } from '../sport/SportsDay';

/** The share of the winnings that each additional leg of the same game keeps. A new quote uses the next one. */
export const SAME_GAME_SHARES = [0.85, 0.8, 0.75] as const;

const countOf = (values: readonly unknown[]) => new Set(values).size;
export const eventsOf = (legs: readonly Proposal[]) => countOf(legs.map(({ market }) => market.event));
const isQuoted = ({ type }: DataReq__SB_Pick) => type === PickType.CONST_84_SAME_GAME_PARLAY_PLUS;

/** Returns the legs at their current odds. Better odds are accepted; a quoted pick is checked only by its quote. */
function legsOf(request: DataReq__SB_Pick, day: SportsDay): Proposal[] {
  return request.selections.map(({ proposal_fkey, coeff }) => {
    const leg = day.findProposal(proposal_fkey);
    if (!leg || !isOpen(leg))
      throw new Refusal(RefusalCode.selectionUnavailable, 'A selection is no longer available.');
    if (leg.wire.coeff < coeff && !isQuoted(request))
      throw new Refusal(RefusalCode.oddsChanged, 'The odds have changed.');
    return leg;
  });
}

function canCombine(request: DataReq__SB_Pick, legs: readonly Proposal[]): boolean {
  if (legs.length === 1) return true;
  if (legs.some(({ market }) => market.plan.isSingleOnly)) return false;
  return (isQuoted(request) ? countOf(legs.map(({ wire }) => wire.grouping_tag)) : eventsOf(legs)) === legs.length;
}

/** Legs of the same game are correlated, so each additional one keeps only `sameGameShare` of the winnings. */
function quoteOf(legs: readonly Proposal[], sameGameShare: number): number {
  const product = combined(legs.map(({ wire }) => wire.coeff));
  return toAmerican(1 + (product - 1) * sameGameShare ** (legs.length - eventsOf(legs)));
}

/** The odds and the payout. A parlay's odds are rounded down, as on the ticket, but its payout is exact. */
export function termsOf(type: PickType, legs: readonly Proposal[], stake: number, sameGameShare: number) {
  const product = combined(legs.map(({ wire }) => wire.coeff));
  const quote = quoteOf(legs, sameGameShare);
  return {
    coeff: type === PickType.CONST_82_PARLAY ? toAmerican(product, Math.floor) : quote,
    payout: Math.floor(stake * (type === PickType.CONST_84_SAME_GAME_PARLAY_PLUS ? toDecimal(quote) : product)),
  };
}

/** Prices a pick, or refuses its legs. */
export function priceWager(
  request: DataReq__SB_Pick,
  day: SportsDay,
  config: WireConfig,
  sameGameShare: number,
): Wager {
  const { type, currency_code: currency, risk_amount: stake } = request;
  const { minLegs, maxLegs } = limitsOf(config, type, currency);
  const legs = legsOf(request, day);
  if (legs.length < minLegs || legs.length > maxLegs || !canCombine(request, legs)) {
    throw new Refusal(RefusalCode.badCombination, 'These selections cannot be combined.');
  }
  return {
    type,
    currency,
    stake,
    legs,
    copiedFrom: request.copied_from_pick_fkey,
    ...termsOf(type, legs, stake, sameGameShare),
  };
}

export function checkAmounts({ type, currency, stake, payout }: Wager, config: WireConfig) {
  const { minStake, maxStake, maxPayout } = limitsOf(config, type, currency);
  if (!Number.isInteger(stake) || stake < minStake || stake > maxStake || payout > maxPayout) {
    throw new Refusal(RefusalCode.outsideLimits, 'The amount is outside the limits for this pick.');
  }
}
