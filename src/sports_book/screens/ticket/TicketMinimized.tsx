import { Image } from 'expo-image';
import { memo } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import Animated, { type SharedValue } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useSelector } from 'react-redux';

import { AppTheme } from '@/common/AppTheme';
import { PickType, UIConstants } from '@/common/codes/AppEnumerations';
import { PickUtils } from '@/store/rules/PickUtils';
import { SportsBookSelectors } from '@/store/selectors/SportsBookSelectors';
import { currencyColors } from '@/ui/currency/currencyColors';
import { Text } from '@/ui/text/Text';

import { useChipMotion } from './useChipMotion';
import { useTicketDisplayModeStyle } from './useTicketDisplayModeStyle';

const slips = {
  [UIConstants.CONST__331__CASH]: require('@/assets/pictures/slip-cash.webp'),
  [UIConstants.CONST__333__QUARN_COINS]: require('@/assets/pictures/slip-coins.webp'),
};

const ABOVE_TAB_BAR = 10;

interface Props {
  /** 1 while the ticket is minimized. */
  readonly isVisible: SharedValue<number>;
  readonly onPress: () => void;
}

/** The floating chip that is shown while the ticket is minimized. */
export const TicketMinimized = memo(function TicketMinimized({ isVisible, onPress }: Props) {
  const currencyMode = useSelector(SportsBookSelectors.getCurrencyMode);
  const isSGP = useSelector(SportsBookSelectors.getCartPickType) === PickType.CONST_84_SAME_GAME_PARLAY_PLUS;
  const count = useSelector(SportsBookSelectors.getCartItemsCount);
  const coeff = useSelector(SportsBookSelectors.getTotalParlayOddsCount);
  const showsOdds = useSelector(SportsBookSelectors.getIsMinimizedTicketTotalCoeffVisible);
  const tabBarHeight = AppTheme.BOTTOM_TAB_BAR_HEIGHT + useSafeAreaInsets().bottom;
  const motionStyle = useChipMotion({ isVisible, tabBarHeight, count, coeff });
  const { isShown, displayModeStyle } = useTicketDisplayModeStyle();

  return (
    <Animated.View
      testID="ticketMinimized.frame"
      aria-hidden={!isShown}
      style={[styles.chip, { bottom: tabBarHeight + ABOVE_TAB_BAR }, motionStyle, displayModeStyle]}
    >
      <Pressable
        testID="ticketMinimized"
        accessibilityRole="button"
        accessibilityLabel="Open ticket"
        onPress={() => onPress()}
        style={styles.content}
      >
        <Image source={slips[currencyMode]} contentFit="contain" style={StyleSheet.absoluteFill} />
        <View style={styles.pill}>
          <Text testID="ticketMinimized.count" weight="bold" size={12} color={currencyColors[currencyMode].accent}>
            {count}
          </Text>
        </View>
        {showsOdds && (
          <Text
            testID="ticketMinimized.odds"
            weight="bold"
            color="purple"
            numberOfLines={1}
            adjustsFontSizeToFit
            style={styles.odds}
          >
            {isSGP ? 'SGP+' : PickUtils.parseCoeff(coeff)}
          </Text>
        )}
      </Pressable>
    </Animated.View>
  );
});

const styles = StyleSheet.create({
  chip: {
    position: 'absolute',
    right: 15,
    width: 80,
    height: 70,
    borderRadius: 31,
    boxShadow: `0 2px 8px ${AppTheme.colors.blackOpacity(0.5)}`,
  },
  content: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 3 },
  pill: {
    minWidth: 38,
    height: 18,
    paddingHorizontal: 8,
    borderRadius: 9,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: AppTheme.colors.purple,
  },
  odds: { maxWidth: 70 },
});
