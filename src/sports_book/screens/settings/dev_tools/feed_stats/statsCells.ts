/*
 * Turns the feed, polling and network counters into rows of labelled cells for the statistics
 * strip. The statistics objects are read anew on each call, so polling a reader is enough to keep
 * the figures live. Stamps are shown as ages, computed against a clock at the time of the call,
 * with a dash for a stamp that is not known.
 */
import { DateFormatters } from '@/common/time/DateFormatters';
import { DeviceUptimeClock } from '@/common/time/DeviceUptimeClock';
import { ServerClock } from '@/common/time/ServerClock';
import { TimeUtils } from '@/common/time/TimeUtils';
import { StatsNetwork } from '@/server/api/StatsNetwork';
import { LiveFeedQualityStats } from '@/server/live/LiveFeedQualityStats';
import { TorvelFeedStats } from '@/server/live/TorvelFeedStats';

type Cell = readonly [label: string, value: string | number];
export type CellRows = readonly (readonly Cell[])[];

const UNKNOWN = '-';
/**
 * Fills a column, so that cells of equal width stay aligned between the two rows of request
 * figures.
 */
const BLANK: Cell = ['-', ''];

/**
 * 1534 millis gives "1.53 sec", or "1.534 sec" with three decimals.
 */
const seconds = (millis: number, decimals = 2) => `${(millis / 1000).toFixed(decimals)} sec`;

export function readTorvelCells(): CellRows {
  const stats = TorvelFeedStats;
  // Zero counts as unknown here, as does a negative stamp; otherwise a zero stamp would show as an
  // age reaching back to the epoch.
  const age = (stamp: number) => (stamp <= 0 ? UNKNOWN : seconds(TimeUtils.now().valueOf() - stamp));
  return [
    [
      ['Last Stamp', age(stats.lastServerStampMillis)],
      ['Pre-match conflicts count', stats.lastPreMatchConflictsCount],
    ],
    [
      ['Pre-match conflicts last stamp', age(stats.lastPreMatchConflictsServerStampMillis)],
      ['In-Play conflicts count', stats.lastInPlayConflictsCount],
    ],
    [
      ['In-Play conflicts last stamp', age(stats.lastInPlayConflictsServerStampMillis)],
      ['Pre-Match sub-feeds last stamp', age(stats.lastPreMatchSubFeedsUpdateServerStampMillis)],
      ['In-Play sub-feeds last stamp', age(stats.lastInPlaySubFeedsUpdateServerStampMillis)],
    ],
  ];
}

/**
 * Two rows of five cells, so the columns line up. "Last Roundtrip" is already a duration and is
 * formatted as it is, while the stamps go through `age`.
 */
export function readPollingCells(): CellRows {
  const stats = LiveFeedQualityStats;
  // Only a negative stamp is unknown in these figures. With the server clock at 10000 and a stamp
  // of 7500 the cell reads "2.50 sec".
  const age = (stamp: number) => (stamp < 0 ? UNKNOWN : seconds(ServerClock.server_stamp_millis() - stamp));
  return [
    [
      ['Active', stats.showcases_cells_active],
      ['OTB', stats.showcases_cells_otb],
      ['Success', stats.feed_poll_success_counter],
      ['Last Feed', age(stats.last_known_feed_response_stamp_millis)],
      ['Server', age(stats.last_known_feed_update_server_stamp_millis)],
    ],
    [
      ['Suspended', stats.showcases_cells_suspended],
      ['Poll Success', age(stats.feed_poll_success_last_stamp_millis)],
      ['Error', stats.feed_poll_error_counter],
      ['Last Roundtrip', seconds(stats.last_response_time_millis)],
      ['Vendor', age(stats.last_known_feed_update_vendor_stamp_millis)],
    ],
  ];
}

/** Reads the two clocks now, and returns a reader that combines those readings with the current counters. */
export function createRequestCellsReader(): () => CellRows {
  // Both readings stay fixed for the life of the reader, so "Uptime" and "Server Time" stand still
  // while the counters beside them move. A new reader is needed to refresh them.
  const uptime = DeviceUptimeClock.get_relative_uptime_millis();
  const serverTime = ServerClock.server_stamp_millis();
  // The counters are looked up inside the returned function; moving them out would freeze them as
  // well.
  return () => [
    [
      ['Total', StatsNetwork.counter_requests_total],
      ['Private', StatsNetwork.counter_requests_private],
      ['Net Error', StatsNetwork.counter_requests_error_network],
      BLANK,
      ['Uptime', uptime < 0 ? UNKNOWN : seconds(uptime, 3)],
    ],
    [
      BLANK,
      ['Public', StatsNetwork.counter_requests_public_prematch],
      ['Other Error', StatsNetwork.counter_requests_error_other],
      BLANK,
      ['Server Time', serverTime < 0 ? UNKNOWN : DateFormatters.formatTimeAtSuffixOnly(serverTime)],
    ],
  ];
}
