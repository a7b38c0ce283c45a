import { PickType } from '@/common/codes/AppEnumerations';

import { PickUtils } from './PickUtils';

/**
 * The line and odds of a leg as the user reads them: "+ 150", or with a line "-3.5 (-110)". The legs of an SGP+ pick
 * have no odds of their own, so only the line is left, which may be empty.
 */
export function getPickCoefficient(coeff: number, param: string, pickType: PickType) {
  if (pickType === PickType.CONST_84_SAME_GAME_PARLAY_PLUS) return param;
  const odds = PickUtils.parseCoeff(coeff);
  return param ? `${param} (${odds})` : odds;
}
