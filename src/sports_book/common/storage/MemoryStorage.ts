import { Constants } from '@/common/config/Constants';

/** Keeps `is_blocking_operation_in_progress` true for one operation. Only the first method call has an effect. */
export interface BlockingHold {
  release(): void;
  /** For an operation that failed with the error dialog: the hold is released when a dialog is hidden. */
  keepUntilDialogHidden(): void;
}

const runningHolds = new Set<BlockingHold>();
let isHeldByFailure = false;

/** The last id that the app has seen of each kind of server event; requests send all of them. */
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

/** In-memory state shared by requests, pollers, the live feed and screens. None of it is persisted. */
export const MemoryStorage = {
  /** Above 0 while a gift-card purchase is pending; it then overrides both profile poll intervals. */
  local_poll_interval_profile_during_monitor_purchase_progress: 0,
  config__20021__poll_interval_profile_after_ok: 10000,
  config__20022__poll_interval_profile_after_error: 20000,
  config__20031__poll_interval_public_prematch_after_ok: 30000,
  config__20032__poll_interval_public_prematch_after_error: 3000,
  config__20041__poll_interval_public_inplay_after_ok: 1000,
  config__20042__poll_interval_public_inplay_after_error: 3000,
  enableBackgroundRefresh: false,
  enableSportsBookMonitor: false,
  /**
   * Set while the stored odds can be old: after the app has left the foreground, while an event shows those of an earlier
   * visit, and before a pick that the live feed does not protect. Each cause sets a new object, so a load clears it only if
   * nothing has happened since it began.
   */
  oldOdds: null as object | null,

  /** While true, submitting a pick and claiming a bundle are blocked. */
  get is_blocking_operation_in_progress() {
    return runningHolds.size > 0 || isHeldByFailure;
  },

  /** Only for operations that the user sees, never for background requests. Release the hold on every code path. */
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

  /**
   * Each error dialog replaces the last, so hiding one releases all failed operations. Running ones keep their holds.
   */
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

  /** Without this, the next user would request only records newer than the previous user's. */
  resetOnLogout() {
    lastKnownTransactionId = -1;
    isHeldByFailure = false;
    MemoryStorage.local_poll_interval_profile_during_monitor_purchase_progress = 0;
    Object.assign(MemoryStorage, noIdsSeen);
  },

  // Must be last: when Babel transpiles a spread (as in component tests), later getters become fixed values.
  ...noIdsSeen,
};
