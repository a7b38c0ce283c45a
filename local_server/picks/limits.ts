import { PickType, UIConstants } from '@/common/codes/AppEnumerations';
import type { WireConfig } from '@test/fixtures/config';

/** The maximum cash stake of a straight pick in any league, in cents. */
export const CASH_CAP = 50_000;

/** A pick's limits, read from the configuration. */
export function limitsOf(config: WireConfig, type: PickType, currency: number) {
  const isStraight = type === PickType.CONST_81_STRAIGHT;
  const isCash = currency === UIConstants.CONST__331__CASH;
  const kind = `${isCash ? 'quarn_cash' : 'credits'}_${isStraight ? 'straight' : 'parlay'}` as const;
  const mode = type === PickType.CONST_82_PARLAY ? 'parlay' : 'sgp_plus';
  return {
    minStake: config[`${kind}__min_pick_amount_in_cents`],
    maxStake: Math.min(config[`${kind}__max_pick_amount_in_cents`], isCash && isStraight ? CASH_CAP : Infinity),
    maxPayout: config[`${kind}__max_payout_in_cents`],
    minLegs: isStraight ? 1 : 2,
    maxLegs: isStraight ? 1 : config[`max_number_of_selections_in_${mode}_mode`],
  };
}
