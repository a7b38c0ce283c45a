import type { ConfigType } from 'dayjs';

import { DAY_PATTERN, TimeUtils } from './TimeUtils';

const TIME_PATTERN = 'h:mm a';
/** Indexed by `dayOffsetFromToday`. */
const DAY_PREFIXES = ['[Today at] ', '[Tomorrow at] ', 'MMM D[,] YYYY [at] '] as const;

const write = (value: ConfigType, pattern: string) => TimeUtils.now(value).format(pattern);
const dayPrefixOf = (stamp: number) => DAY_PREFIXES[TimeUtils.dayOffsetFromToday(stamp)];

/** Formats dates for display: in English, in the device's time zone. */
export const DateFormatters = {
  formatDateTime: (stamp: number) => write(stamp, dayPrefixOf(stamp) + TIME_PATTERN),
  formatDateAtPrefixOnly: (stamp: number) => write(stamp, dayPrefixOf(stamp)),
  formatTimeAtSuffixOnly: (stamp: number) => write(stamp, TIME_PATTERN),
  formatCalendarSelectedDate: (value?: ConfigType) => write(value, 'MMM D, YYYY'),
  formatFullMonthYear: (value: ConfigType) => write(value, 'MMMM YYYY'),
  formatReportVisualDate: (value: ConfigType) => write(value, 'MMM D[,] YYYY'),
  formatRegularVisualDate: (value: ConfigType) => write(value, DAY_PATTERN),
  formatLeaderboardPeriod: (start: ConfigType, end: ConfigType) =>
    write(start, 'MMM D[ - ]') + write(end, 'D[, ] YYYY'),
  formatTimeFull: (value: ConfigType) => write(value, 'dddd[,] MMMM D[,] YYYY'),

  /** Such as "40d 5h 30m"; empty for the past and for less than a minute. */
  formatTimeFromNow(stamp: number) {
    const minutes = Math.max(0, Math.floor(TimeUtils.fromMillsToMinutesStamp(stamp - Date.now())));
    const parts = { d: Math.floor(minutes / (24 * 60)), h: Math.floor(minutes / 60) % 24, m: minutes % 60 };
    return Object.entries(parts)
      .filter(([, count]) => count > 0)
      .map(([unit, count]) => `${count}${unit}`)
      .join(' ');
  },
};
