import { createSelector } from '@/store/selectors/createSelector';
import { SportsBookSelectors } from '@/store/selectors/SportsBookSelectors';

import type { QuickAddSteps } from './CashEntry';

export interface CoinsRange {
  readonly minimum: number;
  readonly maximum: number;
  /** `min` is the slider's step too. */
  readonly steps: QuickAddSteps;
}

export type CoinsUpdate = keyof QuickAddSteps | 'max';

const STEPS = {
  small: { min: 1000, avg: 2000 },
  medium: { min: 1000, avg: 10_000 },
  large: { min: 10_000, avg: 100_000 },
} as const;

/** The rules of the coins slider. They keep amounts round even where the minimum is not: 500, 1,000, 2,000. */
export const CoinsEntry = {
  getRange: createSelector(
    [
      SportsBookSelectors.getGoldCoinsBalance,
      SportsBookSelectors.getGCMinPickAmountByPickType,
      SportsBookSelectors.getGCMaxPickAmountByPickType,
    ],
    (balance, minimum, limit): CoinsRange => ({
      minimum,
      maximum: balance > 0 ? Math.max(minimum, Math.min(balance, limit)) : limit,
      steps: balance <= 20_000 ? STEPS.small : balance <= 1_000_000 ? STEPS.medium : STEPS.large,
    }),
  ),

  /** The slider's positions are the minimum plus whole steps. */
  handleGetSliderStep: (position: number, { minimum, maximum, steps }: CoinsRange) =>
    position === maximum || steps.min === minimum ? position : Math.max(minimum, position - minimum),

  update(amount: number, update: CoinsUpdate, { minimum, maximum, steps }: CoinsRange) {
    if (update === 'max' || amount + steps[update] > maximum) return maximum;
    const base = amount === minimum && steps.min > minimum ? 0 : amount;
    return base + steps[update];
  },
};
