import type { AppState } from '@/store/rootReducer';
import { CoreSelectors } from '@/store/selectors/CoreSelectors';
import { SportsBookSelectors } from '@/store/selectors/SportsBookSelectors';

/** What the two quick-add buttons add. */
export interface QuickAddSteps {
  readonly min: number;
  readonly avg: number;
}

const STEPS = {
  small: { min: 10, avg: 50 },
  medium: { min: 100, avg: 500 },
  large: { min: 1000, avg: 5000 },
} as const;

const getBalance = CoreSelectors.Balances.playableTotalQuarnCashBalance;

/** The rules of the cash keypad. It has no decimal point: the keys 1, 2, 5 make 125 cents. */
export const CashEntry = {
  getSteps(state: AppState): QuickAddSteps {
    const balance = getBalance(state);
    return balance < 1000 ? STEPS.small : balance < 10_000 ? STEPS.medium : STEPS.large;
  },

  /** With a zero balance only the limit applies, so the user can type an amount and see the shortfall on submit. */
  makeCap: (selectionKey: string | undefined) => (state: AppState) => {
    const limit =
      (selectionKey !== undefined && SportsBookSelectors.makeSelectionQCLimitValueByKey(selectionKey)(state)) ||
      SportsBookSelectors.getQCMaxPickAmountByPickType(state);
    const balance = getBalance(state);
    return balance > 0 ? Math.min(balance, limit) : limit;
  },

  appendDigit: (amount: number, digit: number, cap: number) => Math.min(amount * 10 + digit, cap),

  removeDigit: (amount: number) => Math.floor(amount / 10),

  add: (amount: number, step: number, cap: number) => Math.min(amount + step, cap),
};
