/*
 * Shows the dates of a week in a bar and turns presses on its arrows into requests for a
 * neighbouring week. It keeps no week of its own: a press reports an offset to the parent, and the
 * bar changes when the parent passes in a new period. An arrow with no week to go to is dimmed and
 * disabled but keeps its space, so the label stays centred.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { useSelector } from 'react-redux';

import { AppTheme } from '@/common/AppTheme';
import { DateFormatters } from '@/common/time/DateFormatters';
import type { LeaderboardPeriod } from '@/model/social/leaderboards';
import { AppSelectors } from '@/store/selectors/AppSelectors';
import { Icon } from '@/ui/icons/Icon';
import { Text } from '@/ui/text/Text';

const { colors } = AppTheme;

export const WEEK_BAR_HEIGHT = 50;

interface Props {
  readonly periodMeta: LeaderboardPeriod;
  /** Without it the bar has no arrows. */
  readonly onOffsetChange?: (offset: number) => void;
}

/** Names the week on show, between the arrows to the weeks before and after. The visitors' plaque covers it. */
export function DateSelectionTabs({ periodMeta: week, onOffsetChange }: Props) {
  const isCovered = !useSelector(AppSelectors.isAuthenticated);
  // Presses count from the week on show: at offset 0, the left arrow asks for -1 and the right one
  // for 1.
  const offset = week.report_anchor_offset;
  // While the bar is covered it is hidden from screen readers too, or they would read out controls
  // that can't be seen.
  return (
    <View aria-hidden={isCovered} style={styles.bar}>
      {onOffsetChange && <Arrow side="left" disabled={!week.has_prev} onPress={() => onOffsetChange(offset - 1)} />}
      <Text testID="DateSelectionTabs.week" size={16} weight="bold" style={styles.label}>
        {DateFormatters.formatLeaderboardPeriod(week.period_visual_start_date, week.period_visual_end_date)}
      </Text>
      {onOffsetChange && <Arrow side="right" disabled={!week.has_next} onPress={() => onOffsetChange(offset + 1)} />}
    </View>
  );
}

interface ArrowProps {
  readonly side: 'left' | 'right';
  readonly disabled: boolean;
  readonly onPress: () => void;
}

const Arrow = ({ side, disabled, onPress }: ArrowProps) => (
  <TouchableOpacity
    accessibilityRole="button"
    accessibilityLabel={side === 'left' ? 'Previous week' : 'Next week'}
    disabled={disabled}
    style={styles.target}
    onPress={onPress}
  >
    <View style={[styles.arrow, disabled && styles.disabled]}>
      <Icon iconName={`chevron-${side}`} size={10} />
    </View>
  </TouchableOpacity>
);

/**
 * The padding of 10 around the 20 by 30 arrow makes a touch target of 40 by 50. The bar's shadow
 * has a negative vertical offset, so it falls upwards on the content above.
 */
const styles = StyleSheet.create({
  bar: {
    height: WEEK_BAR_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    // The portrait on the Account tab rises above the tab bar.
    paddingBottom: 8,
    backgroundColor: colors.purple,
    boxShadow: `0 -4px 10px ${colors.blackOpacity(0.3)}`,
  },
  label: { flex: 1, textAlign: 'center' },
  target: { padding: 10 },
  arrow: {
    width: 20,
    height: 30,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 6,
    backgroundColor: colors.whiteOpacity(0.1),
    boxShadow: `0 1px 2px ${colors.blackOpacity(0.3)}`,
  },
  disabled: { opacity: 0.5 },
});
