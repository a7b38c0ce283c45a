import type { TorvelMessageFeedDiffUpdate } from '@/model/feed/torvelMessages';

/** When the live feed last delivered each kind of update, in server time. For the developer overlay. */
export const TorvelFeedStats = {
  lastServerStampMillis: 0,
  lastPreMatchConflictsCount: 0,
  lastPreMatchConflictsServerStampMillis: 0,
  lastInPlayConflictsCount: 0,
  lastInPlayConflictsServerStampMillis: 0,
  lastPreMatchSubFeedsUpdateServerStampMillis: 0,
  lastInPlaySubFeedsUpdateServerStampMillis: 0,

  onMessage(message: TorvelMessageFeedDiffUpdate) {
    const stamp = message.server_timestamp;
    this.lastServerStampMillis = stamp;
    if (message.prematch_conflicts?.length) {
      this.lastPreMatchConflictsCount = message.prematch_conflicts.length;
      this.lastPreMatchConflictsServerStampMillis = stamp;
    }
    if (message.inplay_conflicts?.length) {
      this.lastInPlayConflictsCount = message.inplay_conflicts.length;
      this.lastInPlayConflictsServerStampMillis = stamp;
    }
    if (message.prematch_subfeeds_update.length) this.lastPreMatchSubFeedsUpdateServerStampMillis = stamp;
    if (message.inplay_subfeeds_update.length) this.lastInPlaySubFeedsUpdateServerStampMillis = stamp;
  },
};
