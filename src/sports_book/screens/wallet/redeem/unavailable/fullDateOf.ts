import { DateFormatters } from '@/common/time/DateFormatters';
import { TimeUtils } from '@/common/time/TimeUtils';

/** Returns null for a profile date that is empty or unreadable. */
export const fullDateOf = (text: string) =>
  TimeUtils.now(text).isValid() ? DateFormatters.formatTimeFull(text) : null;
