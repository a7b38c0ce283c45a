/** The bookmaker's margin: the implied probabilities of a market's sides add up to this. */
const OVERROUND = 1.048;

/** Converts American odds to decimal odds: the payout for a stake of 1. */
export const toDecimal = (coeff: number) => (coeff > 0 ? (coeff + 100) / 100 : (100 - coeff) / -coeff);

/** Even money is +100, never -100, which the app cannot convert. */
export function toAmerican(decimal: number, round = Math.round): number {
  const coeff = round(decimal >= 2 ? (decimal - 1) * 100 : -100 / (decimal - 1));
  return coeff === -100 ? 100 : coeff;
}

/** The odds offered for a probability. Longer odds are rounded more coarsely. */
export function priceOf(chance: number): number {
  const coeff = toAmerican(1 / (Math.min(Math.max(chance, 0.03), 0.91) * OVERROUND));
  const step = Math.abs(coeff) < 120 ? 1 : Math.abs(coeff) < 400 ? 5 : 25;
  return Math.round(coeff / step) * step;
}

export const combined = (coeffs: readonly number[]) => coeffs.reduce((all, coeff) => all * toDecimal(coeff), 1);
