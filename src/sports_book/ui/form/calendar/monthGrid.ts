import type { Dayjs } from 'dayjs';
import { range } from 'es-toolkit/math';

/** The month in whole weeks from Sunday, as midnights. The days after the month are at their last millisecond. */
export function monthGrid(month: Dayjs): Dayjs[] {
  const [first, last] = [month.startOf('month'), month.endOf('month')];
  return [
    ...range(-first.day(), first.daysInMonth()).map((offset) => first.add(offset, 'day')),
    ...range(1, 7 - last.day()).map((offset) => last.add(offset, 'day')),
  ];
}
