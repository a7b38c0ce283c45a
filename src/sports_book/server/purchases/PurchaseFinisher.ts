import { AppUtilsCore } from '@/common/AppUtilsCore';
import { RawNativeFeed } from '@/common/codes/AppEnumerations';
import { purchases } from '@/common/device/purchases';
import type { StorePurchase } from '@/common/device/purchases.types';
import type { Data__SB_IAP_OwnTransaction as Transaction } from '@/model/wallet/Adapter__SB_IAP_PaymentsToFinish';

import { PurchaseAnnouncer } from './PurchaseAnnouncer';
import { StoreConnection } from './StoreConnection';

const SHORTEST_PAUSE_MILLIS = 20_000;
const LONGEST_PAUSE_MILLIS = 10 * 60_000;

type Report = (type: RawNativeFeed, native: unknown, transaction: Transaction) => Promise<void>;

/** Finishes in the store the transactions that the server has credited. Those that fail are kept for another attempt. */
export class PurchaseFinisher {
  /** By transaction id. */
  private readonly unfinished = new Map<string, Transaction>();
  /** The reply to a failed finish names the transaction again, so trying again in the same flush would never end. */
  private readonly triedIds = new Set<string>();
  private pauseMillis = SHORTEST_PAUSE_MILLIS;

  /** @param report queues the outcome for the server */
  constructor(private readonly report: Report) {}

  /** Until the next call, no transaction is tried twice. */
  startFlush() {
    this.triedIds.clear();
  }

  /** Never throws. Returns whether it tried any. */
  async finish(transactions: readonly Transaction[]) {
    const untried = transactions.filter(({ iap_transactionId }) => !this.triedIds.has(iap_transactionId));
    for (const transaction of untried) {
      this.triedIds.add(transaction.iap_transactionId);
      await this.finish_iap_transaction(transaction);
    }
    return untried.length > 0;
  }

  finishLeft() {
    return this.finish([...this.unfinished.values()]);
  }

  /** How long to wait before the next attempt, longer each time. Undefined if nothing is left to finish. */
  nextPause() {
    if (this.unfinished.size === 0) {
      this.resetPause();
      return undefined;
    }
    const pause = this.pauseMillis;
    this.pauseMillis = Math.min(2 * pause, LONGEST_PAUSE_MILLIS);
    return pause;
  }

  resetPause() {
    this.pauseMillis = SHORTEST_PAUSE_MILLIS;
  }

  private async finish_iap_transaction(transaction: Transaction) {
    const { iap_transactionId: id } = transaction;
    try {
      const answer = await this.native_finish_iap(transaction);
      this.unfinished.delete(id);
      // Must come before the report: after that the server no longer names the transaction, and the app may be killed.
      PurchaseAnnouncer.onFinished(transaction);
      await this.report(RawNativeFeed.CONST_401_FINISH_TRANSACTION_REQUEST_SENT, answer, transaction);
    } catch (error) {
      this.unfinished.set(id, transaction);
      await this.report(RawNativeFeed.CONST_402_FINISH_TRANSACTION_REQUEST_ERROR, error, transaction);
    }
  }

  private async native_finish_iap(transaction: Transaction) {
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
