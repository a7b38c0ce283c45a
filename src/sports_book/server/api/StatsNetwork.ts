/** Counts the requests outside the message protocols, for the developer screens. */
export class StatsNetwork {
  /**
   * Equals the private and public counts together, because `on_request_enter` raises it along with
   * exactly one of them.
   */
  static counter_requests_total = 0;
  static counter_requests_private = 0;
  static counter_requests_public_prematch = 0;
  static counter_requests_error_network = 0;
  static counter_requests_error_other = 0;

  static on_request_enter(path: string) {
    this.counter_requests_total++;
    if (path.includes('sports_book_public')) this.counter_requests_public_prematch++;
    else this.counter_requests_private++;
  }

  /**
   * Adds to an error counter only; the failed request was already counted on entry and stays in
   * the total.
   */
  static on_request_error(isNetworkError: boolean) {
    if (isNetworkError) this.counter_requests_error_network++;
    else this.counter_requests_error_other++;
  }
}
