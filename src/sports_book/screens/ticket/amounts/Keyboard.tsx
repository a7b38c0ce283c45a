import { memo, useCallback } from 'react';
import { useSelector } from 'react-redux';

import { PickType, UIConstants } from '@/common/codes/AppEnumerations';
import { CoreUpdateCartItemAmountsAction, CoreUpdateTicketParlayRiskAmountAction } from '@/store/actions/cart';
import { AppStore } from '@/store/AppStore';
import { PickUtils } from '@/store/rules/PickUtils';
import { SportsBookSelectors } from '@/store/selectors/SportsBookSelectors';

import { TicketCashKeyboard } from './TicketCashKeyboard';
import { TicketCoinsSlider } from './TicketCoinsSlider';

interface Props {
  readonly amount: number;
  readonly pickType: PickType;
  /** The `group_id` of a straight leg; a parlay's total has none. */
  readonly selectionKey?: string;
}

/**
 * Changes the stored amount, and returns the result. A busy phone hands over several presses at once, and React renders
 * the amount only after the last of them.
 */
export type ChangeAmount = (update: (now: number) => number) => number;

/** Keys for cash, a slider for coins. Every change goes straight into the cart. */
export const Keyboard = memo(function Keyboard({ amount, pickType, selectionKey }: Props) {
  const isCash = UIConstants.isModeCash(useSelector(SportsBookSelectors.getCurrencyMode));

  const change: ChangeAmount = useCallback(
    (update) => {
      const marketOfferId = pickType === PickType.CONST_81_STRAIGHT ? selectionKey : undefined;
      const select = marketOfferId
        ? SportsBookSelectors.makeStraightSelectionRiskAmount(marketOfferId)
        : SportsBookSelectors.getParlayPickTotalRiskAmount;
      const whole = PickUtils.calc_raw_amount(update(select(AppStore.staticGetState())), 1);
      if (marketOfferId) {
        CoreUpdateCartItemAmountsAction.dispatchUpdateCartItemAmounts({ amount: whole, marketOfferId });
      } else {
        CoreUpdateTicketParlayRiskAmountAction.dispatchUpdateTicketParlayRiskAmount(whole);
      }
      return select(AppStore.staticGetState());
    },
    [pickType, selectionKey],
  );

  return isCash ? (
    <TicketCashKeyboard selectionKey={selectionKey} change={change} />
  ) : (
    <TicketCoinsSlider riskAmount={amount} change={change} />
  );
});
