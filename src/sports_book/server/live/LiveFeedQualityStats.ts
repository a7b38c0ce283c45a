import { ServerClock } from '@/common/time/ServerClock';

/** In-play poll statistics for the developer panel. -1 is unknown; only the response time and stamp are ever set. */
export const LiveFeedQualityStats = {
  showcases_cells_active: -1,
  showcases_cells_otb: -1,
  showcases_cells_suspended: -1,
  last_known_feed_response_stamp_millis: -1,
  last_known_feed_update_server_stamp_millis: -1,
  last_known_feed_update_vendor_stamp_millis: -1,
  last_response_time_millis: -1,
  feed_poll_success_last_stamp_millis: -1,
  feed_poll_error_last_stamp_millis: -1,
  feed_poll_success_counter: 0,
  feed_poll_error_counter: 0,

  on_feed_response(responseTimeMillis: number) {
    this.last_response_time_millis = responseTimeMillis;
    // `ServerClock` has just been updated from this reply's envelope.
    this.last_known_feed_response_stamp_millis = ServerClock.get_latest_known_server_utc_stamp_millis();
  },
};
