/** @jest-environment ./test/newYorkEnvironment.js */
import { DateFormatters } from './DateFormatters';
import { ServerClock } from './ServerClock';
import { TimeUtils } from './TimeUtils';

const march = (day: number, hour = 0, minute = 0) => new Date(2025, 2, day, hour, minute).getTime();
const MINUTE = 60_000;

beforeEach(() => jest.useFakeTimers({ now: march(20) }));

test.each([
  [march(5, 15), march(5, 23, 59), 'Today at 11:59 pm'],
  [march(5, 15), march(6, 0, 1), 'Tomorrow at 12:01 am'],
  [march(5, 15), march(4, 23), 'Mar 4, 2025 at 11:00 pm'],
  [-1, march(20, 12), 'Mar 20, 2025 at 12:00 pm'],
])('days are named from the server time %i, not from the device: %i is "%s"', (serverTime, stamp, text) => {
  ServerClock.install_latest_known_server_utc_stamp_millis(serverTime);
  expect(DateFormatters.formatDateTime(stamp)).toBe(text);
});

test.each([
  [0.5, ''],
  [-90, ''],
  [90, '1h 30m'],
  [40 * 24 * 60 + 5, '40d 5m'],
])('%p minutes from now read "%s"', (minutes, text) => {
  expect(DateFormatters.formatTimeFromNow(Date.now() + minutes * MINUTE)).toBe(text);
});

test('a period names its month once', () => {
  expect(DateFormatters.formatLeaderboardPeriod(march(3), march(9))).toBe('Mar 3 - 9,  2025');
});

test('days are local calendar days, even across a 23-hour day', () => {
  expect(march(10) - march(9)).toBe(23 * 60 * MINUTE);
  expect(TimeUtils.daysFromServerToday(march(12, 1), march(8, 23))).toBe(-4);
  expect(TimeUtils.calcCurrentAndNextDayStartStampsInUTC('2025-03-09')).toEqual([march(9), march(10), '2025-03-09']);
  expect([march(9), march(10) - 1, march(10)].map((stamp) => TimeUtils.isSameDay(stamp, march(9, 12)))).toEqual([
    true,
    true,
    false,
  ]);
});

test('hours from now are positive for the past', () => {
  expect([-90, 30].map((minutes) => TimeUtils.diffInHoursFromNow(Date.now() + minutes * MINUTE))).toEqual([1.5, -0.5]);
});

test('timetokens become milliseconds', () => {
  expect([15_000, '10000x', 'x', Infinity].map(TimeUtils.fromMicroSecondsToMills)).toEqual([1.5, 1, -1, -1]);
});
