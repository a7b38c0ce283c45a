/*
 * Draws a player's portrait, name and tab label in a header whose size follows the scroll offset
 * of the sheet. One derived value turns the offset into a progress from 0 to 1, and the animated
 * styles read it, so that height, avatar, name and label change in step without a React render.
 */
import { StyleSheet, View } from 'react-native';
import Animated, {
  Extrapolation,
  interpolate,
  type SharedValue,
  useAnimatedStyle,
  useDerivedValue,
} from 'react-native-reanimated';

import { AppTheme } from '@/common/AppTheme';
import { SkeletonLoadingImage } from '@/ui/images/SkeletonLoadingImage';
import { PEEK_HEIGHT } from '@/ui/modals/PeekSheet';
import { fonts, Text } from '@/ui/text/Text';

const { colors } = AppTheme;
const skeletonPortrait = require('@/assets/pictures/skeletonPortrait.webp');

interface Props {
  readonly name: string;
  readonly image?: string;
  /** Shown once the tabs scroll under the header. */
  readonly tabLabel?: string;
  readonly scrollOffset: SharedValue<number>;
}

/** Shrinks while the sheet's strip scrolls away, and is pinned to the top of the sheet after that. */
export function PlayerHeader({ name, image, tabLabel, scrollOffset }: Props) {
  // Clamping holds the progress at 0 for a negative offset and at 1 beyond PEEK_HEIGHT, so the
  // sizes below stay within their ranges.
  const shrunk = useDerivedValue(() => interpolate(scrollOffset.get(), [0, PEEK_HEIGHT], [0, 1], Extrapolation.CLAMP));
  // Up to PEEK_HEIGHT the shift is 0 and the header scrolls with the content. Beyond it the shift
  // equals the excess and cancels the scrolling: at PEEK_HEIGHT + 50 the header moves down by 50
  // and seems to stand still.
  const headerStyle = useAnimatedStyle(() => ({
    height: interpolate(shrunk.get(), [0, 1], [108, 68]),
    transform: [{ translateY: Math.max(0, scrollOffset.get() - PEEK_HEIGHT) }],
  }));
  // The radius is a quarter of the side, 17 at 68 and 10 at 40, so the corners keep their
  // proportion.
  const avatarStyle = useAnimatedStyle(() => {
    const side = interpolate(shrunk.get(), [0, 1], [68, 40]);
    return { width: side, height: side, borderRadius: side / 4 };
  });
  // The name rises by up to 6 to make room for the label, which is positioned absolutely and takes
  // no space itself.
  const nameStyle = useAnimatedStyle(() => ({
    fontSize: interpolate(shrunk.get(), [0, 1], [20, 16]),
    transform: [{ translateY: -6 * shrunk.get() }],
  }));
  // Invisible for the first half, then fading in: a progress of 0.75 gives an opacity of 0.5.
  const labelStyle = useAnimatedStyle(() => ({ opacity: interpolate(shrunk.get(), [0, 0.5, 1], [0, 0, 1]) }));

  return (
    <Animated.View testID="PlayerHeader" style={[styles.header, headerStyle]}>
      {!!image && (
        <Animated.View style={[styles.avatar, avatarStyle]}>
          <SkeletonLoadingImage source={{ uri: image }} skeletonSource={skeletonPortrait} style={styles.picture} />
        </Animated.View>
      )}
      <View style={styles.texts}>
        <Animated.Text role="heading" allowFontScaling={false} numberOfLines={1} style={[styles.name, nameStyle]}>
          {name}
        </Animated.Text>
        <Animated.View aria-hidden style={[styles.label, labelStyle]}>
          <Text size={10} color="secondaryParagraph" numberOfLines={1}>
            {tabLabel}
          </Text>
        </Animated.View>
      </View>
    </Animated.View>
  );
}

/**
 * The `zIndex` draws the header over the later siblings that scroll beneath it.
 */
const styles = StyleSheet.create({
  header: {
    zIndex: 2,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingHorizontal: 20,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    borderBottomWidth: 1,
    borderBottomColor: colors.whiteOpacity(0.1),
    backgroundColor: colors.purple,
  },
  avatar: { overflow: 'hidden', backgroundColor: colors.gameCardFooter },
  picture: { top: 5 },
  texts: { flex: 1 },
  name: { fontFamily: fonts.body.bold, color: colors.white, includeFontPadding: false },
  label: { position: 'absolute', top: 14, left: 0, right: 0 },
});
