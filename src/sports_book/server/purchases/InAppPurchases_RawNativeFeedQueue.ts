import { AppUtilsCore } from '@/common/AppUtilsCore';
import { logFailure } from '@/common/async/logFailure';
import { RawNativeFeed } from '@/common/codes/AppEnumerations';
import { QuarnException } from '@/common/errors/QuarnException';
import { MemoryStorage } from '@/common/storage/MemoryStorage';
import { PersistentStorage } from '@/common/storage/PersistentStorage';
import type { RawNativeFeedEntry } from '@/common/storage/rawNativeFeedQueue';
import { ApiSportsBook } from '@/server/api/ApiSportsBook';
import { storeReplyOrThrow } from '@/server/api/operationReplies';
import { SessionGuard } from '@/server/api/SessionGuard';
import { SportsBookRequestFactory as Requests } from '@/server/api/SportsBookRequestFactory';
import { AppStore } from '@/store/AppStore';
import { AppSelectors } from '@/store/selectors/AppSelectors';

import { PurchaseFinisher } from './PurchaseFinisher';

const START_UP_CHECK_MILLIS = 321;
const RETRY_MILLIS = 20_000;
const REFUSALS_BEFORE_REQUEUE = 5;

/** `JSON.stringify` would leave out an error's message. */
const serializable = (native: unknown) =>
  native instanceof Error ? { ...native, message: native.message } : (native ?? null);

const send = (entry: RawNativeFeedEntry) =>
  AppSelectors.isAuthenticated(AppStore.staticGetState())
    ? ApiSportsBook.sendPrivateRequest(
        Requests.create_for_OPERATION__49__PRIVATE_UPLOAD_RAW_IAP_NATIVE_FEED(entry),
        'private_iap_raw_native_feed',
      )
    : ApiSportsBook.sendPublicRequest(
        Requests.create_for_OPERATION__52__PUBLIC_UPLOAD_RAW_IAP_NATIVE_FEED(entry),
        'public_iap_raw_native_feed',
      );

/**
 * Stores the app store's raw events and uploads them one at a time, oldest first, each at least once. Every reply
 * names the transactions that the server has credited; they are finished in the store, and that is an event too.
 */
export class InAppPurchases_RawNativeFeedQueue {
  private static isFlushing = false;
  private static isFlushRequested = false;
  private static last_setTimeout_id: ReturnType<typeof setTimeout> | undefined;
  /** By `seq_no`. */
  private static readonly refusalCounts = new Map<number, number>();
  private static readonly finisher = new PurchaseFinisher((type, native, serverdata) =>
    this.add_to_queue(type, native, { serverdata }, false),
  );

  /** Tries at once what is waiting for a retry. */
  static init() {
    this.finisher.resetPause();
    void this.flush();
  }

  /** Never throws. */
  static async add_to_queue(type: RawNativeFeed, native: unknown, meta: object = {}, shouldFlush = true) {
    await logFailure('InAppPurchases_RawNativeFeedQueue.add_to_queue', async () => {
      const raw_data = JSON.stringify({ native: serializable(native), meta });
      const seq_no = await PersistentStorage.getNextRawNativeFeedSeqNo();
      const neverTried = { retry_counter: 0, retry_stamp: 0, queue_size: 0 };
      await PersistentStorage.addRawIAPNativeFeed({ seq_no, stamp: Date.now(), type, raw_data, ...neverTried });
      if (shouldFlush) void this.flush();
    });
  }

  private static async flush() {
    while (!MemoryStorage.enableBackgroundRefresh) await AppUtilsCore.sleep(START_UP_CHECK_MILLIS);
    this.isFlushRequested = true;
    if (this.isFlushing) return;

    clearTimeout(this.last_setTimeout_id);
    this.isFlushing = true;
    this.finisher.startFlush();
    let hasFailed = false;
    // An entry may be added just after a pass has found the queue empty.
    while (this.isFlushRequested && !hasFailed) {
      this.isFlushRequested = false;
      hasFailed = await this.flushLoop();
      // Replies name them too, but there may have been nothing to upload.
      if (!hasFailed && (await this.finisher.finishLeft())) this.isFlushRequested = true;
    }
    this.isFlushing = false;
    const pause = hasFailed ? RETRY_MILLIS : this.finisher.nextPause();
    if (pause) this.last_setTimeout_id = setTimeout(() => void this.flush(), pause);
  }

  /** One pass through the queue. Returns true if it ended on a failure. */
  private static async flushLoop() {
    let deliveredSeqNo: number | undefined;
    try {
      for (;;) {
        const [entry] = await PersistentStorage.getOldestRawIAPNativeFeed();
        if (!entry) return false;
        // On a full disk the removal fails silently.
        if (entry.seq_no === deliveredSeqNo) return true;

        await this.finisher.finish(await this.upload_iap_raw_native_feed(entry));
        await PersistentStorage.removeOldestRawIAPNativeFeed();
        deliveredSeqNo = entry.seq_no;
      }
    } catch {
      return true;
    }
  }

  /** Returns the transactions to finish, even if the user has signed out meanwhile. Throws on any failure. */
  private static async upload_iap_raw_native_feed(entry: RawNativeFeedEntry) {
    const session = new SessionGuard();
    let hasReply = false;
    try {
      const reply = await send(entry);
      hasReply = true;
      storeReplyOrThrow(reply, session);
      if (!reply.iap_payments_to_finish) throw new QuarnException(-1, '(sresp.iap_payments_to_finish == null)');
      return reply.iap_payments_to_finish.data;
    } catch (error) {
      const isUndecodable = QuarnException.isOfCode(error, QuarnException.ERROR_6001__COMMON_VALIDATION_ERROR);
      if (hasReply || isUndecodable) await this.countRefusal(entry);
      throw error;
    }
  }

  /** An entry that the server keeps refusing must not block the purchases behind it. It is never dropped. */
  private static async countRefusal({ seq_no }: RawNativeFeedEntry) {
    const count = (this.refusalCounts.get(seq_no) ?? 0) + 1;
    this.refusalCounts.set(seq_no, count);
    if (count >= REFUSALS_BEFORE_REQUEUE) await PersistentStorage.requeueOldestRawIAPNativeFeed();
  }
}
