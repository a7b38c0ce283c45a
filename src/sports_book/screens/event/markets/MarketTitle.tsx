/*
 * Renders the band above a market: an optional star, the title, and a chevron that shows whether
 * the market is folded. The band owns neither the fold nor the favourite; it receives both as
 * flags and reports presses to the parent with the matching key. The chevron keeps its own angle
 * and the key of the market it last showed, because the list reuses a mounted band for other
 * markets.
 */
import { isEqual } from 'es-toolkit/predicate';
import { memo, useLayoutEffect, useRef } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { useSelector } from 'react-redux';

import { SGPIcon } from '@/screens/social/shared/pick_card/SGPIcon';
import { AppSelectors } from '@/store/selectors/AppSelectors';
import { SportsBookSelectors } from '@/store/selectors/SportsBookSelectors';
import { GradientIcon } from '@/ui/icons/GradientIcon';
import { Icon } from '@/ui/icons/Icon';
import { Text } from '@/ui/text/Text';

import { DIVIDER_COLOR } from './MarketProposals';
import type { TitleRow } from './MoreMarketUtils';

interface Props {
  readonly row: TitleRow;
  readonly isCollapsed: boolean;
  readonly isFavorite: boolean;
  readonly onPress: (marketFkey: string) => void;
  readonly onFavoritePress: (xMarketFkey: string) => void;
}

/** The band above a market, which folds it. The star is a sibling of that button, so screen readers reach both. */
export const MarketTitle = memo(function MarketTitle({ row, isCollapsed, isFavorite, ...props }: Props) {
  // Two keys with different jobs: `marketFkey` folds this one market, while `xMarketFkey` marks
  // the favourite kind, so markets that share it get their stars together.
  const { title, marketFkey, xMarketFkey } = row;
  // Signed-out users get no star. The fold button then takes over the left padding of 15, which
  // keeps the title off the screen's edge.
  const hasStar = useSelector(AppSelectors.isAuthenticated);

  // The bottom line is drawn here just for a folded last market. When that market is open, its
  // last row of odds draws the line instead.
  return (
    <View testID={`marketRow.${row.key}`} style={[styles.band, row.isLast && isCollapsed && styles.last]}>
      {hasStar && (
        <TouchableOpacity
          accessibilityRole="checkbox"
          aria-label={`Favorite: ${title}`}
          aria-checked={isFavorite}
          onPress={() => props.onFavoritePress(xMarketFkey)}
          style={styles.star}
        >
          <Icon
            iconName={isFavorite ? 'star-filled' : 'star-outline'}
            size={16}
            color={isFavorite ? 'gold' : 'secondaryParagraph'}
          />
        </TouchableOpacity>
      )}
      <TouchableOpacity
        accessibilityRole="button"
        aria-expanded={!isCollapsed}
        onPress={() => props.onPress(marketFkey)}
        style={[styles.fold, !hasStar && styles.withoutStar]}
      >
        <Text weight="bold" numberOfLines={1} style={styles.title}>
          {title.toUpperCase()}
        </Text>
        {row.isSGPSupported && <SGPIcon type="regular" size="small" />}
        <Chevron marketFkey={marketFkey} isCollapsed={isCollapsed} />
      </TouchableOpacity>
    </View>
  );
}, isEqual);

function Chevron({ marketFkey, isCollapsed }: { readonly marketFkey: string; readonly isCollapsed: boolean }) {
  const currencyMode = useSelector(SportsBookSelectors.getCurrencyMode);
  // The icon points down at 0 degrees, for a folded market, and up at 180, for an open one.
  const target = isCollapsed ? 0 : 180;
  const angle = useSharedValue(target);
  // Null until the first layout effect, so a new band can't match its own key and doesn't animate.
  const shownMarket = useRef<string>(null);

  // A band that is new, or recycled for another market, takes its angle without turning.
  useLayoutEffect(() => {
    // The same market folding turns from 180 to 0 in 200 ms. If the band passes from an open
    // market to a folded one, the keys differ and the angle jumps to 0 at once. A layout effect
    // does this before the frame is painted, so the old angle isn't seen.
    angle.set(shownMarket.current === marketFkey ? withTiming(target, { duration: 200 }) : target);
    // Has to follow the comparison above; set earlier, the keys would always match and recycled
    // bands would turn.
    shownMarket.current = marketFkey;
  }, [angle, marketFkey, target]);
  // The style follows the shared value on the UI thread, so the turn needs no React renders.
  const turning = useAnimatedStyle(() => ({ transform: [{ rotate: `${angle.get()}deg` }] }));

  return (
    <Animated.View style={[styles.chevron, turning]}>
      <GradientIcon iconName="chevron-down" size={15} currencyMode={currencyMode} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  band: { height: 40, flexDirection: 'row', borderTopWidth: 1, borderColor: DIVIDER_COLOR },
  last: { borderBottomWidth: 1 },
  star: { justifyContent: 'center', paddingLeft: 15, paddingRight: 10 },
  fold: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 8, paddingRight: 15 },
  withoutStar: { paddingLeft: 15 },
  title: { flexShrink: 1 },
  chevron: { marginLeft: 'auto' },
});
