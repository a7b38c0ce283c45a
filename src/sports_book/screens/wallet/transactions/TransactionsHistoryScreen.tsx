/*
 * Shows the transaction history, with a calendar for choosing one day. Picking a day stores it and
 * starts a request through the loading container, which calls back into loadPickedDay. A
 * successful answer replaces the list and the heading together, while a failed or outdated one
 * leaves both as they were.
 */
import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';

import { useNewestRequest } from '@/common/async/useNewestRequest';
import { DateFormatters } from '@/common/time/DateFormatters';
import { TimeUtils } from '@/common/time/TimeUtils';
import { PrivateCoreApi } from '@/server/api/PrivateCoreApi';
import type { VisualTransaction } from '@/store/app_utils/transactions';
import { AppUtils } from '@/store/AppUtils';
import { CoreSelectors } from '@/store/selectors/CoreSelectors';
import { SelectDate } from '@/ui/form/calendar/SelectDate';
import { RegularHeader } from '@/ui/screen/RegularHeader';
import { Screen } from '@/ui/screen/Screen';
import { type LoadingContainerHandle, RegularLoadingContainer } from '@/ui/status/RegularLoadingContainer';
import { Text } from '@/ui/text/Text';

import { TransactionsList } from './TransactionsList';

/**
 * The day is kept with its transactions so that the heading cannot name a newly picked day above
 * the rows of the previous one.
 */
interface DayReport {
  readonly day: string;
  readonly transactions: readonly VisualTransaction[];
}

/** Shows the stored transactions until the report of a picked day has arrived. */
export function TransactionsHistoryScreen() {
  const recent = useSelector(CoreSelectors.Transactions.lastVisualTransactions);
  const [report, setReport] = useState<DayReport>();
  // A ref, because the request starts in the same call that stores the day. State would still hold
  // the old day until the next render.
  const pickedDay = useRef('');
  const container = useRef<LoadingContainerHandle>(null);
  const newest = useNewestRequest();

  async function loadPickedDay() {
    // Must run before the await, so that requests are ranked by when they started and not by when
    // they answered.
    const isNewest = newest.begin();
    // The bounds come in milliseconds and the request takes seconds, hence the divisions by 1000
    // below.
    const [start, end, day] = TimeUtils.calcCurrentAndNextDayStartStampsInUTC(pickedDay.current);
    const result = await PrivateCoreApi.safeBlockingGetPeriodTransactionsReport({
      request_id: day,
      start_stamp_seconds_utc: start / 1000,
      end_stamp_seconds_utc: end / 1000,
    });
    // If a second day is picked while the first is loading, the late answer for the first is
    // dropped here and cannot overwrite the second.
    if (result.response && isNewest())
      setReport({ day, transactions: AppUtils.mapTransactionsDataToVisualList(result.response) });
    // Handed back even when it was not used, since the container is what made the call.
    return result;
  }

  function pick(day: string) {
    pickedDay.current = day;
    void container.current?.handleRequest();
  }

  return (
    <>
      <RegularHeader title="Transaction History" />
      <Screen testID="TransactionsHistoryScreen" withTopShadow>
        <SelectDate shouldHideOnDateChange onDateChange={pick} />
        <Text accessibilityRole="header" size={20} weight="bold" style={styles.label}>
          {report ? DateFormatters.formatReportVisualDate(report.day) : 'All Recent Transactions'}
        </Text>
        <RegularLoadingContainer ref={container} skipInitialRequest onRequest={loadPickedDay}>
          <TransactionsList transactions={report?.transactions ?? recent} />
        </RegularLoadingContainer>
      </Screen>
    </>
  );
}

const styles = StyleSheet.create({ label: { marginTop: 10, marginBottom: 5, marginHorizontal: 15 } });
