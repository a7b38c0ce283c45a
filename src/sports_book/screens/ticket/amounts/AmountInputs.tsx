import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';

import { AppTheme } from '@/common/AppTheme';
import type { PickType } from '@/common/codes/AppEnumerations';

import { Keyboard } from './Keyboard';
import { PayoutAmountInput } from './PayoutAmountInput';
import { RiskAmountInput } from './RiskAmountInput';
import type { KeypadDrawer } from './useKeypadDrawer';

interface Props {
  readonly riskLabel: string;
  readonly risk: number;
  readonly payoutLabel: string;
  readonly payout: number;
  readonly pickType: PickType;
  readonly selectionKey?: string;
  readonly drawer: KeypadDrawer;
  readonly onRiskPress: () => void;
  /** Opens together with the keypad. */
  readonly spaceBelowKeypad?: number;
  readonly testID?: string;
}

/** The risk and the payout of one pick, over the area in which its keypad opens. */
export function AmountInputs({ risk, drawer, spaceBelowKeypad = 0, testID, ...props }: Props) {
  const { isKeyboardVisible, openness, dotsAnimStyles } = drawer;
  const openHeight = AppTheme.TICKET_KEYBOARD_HEIGHT + spaceBelowKeypad;
  const areaStyle = useAnimatedStyle(() => ({ height: openHeight * openness.get() }));
  return (
    <View testID={testID} style={styles.inputs}>
      <View style={styles.fields}>
        <RiskAmountInput
          testID={testID && `${testID}.Risk`}
          label={props.riskLabel}
          amount={risk}
          onPress={props.onRiskPress}
          dotsAnimStyles={dotsAnimStyles}
        />
        <PayoutAmountInput testID={testID && `${testID}.Payout`} label={props.payoutLabel} amount={props.payout} />
      </View>
      <Animated.View style={[styles.area, areaStyle]}>
        {isKeyboardVisible && <Keyboard amount={risk} pickType={props.pickType} selectionKey={props.selectionKey} />}
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  inputs: { paddingHorizontal: 15 },
  fields: { flexDirection: 'row', marginTop: 5, marginBottom: 10 },
  area: { overflow: 'hidden' },
});
