import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useDerivedValue, withTiming } from 'react-native-reanimated';

import { SheetGlow } from '@/screens/shop/bundles/SheetGlow';
import { AppUtils } from '@/store/AppUtils';

import { Bundle } from './Bundle';
import { PlayThroughSelection } from './PlayThroughSelection';
import { BONUS_PAGE, type PurchasePageProps } from './usePurchaseChoice';

const PAGE_WIDTH = AppUtils.deviceWidth;

/** The purchase sheet's body for a cash bundle: the bonus page, if there is a choice, and then the bundle page. */
export function QuarnCashBundle({ bundle, choice }: PurchasePageProps) {
  const { isBonusSelectAvailable, currentPageIndex } = choice;
  const isOnBonusPage = currentPageIndex === BONUS_PAGE;
  const offset = isBonusSelectAvailable ? -currentPageIndex * PAGE_WIDTH : 0;
  const translateX = useDerivedValue(() => withTiming(offset));
  const slide = useAnimatedStyle(() => ({ transform: [{ translateX: translateX.get() }] }));

  return (
    <>
      <SheetGlow currency="cash" />
      <View style={styles.window}>
        <Animated.View style={[styles.strip, slide]}>
          {isBonusSelectAvailable && (
            <View aria-hidden={!isOnBonusPage} style={styles.page}>
              <PlayThroughSelection bundle={bundle} choice={choice} />
            </View>
          )}
          <View aria-hidden={isOnBonusPage} style={styles.page}>
            <Bundle bundle={bundle} choice={choice} />
          </View>
        </Animated.View>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  window: { flexGrow: 1, overflow: 'hidden' },
  // As wide as both pages, because Android delivers no touches outside a parent's bounds.
  strip: { flexGrow: 1, flexDirection: 'row', width: 2 * PAGE_WIDTH },
  page: { width: PAGE_WIDTH, paddingHorizontal: 15 },
});
