import { Constants } from '@/common/config/Constants';

/** One operation's share of `is_blocking_operation_in_progress`. Of its two endings only the first counts. */
export interface BlockingHold {
  release(): void;
  /** For an operation that failed with the error dialog: the hold ends when a dialog is hidden. */
  keepUntilDialogHidden(): void;
}

const runningHolds = new Set<BlockingHold>();
let isHeldByFailure = false;

/** Per kind of server event, the last id that the app has seen; requests carry all of them. */
const noIdsSeen = {
  mem_cache__id_51202: 0,
  mem_cache__id_51203: 0,
  mem_cache__id_51204: 0,
  mem_cache__id_51206: 0,
  mem_cache__id_51207: 0,
  mem_cache__id_51221: 0,
  mem_cache__id_51231: 0,
  mem_cache__id_51232: 0,
  mem_cache__id_51241: 0,
  mem_cache__id_51250: 0,
  mem_cache__id_51251: 0,
  mem_cache__id_51252: 0,
  mem_cache__id_51253: 0,
  mem_cache__id_51254: 0,
  mem_cache__id_51255: 0,
};

let lastKnownTransactionId = -1;
let focusedChannelId: number = Constants.homeChannelId;
let focusedConflictFkey = '';
let focusedPlayerFkey = '';

/** What requests, pollers, live feed and screens share while the process lives. None of it is stored. */
export const MemoryStorage = {
  /** Above 0 while a gift-card purchase is awaited; it then replaces both profile intervals. */
  local_poll_interval_profile_during_monitor_purchase_progress: 0,
  config__20021__poll_interval_profile_after_ok: 10000,
  config__20022__poll_interval_profile_after_error: 20000,
  config__20031__poll_interval_public_prematch_after_ok: 30000,
  config__20032__poll_interval_public_prematch_after_error: 3000,
  config__20041__poll_interval_public_inplay_after_ok: 1000,
  config__20042__poll_interval_public_inplay_after_error: 3000,
  enableBackgroundRefresh: false,
  enableSportsBookMonitor: false,

  /** While true, no second pick is submitted and no bundle claimed. */
  get is_blocking_operation_in_progress() {
    return runningHolds.size > 0 || isHeldByFailure;
  },

  /** Only for operations that the user sees, never for background requests. End the hold on every path. */
  takeBlockingHold(): BlockingHold {
    const hold: BlockingHold = {
      release: () => void runningHolds.delete(hold),
      keepUntilDialogHidden() {
        if (runningHolds.delete(hold)) isHeldByFailure = true;
      },
    };
    runningHolds.add(hold);
    return hold;
  },

  /** One dialog replaces another, so hiding it answers every failure so far. Running operations keep their holds. */
  releaseHoldsOfFailedOperations() {
    isHeldByFailure = false;
  },

  get lastKnownTransactionId() {
    return lastKnownTransactionId;
  },
  get focusedChannelId() {
    return focusedChannelId;
  },
  get focusedConflictFkey() {
    return focusedConflictFkey;
  },
  get focusedPlayerFkey() {
    return focusedPlayerFkey;
  },
  setLastKnownTransactionId(id: number) {
    lastKnownTransactionId = id;
  },
  setFocusedChannelId(id: number) {
    focusedChannelId = id;
  },
  setFocusedConflictFkey(key: string) {
    focusedConflictFkey = key;
  },
  resetFocusedConflictFkey() {
    focusedConflictFkey = '';
  },
  setFocusedPlayerFkey(key: string) {
    focusedPlayerFkey = key;
  },

  /** The next user must not ask only for what is newer than the former one's records. */
  resetOnLogout() {
    lastKnownTransactionId = -1;
    isHeldByFailure = false;
    MemoryStorage.local_poll_interval_profile_during_monitor_purchase_progress = 0;
    Object.assign(MemoryStorage, noIdsSeen);
  },

  // Last: where Babel rewrites a spread, as for the component tests, it freezes the getters that follow it.
  ...noIdsSeen,
};
