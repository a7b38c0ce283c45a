import { useState } from 'react';

import { useNewestReply } from '@/common/async/useNewestReply';
import { RawPeriodType } from '@/common/codes/AppEnumerations';
import type { LeaderboardPeriod } from '@/model/social/leaderboards';
import type { ReportPeriod } from '@/model/social/socialRequests';

/** Without an anchor the server picks the current week. Its anchor then keeps that week when a new one begins. */
export const periodOf = (shown: LeaderboardPeriod | undefined, offset = shown?.report_anchor_offset): ReportPeriod => ({
  period_type: RawPeriodType.CONST_41102_WEEK_START_IN_USA_EASTERN,
  anchor_stamp_seconds_utc: shown?.report_anchor_stamp_seconds_utc ?? -1,
  offset: offset ?? 0,
});

/** Holds the reply to the newest request that has succeeded. */
export function useWeeklyReport<Report>(onShown?: (report: Report) => void) {
  const [report, setReport] = useState<Report>();
  const load = useNewestReply((reply: Report) => {
    setReport(reply);
    onShown?.(reply);
  });

  return { report, load };
}
