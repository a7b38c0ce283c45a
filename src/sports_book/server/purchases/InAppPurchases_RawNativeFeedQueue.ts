import { AppUtilsCore } from '@/common/AppUtilsCore';
import { logFailure } from '@/common/async/logFailure';
import { RawNativeFeed } from '@/common/codes/AppEnumerations';
import { purchases } from '@/common/device/purchases';
import type { StorePurchase } from '@/common/device/purchases.types';
import { QuarnException } from '@/common/errors/QuarnException';
import { MemoryStorage } from '@/common/storage/MemoryStorage';
import { PersistentStorage } from '@/common/storage/PersistentStorage';
import type { RawNativeFeedEntry } from '@/common/storage/rawNativeFeedQueue';
import type { Data__SB_IAP_OwnTransaction as Transaction } from '@/model/wallet/Adapter__SB_IAP_PaymentsToFinish';
import { ApiSportsBook } from '@/server/api/ApiSportsBook';
import { storeReplyOrThrow } from '@/server/api/operationReplies';
import { SessionGuard } from '@/server/api/SessionGuard';
import { SportsBookRequestFactory as Requests } from '@/server/api/SportsBookRequestFactory';
import { AppStore } from '@/store/AppStore';
import { AppSelectors } from '@/store/selectors/AppSelectors';

import { PurchaseAnnouncer } from './PurchaseAnnouncer';
import { StoreConnection } from './StoreConnection';

const START_UP_CHECK_MILLIS = 321;
const RETRY_MILLIS = 20_000;
const LONGEST_FINISH_RETRY_MILLIS = 10 * 60_000;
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
  /** By transaction id: those that the server has credited and the store has failed to finish. */
  private static readonly unfinished = new Map<string, Transaction>();
  private static finishRetryMillis = RETRY_MILLIS;
  /** The reply to a failed finish names the transaction again, so trying again in the same flush would never end. */
  private static readonly triedIds = new Set<string>();

  /** Tries at once what is waiting for a retry. */
  static init() {
    this.finishRetryMillis = RETRY_MILLIS;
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
    this.triedIds.clear();
    let hasFailed = false;
    // An entry may be added just after a pass has found the queue empty.
    while (this.isFlushRequested && !hasFailed) {
      this.isFlushRequested = false;
      hasFailed = await this.flushLoop();
      // Replies name them too, but there may have been nothing to upload.
      if (!hasFailed && (await this.finishOnce([...this.unfinished.values()]))) this.isFlushRequested = true;
    }
    this.isFlushing = false;
    if (hasFailed) this.flushIn(RETRY_MILLIS);
    else if (this.unfinished.size > 0) {
      this.flushIn(this.finishRetryMillis);
      this.finishRetryMillis = Math.min(2 * this.finishRetryMillis, LONGEST_FINISH_RETRY_MILLIS);
    } else this.finishRetryMillis = RETRY_MILLIS;
  }

  private static flushIn(millis: number) {
    this.last_setTimeout_id = setTimeout(() => void this.flush(), millis);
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

        await this.finishOnce(await this.upload_iap_raw_native_feed(entry));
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

  /** Skips those that this flush has already tried. Returns whether it tried any. */
  private static async finishOnce(transactions: readonly Transaction[]) {
    const untried = transactions.filter(({ iap_transactionId }) => !this.triedIds.has(iap_transactionId));
    for (const transaction of untried) {
      this.triedIds.add(transaction.iap_transactionId);
      await this.finish_iap_transaction(transaction);
    }
    return untried.length > 0;
  }

  /** Never throws. A failed finish is tried again later. */
  private static async finish_iap_transaction(serverdata: Transaction) {
    const { iap_transactionId: id } = serverdata;
    const report = (type: RawNativeFeed, native: unknown) => this.add_to_queue(type, native, { serverdata }, false);
    try {
      const answer = await this.native_finish_iap(serverdata);
      this.unfinished.delete(id);
      // Must come before the report: after that the server no longer names the transaction, and the app may be killed.
      PurchaseAnnouncer.onFinished(serverdata);
      await report(RawNativeFeed.CONST_401_FINISH_TRANSACTION_REQUEST_SENT, answer);
    } catch (error) {
      this.unfinished.set(id, serverdata);
      await report(RawNativeFeed.CONST_402_FINISH_TRANSACTION_REQUEST_ERROR, error);
    }
  }

  private static async native_finish_iap(transaction: Transaction) {
    const { iap_transactionId: transactionId, iap_android_purchaseToken: purchaseToken } = transaction;
    const { iap_productId: productId, iap_transactionDate: transactionDate } = transaction;
    try {
      return await StoreConnection.call(() =>
        purchases.finish({ productId, transactionId, transactionDate, purchaseToken }),
      );
    } catch (error) {
      // A store refuses to finish twice. If the first finish was never reported, the purchase would stay open for good.
      const isSame = (purchase: StorePurchase) =>
        AppUtilsCore.isPlatformIos
          ? purchase.transactionId === transactionId
          : purchase.purchaseToken === purchaseToken;
      const unfinished = await StoreConnection.call(purchases.listUnfinished).catch(() => null);
      if (!unfinished || unfinished.some(isSame)) throw error;
      return null;
    }
  }
}
