import { PickUtils } from './PickUtils';

/** The odds of a leg as the user reads them: "+ 150", or with a line "-3.5 (-110)". */
export function getPickCoefficient(coeff: number, param: string) {
  const odds = PickUtils.parseCoeff(coeff);
  return param ? `${param} (${odds})` : odds;
}
