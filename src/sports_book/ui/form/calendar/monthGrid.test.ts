/** @jest-environment ./test/newYorkEnvironment.js */
import { TimeUtils } from '@/common/time/TimeUtils';

import { monthGrid } from './monthGrid';

test.each([
  ['four whole weeks', '2026-02-10', '2026-02-01', '2026-02-28', 28],
  ['six rows', '2026-08-31', '2026-07-26', '2026-09-05', 42],
  ['the start of daylight saving', '2026-03-01', '2026-03-01', '2026-04-04', 35],
  ['the end of daylight saving', '2026-11-01', '2026-11-01', '2026-12-05', 35],
])('a month with %s has every day once', (_, day, first, last, count) => {
  const days = monthGrid(TimeUtils.now(day)).map((cell) => cell.format('YYYY-MM-DD'));
  expect([days[0], days.at(-1), days.length, new Set(days).size]).toEqual([first, last, count, count]);
});
