import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { DateFormatters } from '@/common/time/DateFormatters';
import { TimeUtils } from '@/common/time/TimeUtils';
import { Icon } from '@/ui/icons/Icon';
import { Text } from '@/ui/text/Text';

import { Calendar } from './Calendar';

const slide = { duration: 200 };

interface Props {
  /** Called for every press on a day, with the device's local day as "YYYY-MM-DD". */
  readonly onDateChange: (day: string) => void;
  readonly shouldHideOnDateChange?: boolean;
  /** The bar shows the picked day, or today before the first pick, instead of "Select Date". */
  readonly shouldDisplayDate?: boolean;
}

/** A bar with a drop-down calendar, as wide as the window, for picking a day no later than today. */
export function SelectDate({ onDateChange, shouldHideOnDateChange, shouldDisplayDate }: Props) {
  const [isOpen, setOpen] = useState(false);
  const [now, setNow] = useState(() => TimeUtils.now());
  const [month, setMonth] = useState(() => now.startOf('month'));
  const [selectedDay, setSelectedDay] = useState<string>();
  const chevron = useAnimatedStyle(() => ({ transform: [{ rotate: withTiming(isOpen ? '180deg' : '0deg', slide) }] }));
  const label = shouldDisplayDate ? DateFormatters.formatCalendarSelectedDate(selectedDay ?? now) : 'Select Date';

  function toggle() {
    // The screen may have stayed open past midnight.
    setNow(TimeUtils.now());
    setOpen((wasOpen) => !wasOpen);
  }

  function pick(day: string) {
    onDateChange(day);
    setSelectedDay(day);
    if (shouldHideOnDateChange) setOpen(false);
  }

  return (
    <>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={label}
        aria-expanded={isOpen}
        style={styles.bar}
        onPress={toggle}
      >
        <Icon iconName="calendar" size={20} />
        <Text size={13} style={styles.label}>
          {label}
        </Text>
        <Animated.View style={chevron}>
          <Icon iconName="chevron-down" size={20} />
        </Animated.View>
      </TouchableOpacity>
      <SlidingPanel isOpen={isOpen}>
        <Calendar
          month={month}
          now={now}
          selectedDay={selectedDay}
          onMonthStep={(months) => setMonth((shown) => shown.add(months, 'month'))}
          onPick={pick}
        />
      </SlidingPanel>
    </>
  );
}

/** Animates to the height of its children, which stay mounted until it has closed. */
function SlidingPanel({ isOpen, children }: { readonly isOpen: boolean; readonly children: ReactNode }) {
  const [isMounted, setMounted] = useState(isOpen);
  const [contentHeight, setContentHeight] = useState(0);
  const height = useSharedValue(0);
  const heightStyle = useAnimatedStyle(() => ({ height: height.get() }));
  if (isOpen && !isMounted) setMounted(true);

  useEffect(() => {
    if (!isMounted) return;
    height.set(
      withTiming(isOpen ? contentHeight : 0, slide, (isFinished) => {
        if (isFinished && !isOpen) scheduleOnRN(setMounted, false);
      }),
    );
  }, [contentHeight, height, isMounted, isOpen]);

  if (!isMounted) return null;
  return (
    <Animated.View style={[styles.panel, heightStyle]}>
      <View style={styles.content} onLayout={({ nativeEvent }) => setContentHeight(nativeEvent.layout.height)}>
        {children}
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', gap: 10, padding: 15 },
  label: { flex: 1 },
  panel: { overflow: 'hidden' },
  content: { position: 'absolute', top: 0, left: 0, right: 0 },
});
