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
  /** These three tell of the last time the entry was handed out for upload; 0 when it is queued. */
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
const inTurn = <T>(task: () => T) => lock.acquire('PERSISTENT_STORAGE_LOCK_KEY', task);

/** One damaged entry must not take the purchases around it along. */
const readQueue = () => readJson(QUEUE, Array.isArray)?.filter(isEntry) ?? [];

/** Events of the phone's store that wait for upload, oldest first. An entry is removed only once it has arrived. */
export const rawNativeFeedQueue = {
  getNextRawNativeFeedSeqNo: () =>
    inTurn(() => {
      const next = readNumber(LAST_SEQ_NO) + 1;
      plainStore.set(LAST_SEQ_NO, next);
      return next;
    }),

  addRawIAPNativeFeed: (entry: RawNativeFeedEntry) => inTurn(() => writeJson(QUEUE, [...readQueue(), entry])),

  getOldestRawIAPNativeFeed: () =>
    inTurn((): [entry: RawNativeFeedEntry | null, count: number] => {
      const [oldest, ...rest] = readQueue();
      if (!oldest) return [null, 0];
      const count = rest.length + 1;
      const entry = { ...oldest, retry_counter: oldest.retry_counter + 1, retry_stamp: Date.now(), queue_size: count };
      writeJson(QUEUE, [entry, ...rest]);
      return [entry, count];
    }),

  removeOldestRawIAPNativeFeed: () => inTurn(() => writeJson(QUEUE, readQueue().slice(1))),
};
