/*
 * Draws one dot for each page of a horizontal pager and lights the current one in gold. The dots
 * read the shared scroll offset inside an animated style, so the highlight follows a swipe without
 * a React render.
 */
import { range } from 'es-toolkit/math';
import { StyleSheet, View } from 'react-native';
import Animated, { interpolate, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';

import { AppTheme } from '@/common/AppTheme';
import { AppUtils } from '@/store/AppUtils';

interface Props {
  /** The scroll offset of a pager whose pages are as wide as the screen. */
  readonly scrollX: SharedValue<number>;
  readonly length: number;
}

export const DotPager = ({ scrollX, length }: Props) => (
  <View style={styles.row}>
    {range(length).map((index) => (
      <SingleDot key={index} scrollX={scrollX} index={index} />
    ))}
  </View>
);

function SingleDot({ scrollX, index }: Pick<Props, 'scrollX'> & { readonly index: number }) {
  const pageWidth = AppUtils.deviceWidth;
  // The gold layer is fully visible when the offset, counted in pages, equals this index. With
  // pages 400 wide and an offset of 600 the ratio is 1.5, so dots 1 and 2 are both half lit.
  const fading = useAnimatedStyle(() => ({
    opacity: interpolate(scrollX.get() / pageWidth, [index - 1, index, index + 1], [0, 1, 0], 'clamp'),
  }));
  return (
    <View style={styles.dot}>
      <Animated.View style={[styles.dot, styles.gold, fading]} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', gap: 6, marginTop: 10 },
  dot: { width: 10, height: 10, borderRadius: 5, backgroundColor: AppTheme.colors.white },
  gold: { backgroundColor: AppTheme.colors.gold },
});
