import { PickType } from '@/common/codes/AppEnumerations';
import type { DataReq__SB_Pick } from '@/model/protocol/requestData';
import type { WireConfig } from '@test/fixtures/config';

import { limitsOf } from './limits';
import type { Wager } from './Pick';
import { Refusal, RefusalCode } from '../Refusal';
import { isOpen, type Proposal } from '../sport/Market';
import { combined, toAmerican, toDecimal } from '../sport/odds';
import type { SportsDay } from '../sport/SportsDay';

const countOf = (values: readonly unknown[]) => new Set(values).size;
const eventsOf = (legs: readonly Proposal[]) => countOf(legs.map(({ market }) => market.event));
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

/**
 * Prices a pick, or refuses its legs. Legs of the same game are correlated, so in a quoted pick each additional one
 * keeps only `sameGameShare` of the winnings.
 */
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
  const product = combined(legs.map(({ wire }) => wire.coeff));
  const quote = toAmerican(1 + (product - 1) * sameGameShare ** (legs.length - eventsOf(legs)));
  return {
    type,
    currency,
    stake,
    legs,
    copiedFrom: request.copied_from_pick_fkey,
    // A parlay's odds are rounded down, to match what the ticket showed.
    coeff: type === PickType.CONST_82_PARLAY ? toAmerican(product, Math.floor) : quote,
    payout: Math.floor(stake * (isQuoted(request) ? toDecimal(quote) : product)),
  };
}

export function checkAmounts({ type, currency, stake, payout }: Wager, config: WireConfig) {
  const { minStake, maxStake, maxPayout } = limitsOf(config, type, currency);
  if (!Number.isInteger(stake) || stake < minStake || stake > maxStake || payout > maxPayout) {
    throw new Refusal(RefusalCode.outsideLimits, 'The amount is outside the limits for this pick.');
  }
}
