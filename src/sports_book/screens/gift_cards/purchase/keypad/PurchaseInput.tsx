import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  ReduceMotion,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';

import { CashAmountFormatters } from '@/common/AmountFormatters';
import { AppTheme } from '@/common/AppTheme';
import { ChargeLine } from '@/screens/gift_cards/purchase/ChargeLine';
import { Text } from '@/ui/text/Text';

interface Props {
  readonly amount: number;
  readonly isChargeAmountVisible: boolean;
}

export const PurchaseInput = ({ amount, isChargeAmountVisible }: Props) => (
  <View style={styles.block}>
    <View>
      <Text testID="PurchaseInput.amount" aria-live="polite" size={48} weight="bold">
        {CashAmountFormatters.toDollarAmount(amount)}
      </Text>
      <InputCursor />
    </View>
    <Text size={18} style={styles.question}>
      How much is your purchase ?
    </Text>
    <View style={styles.charge}>{isChargeAmountVisible && <ChargeLine amount={amount} />}</View>
  </View>
);

function InputCursor() {
  const opacity = useSharedValue(0);
  useEffect(() => {
    // Blinks even on a phone set to reduce motion, where it would otherwise stay invisible.
    const reduceMotion = ReduceMotion.Never;
    opacity.set(withRepeat(withTiming(1, { duration: 400, reduceMotion }), -1, true, undefined, reduceMotion));
  }, [opacity]);
  const blinking = useAnimatedStyle(() => ({ opacity: opacity.get() }));
  return <Animated.View style={[styles.cursor, blinking]} />;
}

const styles = StyleSheet.create({
  block: { height: 150, marginTop: 20, alignItems: 'center', justifyContent: 'center' },
  question: { marginTop: 20 },
  // Keeps its height while empty, so that the amount does not move.
  charge: { height: 22, marginTop: 10 },
  cursor: {
    position: 'absolute',
    top: '10%',
    right: -13,
    width: 3,
    height: '80%',
    borderRadius: 3,
    backgroundColor: AppTheme.colors.white,
  },
});
