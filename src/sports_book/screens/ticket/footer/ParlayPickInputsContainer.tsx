import { useSharedValue } from 'react-native-reanimated';
import { useSelector } from 'react-redux';

import { PickType } from '@/common/codes/AppEnumerations';
import { AmountInputs } from '@/screens/ticket/amounts/AmountInputs';
import { NO_KEYPAD, useKeypadDrawer } from '@/screens/ticket/amounts/useKeypadDrawer';
import { SportsBookSelectors } from '@/store/selectors/SportsBookSelectors';

const ONLY_KEYPAD = 0;

export function ParlayPickInputsContainer() {
  const risk = useSelector(SportsBookSelectors.getParlayPickTotalRiskAmount);
  const payout = useSelector(SportsBookSelectors.getParlayCartTotalPayout);
  const openIndex = useSharedValue(ONLY_KEYPAD);
  const drawer = useKeypadDrawer(openIndex, ONLY_KEYPAD, true);
  return (
    <AmountInputs
      testID="TicketTotal"
      riskLabel="Total Risk"
      risk={risk}
      payoutLabel="Total Payout"
      payout={payout}
      pickType={PickType.CONST_82_PARLAY}
      drawer={drawer}
      onRiskPress={() => openIndex.set(drawer.isKeyboardVisible ? NO_KEYPAD : ONLY_KEYPAD)}
    />
  );
}
