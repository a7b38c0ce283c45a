import dayjs, { type ConfigType } from 'dayjs';
import customParseFormat from 'dayjs/plugin/customParseFormat';
import duration from 'dayjs/plugin/duration';
import relativeTime from 'dayjs/plugin/relativeTime';
import timezone from 'dayjs/plugin/timezone';
import utc from 'dayjs/plugin/utc';

import { ServerClock } from './ServerClock';

// Set up here, not in the app's entry file, so that no module can use dayjs before its plugins are installed.
dayjs.extend(utc);
dayjs.extend(timezone);
dayjs.extend(relativeTime);
dayjs.extend(duration);
dayjs.extend(customParseFormat);

export const DAY_PATTERN = 'YYYY-MM-DD';
const ONE_DAY_MILLIS = 86_400_000;

/** Rounded, because daylight saving changes make some days 23 or 25 hours long. */
const calendarDaysBetween = (from: ConfigType, to: ConfigType) =>
  Math.round(dayjs(to).startOf('day').diff(dayjs(from).startOf('day')) / ONE_DAY_MILLIS) || 0;

const isSameDay = (a: ConfigType, b: ConfigType) => dayjs(a).isSame(b, 'day');

/** Stamps are milliseconds and days are the device's local days, unless a member says otherwise. */
export const TimeUtils = {
  _oneDayInMs: ONE_DAY_MILLIS,

  now: (value?: ConfigType, format?: string, strict?: boolean) => dayjs(value, format, strict),

  calcCurrentAndNextDayStartStampsInUTC(value: ConfigType): [dayStart: number, nextDayStart: number, day: string] {
    const day = dayjs(value).startOf('day');
    return [day.valueOf(), day.add(1, 'day').startOf('day').valueOf(), day.format(DAY_PATTERN)];
  },

  /** 0 for the server's today, 1 for the day after, 2 for every other day. */
  dayOffsetFromToday(stamp: number): 0 | 1 | 2 {
    const days = calendarDaysBetween(ServerClock.get_latest_known_server_utc_stamp_millis(), stamp);
    return days === 0 || days === 1 ? days : 2;
  },

  /** Such as "5 minutes". The stamp is in milliseconds. */
  durationFromStampSecondsUtc: (stamp: number) => dayjs(stamp).fromNow(true),
  daysFromServerToday: calendarDaysBetween,
  isToday: (stampSeconds: number) => isSameDay(dayjs.unix(stampSeconds), dayjs()),
  fromMillsToMinutesStamp: (millis: number) => millis / 60_000,
  fromSecondsToMills: (seconds: number) => seconds * 1000,

  /** Chat timetokens are in tenths of a microsecond. Returns -1 for a non-numeric value. */
  fromMicroSecondsToMills(timetoken: number | string) {
    const number = typeof timetoken === 'string' ? Number.parseInt(timetoken, 10) : timetoken;
    return Number.isFinite(number) ? number / 10_000 : -1;
  },

  isSameDay,
  /** With its fraction; positive for the past. */
  diffInHoursFromNow: (stamp: number) => dayjs().diff(stamp, 'hour', true),
  getMillsDuration: (millis: number) => dayjs.duration(millis),
} as const;
