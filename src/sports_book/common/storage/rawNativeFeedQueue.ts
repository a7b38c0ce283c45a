import { AsyncLock } from '@/common/async/AsyncLock';
import type { RawNativeFeed } from '@/common/codes/AppEnumerations';

import { plainStore, readJson, readNumber, writeJson } from './plainStore';
import { hasFields, isNumber, isText } from './shapes';

const QUEUE = '@PROP_SET_RAW_IAP_NATIVE_FEED';
const LAST_SEQ_NO = '@PROP_LAST_RAW_NATIVE_FEED_SEQ_NO';

export interface RawNativeFeedEntry {
  readonly seq_no: number;
  readonly stamp: number;
  readonly type: RawNativeFeed;
  /** JSON of `{ native, meta }`. */
  readonly raw_data: string;
  /** These three fields describe the latest upload attempt; they are 0 when the entry is first queued. */
  readonly retry_counter: number;
  readonly retry_stamp: number;
  readonly queue_size: number;
}

const isEntry = hasFields<RawNativeFeedEntry>({
  seq_no: isNumber,
  stamp: isNumber,
  type: isNumber,
  raw_data: isText,
  retry_counter: isNumber,
  retry_stamp: isNumber,
  queue_size: isNumber,
});

const lock = new AsyncLock();
const withLock = <T>(task: () => T) => lock.acquire('PERSISTENT_STORAGE_LOCK_KEY', task);

/** Skips corrupt entries, so that one of them does not lose the other purchases. */
const readQueue = () => readJson(QUEUE, Array.isArray)?.filter(isEntry) ?? [];

/** In-app purchase events waiting for upload, oldest first. An entry is removed only after a successful upload. */
export const rawNativeFeedQueue = {
  getNextRawNativeFeedSeqNo: () =>
    withLock(() => {
      const next = readNumber(LAST_SEQ_NO) + 1;
      plainStore.set(LAST_SEQ_NO, next);
      return next;
    }),

  addRawIAPNativeFeed: (entry: RawNativeFeedEntry) => withLock(() => writeJson(QUEUE, [...readQueue(), entry])),

  getOldestRawIAPNativeFeed: () =>
    withLock((): [entry: RawNativeFeedEntry | null, count: number] => {
      const [oldest, ...rest] = readQueue();
      if (!oldest) return [null, 0];
      const count = rest.length + 1;
      const entry = { ...oldest, retry_counter: oldest.retry_counter + 1, retry_stamp: Date.now(), queue_size: count };
      writeJson(QUEUE, [entry, ...rest]);
      return [entry, count];
    }),

  removeOldestRawIAPNativeFeed: () => withLock(() => writeJson(QUEUE, readQueue().slice(1))),

  /** Moves the oldest entry to the end in one write, so that a crash cannot lose it. */
  requeueOldestRawIAPNativeFeed: () =>
    withLock(() => {
      const queue = readQueue();
      writeJson(QUEUE, [...queue.slice(1), ...queue.slice(0, 1)]);
    }),
};
