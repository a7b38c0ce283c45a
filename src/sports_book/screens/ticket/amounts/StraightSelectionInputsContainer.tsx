import { memo } from 'react';
import type { SharedValue } from 'react-native-reanimated';
import { useSelector } from 'react-redux';

import { PickType } from '@/common/codes/AppEnumerations';
import type { Data__SB_ShoppingCartProposalItem } from '@/store/records/ShoppingCartProposalItem';
import { SportsBookSelectors } from '@/store/selectors/SportsBookSelectors';

import { AmountInputs } from './AmountInputs';
import { useKeypadDrawer } from './useKeypadDrawer';

interface Props {
  readonly selection: Data__SB_ShoppingCartProposalItem;
  readonly index: number;
  readonly isLast: boolean;
  /** The position of the leg whose keypad is open. */
  readonly animSharedValue: SharedValue<number>;
  readonly onToggleKeyboard: () => void;
  readonly testID?: string;
}

export const StraightSelectionInputsContainer = memo(function StraightSelectionInputsContainer(props: Props) {
  const { group_id } = props.selection;
  const risk = useSelector(SportsBookSelectors.makeStraightSelectionRiskAmount(group_id));
  const payout = useSelector(SportsBookSelectors.makeStraightSelectionPayoutAmount(group_id));
  const drawer = useKeypadDrawer(props.animSharedValue, props.index);
  return (
    <AmountInputs
      testID={props.testID}
      riskLabel="Risk"
      risk={risk}
      payoutLabel="Payout"
      payout={payout}
      pickType={PickType.CONST_81_STRAIGHT}
      selectionKey={group_id}
      drawer={drawer}
      onRiskPress={props.onToggleKeyboard}
      spaceBelowKeypad={props.isLast ? 0 : 10}
    />
  );
});
