/*
 * Draws one line of statistics as two names above a bar that is divided between them.
 * `StatsGroupLine` puts the sides in visual order and decides whether there is anything to show,
 * and `Split` animates the bar and picks label colours that stand out from the part beneath them.
 */
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';

import { AppTheme } from '@/common/AppTheme';
import type { StatsLine } from '@/model/social/eventStats';
import { useEntrance } from '@/ui/hooks/useEntrance';
import { Text } from '@/ui/text/Text';

const { colors } = AppTheme;
/** A smaller share ends before the middle of its label, which then lies on the other side's colour. */
const MIN_PERCENT_UNDER_LABEL = 6;

interface Props {
  readonly line: StatsLine;
  readonly isHomeFirst: boolean;
}

/** How the community splits between two sides. */
export function StatsGroupLine({ line, isHomeFirst }: Props) {
  // The first option is taken as the home side and the second as the away side, so the pairs must
  // be built before they are ordered.
  const home = { name: line.option_name_1, percent: line.option_value_1 };
  const away = { name: line.option_name_2, percent: line.option_value_2 };
  const left = isHomeFirst ? home : away;
  const right = isHomeFirst ? away : home;
  // One side above zero is enough: 0 and 100 draw a bar, while 0 and 0 give the notice.
  const hasData = left.percent > 0 || right.percent > 0;
  // The outer view is a single accessible element, so a screen reader gets this text, such as "A
  // 60%, B 40%" after the header, instead of the separate labels.
  const split = hasData ? `${left.name} ${left.percent}%, ${right.name} ${right.percent}%` : 'No data';

  return (
    <View accessible aria-label={`${line.line_header}: ${split}`} style={styles.line}>
      <View style={styles.names}>
        <Text size={12} style={styles.third}>
          {left.name}
        </Text>
        <Text size={12} color="secondaryParagraph" style={[styles.third, styles.centered]}>
          {line.line_header}
        </Text>
        <Text size={12} style={[styles.third, styles.right]}>
          {right.name}
        </Text>
      </View>
      <View style={styles.bar}>
        {hasData ? (
          <Split left={left.percent} right={right.percent} />
        ) : (
          <Text size={10} color="secondaryParagraph" style={styles.centered}>
            No data
          </Text>
        )}
      </View>
    </View>
  );
}

/** The values need not add up to 100; only the left one sets the split. */
function Split({ left, right }: { readonly left: number; readonly right: number }) {
  const progress = useEntrance();
  // With a left share of 60, a progress of 0.5 gives a width of 30% at half opacity, and 1 gives
  // the full 60%.
  const growing = useAnimatedStyle(() => ({ width: `${left * progress.get()}%`, opacity: progress.get() }));
  // The growing padding moves the two labels inwards from the ends of the bar.
  const appearing = useAnimatedStyle(() => ({
    paddingLeft: 10 * progress.get(),
    paddingRight: 10 * progress.get(),
    opacity: progress.get(),
  }));
  // A share of 5 gives purple, as the label lies mostly on cyan, and 6 gives white on violet.
  const leftColor = left < MIN_PERCENT_UNDER_LABEL ? 'purple' : 'white';
  // Measured by what the left part leaves free, not by `right`: a left share of 95 leaves 5 and
  // gives white, and 94 leaves 6 and gives purple.
  const rightColor = 100 - left < MIN_PERCENT_UNDER_LABEL ? 'white' : 'purple';

  // The violet part is positioned absolutely and comes first, so the labels lie on top of it and
  // its width does not move them. The cyan background shows through as the right side.
  return (
    <View style={styles.whole}>
      <Animated.View style={[styles.leftPart, growing]} />
      <Animated.View style={[styles.values, appearing]}>
        <Text weight="bold" color={leftColor} style={styles.value}>{`${left}%`}</Text>
        <Text weight="bold" color={rightColor} style={[styles.value, styles.right]}>{`${right}%`}</Text>
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  line: { gap: 5, marginHorizontal: 15, marginBottom: 15 },
  names: { flexDirection: 'row', alignItems: 'flex-end' },
  third: { flex: 1 },
  centered: { textAlign: 'center' },
  right: { textAlign: 'right' },
  bar: {
    height: 20,
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: 10,
    backgroundColor: colors.gameCardBackground,
  },
  whole: { flex: 1, backgroundColor: colors.cyan },
  leftPart: { position: 'absolute', top: 0, bottom: 0, left: 0, backgroundColor: colors.violet },
  values: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  value: { minWidth: 30 },
});
