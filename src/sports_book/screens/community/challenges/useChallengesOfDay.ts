import type { Dayjs } from 'dayjs';
import { useRef, useState } from 'react';

import { useNewestRequest } from '@/common/async/useNewestRequest';
import { DateFormatters } from '@/common/time/DateFormatters';
import { TimeUtils } from '@/common/time/TimeUtils';
import type { Data__SB_Public_Challenges_Report as Report } from '@/model/picks/Adapter__SB_Public_Challenges_Report';
import type { DataReq__SB_ServerControlledPeriod as Period } from '@/model/protocol/requestData';
import { SportsBookBIF } from '@/server/api/SportsBookBIF';

/** The server addresses a day as an offset from an anchor, which only one of its reports can supply. */
const periodOf = (date: Dayjs, known: Report): Period => ({
  anchor_stamp_seconds_utc: known.report_anchor_stamp_seconds_utc,
  offset: known.report_anchor_offset + TimeUtils.daysFromServerToday(known.period_visual_start_date, date),
});

const today = () => DateFormatters.formatRegularVisualDate(TimeUtils.now());

/** Loads the challenges of the picked day, or of today. `shown` is the last report, with the date it was asked for. */
export function useChallengesOfDay() {
  const [shown, setShown] = useState<{ readonly date: Dayjs; readonly challenges: Report['data'] }>();
  const [defaultDay, setDefaultDay] = useState(today);
  const pickedDay = useRef<string>(undefined);
  const lastReport = useRef<Report>(undefined);
  const newest = useNewestRequest();

  function pick(day: string) {
    pickedDay.current = day;
  }

  async function request(period?: Period) {
    const result = await SportsBookBIF.blocking_load_public_challenges_report(period);
    if (!result.is_error) lastReport.current = result.resultObject;
    return result;
  }

  async function requestDate(date: Dayjs) {
    if (TimeUtils.isToday(date.unix())) return request();
    if (lastReport.current) return request(periodOf(date, lastReport.current));
    const current = await request();
    return current.is_error ? current : request(periodOf(date, current.resultObject));
  }

  async function load() {
    const day = pickedDay.current;
    if (!day) setDefaultDay(today());
    const date = TimeUtils.now(day);
    const accept = newest.beginLoad(() => pickedDay.current === day);
    const result = await requestDate(date);
    if (!result.is_error && accept()) setShown({ date, challenges: result.resultObject.data });
    return result;
  }

  return { shown, defaultDay, pick, load };
}
