import type { Dayjs } from 'dayjs';
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { AppTheme } from '@/common/AppTheme';
import { DateFormatters } from '@/common/time/DateFormatters';
import { AppUtils } from '@/store/AppUtils';
import { Icon } from '@/ui/icons/Icon';
import type { IconName } from '@/ui/icons/IconName';
import { Text } from '@/ui/text/Text';

import { monthGrid } from './monthGrid';

const WEEKDAYS = ['Sun', 'Mon', 'Tue', 'Wed', 'Thu', 'Fri', 'Sat'];
const COLUMN_WIDTH = Math.floor(AppUtils.deviceWidth) / 7 - 2;

interface Props {
  readonly month: Dayjs;
  /** Later days cannot be picked. */
  readonly now: Dayjs;
  /** "YYYY-MM-DD" */
  readonly selectedDay: string | undefined;
  readonly onMonthStep: (months: number) => void;
  readonly onPick: (day: string) => void;
}

export const Calendar = ({ month, now, selectedDay, onMonthStep, onPick }: Props) => (
  <View style={styles.calendar}>
    <View style={styles.header}>
      <CalendarArrow iconName="chevron-left" label="Previous month" onPress={() => onMonthStep(-1)} />
      <Text accessibilityRole="header" size={16} weight="bold" color="purple">
        {DateFormatters.formatFullMonthYear(month)}
      </Text>
      <CalendarArrow iconName="chevron-right" label="Next month" onPress={() => onMonthStep(1)} />
    </View>
    <View aria-hidden style={styles.weekdays}>
      {WEEKDAYS.map((name) => (
        <Text key={name} size={15} color="secondaryParagraph" style={styles.weekday}>
          {name}
        </Text>
      ))}
    </View>
    <View style={styles.grid}>
      {monthGrid(month).map((day) => {
        const text = DateFormatters.formatRegularVisualDate(day);
        return (
          <CalendarDay
            key={text}
            day={day}
            isPast={day.isBefore(now)}
            isSelected={text === selectedDay}
            disabled={day.month() !== month.month() || day.isAfter(now)}
            onPress={() => onPick(text)}
          />
        );
      })}
    </View>
  </View>
);

interface ArrowProps {
  readonly iconName: IconName;
  readonly label: string;
  readonly onPress: () => void;
}

const CalendarArrow = ({ iconName, label, onPress }: ArrowProps) => (
  <TouchableOpacity accessibilityRole="button" accessibilityLabel={label} style={styles.cell} onPress={onPress}>
    <Icon iconName={iconName} size={16} color="purple" />
  </TouchableOpacity>
);

interface DayProps {
  readonly day: Dayjs;
  readonly isPast: boolean;
  readonly isSelected: boolean;
  readonly disabled: boolean;
  readonly onPress: () => void;
}

function CalendarDay({ day, isPast, isSelected, disabled, onPress }: DayProps) {
  const enabledColor = isSelected ? 'white' : 'purple';
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={DateFormatters.formatTimeFull(day)}
      aria-selected={isSelected}
      disabled={disabled}
      style={[styles.cell, styles.day]}
      onPress={onPress}
    >
      {isSelected && <View style={styles.marker} />}
      <Text size={15} weight={isPast ? 'bold' : 'regular'} color={disabled ? 'secondaryParagraph' : enabledColor}>
        {day.date()}
      </Text>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  calendar: { backgroundColor: AppTheme.colors.white, borderBottomLeftRadius: 20, borderBottomRightRadius: 20 },
  header: {
    height: 40,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 7,
  },
  weekdays: { height: 30, flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  weekday: { width: COLUMN_WIDTH, textAlign: 'center' },
  grid: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', paddingVertical: 10 },
  cell: { width: COLUMN_WIDTH, alignSelf: 'stretch', alignItems: 'center', justifyContent: 'center' },
  day: { height: 38 },
  marker: { position: 'absolute', width: 35, height: 35, borderRadius: 18, backgroundColor: AppTheme.colors.purple },
});
