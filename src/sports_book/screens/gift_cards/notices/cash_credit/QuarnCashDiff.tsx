/*
 * Shows the old balance, an arrow and the new balance, sliding in one after another from left to
 * right, 200 ms apart. Only the current total comes from the store; the old balance is worked out
 * from it.
 */
import { Image } from 'expo-image';
import { type ReactNode, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withDelay, withSpring } from 'react-native-reanimated';
import { useSelector } from 'react-redux';

import { CashAmountFormatters } from '@/common/AmountFormatters';
import { CoreSelectors } from '@/store/selectors/CoreSelectors';
import { ImageIcons } from '@/ui/icons/ImageIcons';
import { Text } from '@/ui/text/Text';

const SPRING = { mass: 1, stiffness: 100, damping: 10 };

/** The cash balance before and after a credit of `quarnCashAmount` cents. */
export function QuarnCashDiff({ quarnCashAmount }: { readonly quarnCashAmount: number }) {
  // Must already include the credit. With a total of 5000 and a credit of 1500, the row goes from
  // 3500 to 5000. A later change of the total moves both figures.
  const total = useSelector(CoreSelectors.Balances.totalQuarnCashBalance);
  const before = CashAmountFormatters.toQuarnCash(total - quarnCashAmount);
  const after = CashAmountFormatters.toQuarnCash(total);

  // Grouped as one accessible element, so a screen reader gets the whole change as a sentence,
  // without waiting for the parts.
  return (
    <View accessible aria-label={`Quarn Cash balance: from ${before} to ${after}`} style={styles.block}>
      <View style={styles.row}>
        <SlideIn delay={1000}>
          <ImageIcons.quarn_cash_vertical_Icon width={30} height={30} />
          <Text size={16} weight="bold" color="tertiary">
            {before}
          </Text>
        </SlideIn>
        <SlideIn delay={1200}>
          <Image source={require('@/assets/pictures/greenRightArrow.webp')} style={styles.arrow} />
        </SlideIn>
        <SlideIn delay={1400}>
          <ImageIcons.quarn_cash_vertical_Icon width={35} height={35} />
          <Text size={30} weight="bold" color="tertiary">
            {after}
          </Text>
        </SlideIn>
      </View>
      <Text size={18} weight="bold" color="tertiary">
        QUARN CASH BALANCE
      </Text>
    </View>
  );
}

/**
 * Keeps its children invisible until `delay` milliseconds have passed, then fades them in while
 * they move 10 to the right into place.
 */
function SlideIn({ delay, children }: { readonly delay: number; readonly children: ReactNode }) {
  const progress = useSharedValue(0);
  useEffect(() => progress.set(withDelay(delay, withSpring(1, SPRING))), [progress, delay]);
  // The spring is loose enough to pass 1 briefly, so a part goes slightly beyond its place before
  // it settles.
  const entering = useAnimatedStyle(() => ({
    opacity: progress.get(),
    transform: [{ translateX: 10 * (progress.get() - 1) }],
  }));
  return <Animated.View style={[styles.part, entering]}>{children}</Animated.View>;
}

const styles = StyleSheet.create({
  block: { alignSelf: 'stretch', alignItems: 'center', gap: 5, marginBottom: 30 },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'center' },
  part: { flexDirection: 'row', alignItems: 'center' },
  arrow: { width: 15, height: 15, marginLeft: 10, marginRight: 5 },
});
