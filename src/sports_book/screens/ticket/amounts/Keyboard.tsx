import { memo, useCallback } from 'react';
import { useSelector } from 'react-redux';

import { PickType, UIConstants } from '@/common/codes/AppEnumerations';
import { CoreUpdateCartItemAmountsAction, CoreUpdateTicketParlayRiskAmountAction } from '@/store/actions/cart';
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

/** Keys for cash, a slider for coins. Every change goes straight into the cart. */
export const Keyboard = memo(function Keyboard({ amount, pickType, selectionKey }: Props) {
  const isCash = UIConstants.isModeCash(useSelector(SportsBookSelectors.getCurrencyMode));

  const write = useCallback(
    (value: number) => {
      const whole = PickUtils.calc_raw_amount(value, 1);
      if (pickType === PickType.CONST_81_STRAIGHT && selectionKey !== undefined) {
        CoreUpdateCartItemAmountsAction.dispatchUpdateCartItemAmounts({ amount: whole, marketOfferId: selectionKey });
      } else {
        CoreUpdateTicketParlayRiskAmountAction.dispatchUpdateTicketParlayRiskAmount(whole);
      }
    },
    [pickType, selectionKey],
  );

  return isCash ? (
    <TicketCashKeyboard riskAmount={amount} selectionKey={selectionKey} onChange={write} />
  ) : (
    <TicketCoinsSlider riskAmount={amount} onChange={write} />
  );
});
