import { once } from 'es-toolkit/function';

import { AppStateManager } from '@/common/AppStateManager';
import { AppUtilsCore } from '@/common/AppUtilsCore';
import { logFailure } from '@/common/async/logFailure';
import { RawNativeFeed } from '@/common/codes/AppEnumerations';
import { SessionGuard } from '@/server/api/SessionGuard';

import { InAppPurchases_RawNativeFeedQueue as Queue } from './InAppPurchases_RawNativeFeedQueue';
import { NativeAPIWrapper, type StorePurchaseOrder } from './NativeAPIWrapper';
import { PurchaseAnnouncer } from './PurchaseAnnouncer';
import { StoreConnection } from './StoreConnection';

/**
 * The gateway to the platform's app store. The app never decides that a purchase has succeeded: it queues whatever the
 * store says for the server, which credits the purchase and names it for finishing.
 */
export class InAppPurchasesBackendImpl {
  static readonly instance = new InAppPurchasesBackendImpl();

  private hasListed = false;
  private isRequesting = false;

  constructor() {
    StoreConnection.connect = () => NativeAPIWrapper.initConnection(this._onPurchaseUpdated, this._onPurchaseError);
  }

  /** Resumes what an earlier run left undone, now and on every return to the foreground. */
  async init() {
    PurchaseAnnouncer.start();
    await StoreConnection.open();
    this.resumeOnActivation();
    await this.resume();
  }

  private readonly resumeOnActivation = once(() => AppStateManager.runOnAppActivation(() => void this.resume()));

  /** Does not wait for the uploads. */
  private async resume() {
    Queue.init();
    // iOS may ask for a password, so it is asked only once it replays a purchase or the profile counts one as open.
    if (AppUtilsCore.isPlatformAndroid) await this.reportLeftoverPurchases();
  }

  /** Lists the unfinished purchases for the server, unless this run of the app has done so. Never throws. */
  async reportLeftoverPurchases() {
    if (!this.hasListed) await logFailure('reportLeftoverPurchases', () => this.getAllNotConsumedNativePurchases());
  }

  async getAllNotConsumedNativePurchases() {
    this.hasListed = true;
    return NativeAPIWrapper.getAvailablePurchases().catch((error: unknown) => {
      this.hasListed = false;
      throw error;
    });
  }

  /** Resolves when the store has answered. The purchase is credited later, through the queue. */
  async requestPurchase(order: StorePurchaseOrder) {
    const session = new SessionGuard();
    PurchaseAnnouncer.onInvoice(order.own_invoice_id);
    await NativeAPIWrapper.getProducts(order.vendor_sku_id);
    this.isRequesting = true;
    await NativeAPIWrapper.requestPurchase(order, session).finally(() => (this.isRequesting = false));
  }

  private readonly _onPurchaseUpdated = (purchase: unknown) => {
    void Queue.add_to_queue(RawNativeFeed.CONST_240_CALLBACK_ON_PURCHASE_UPDATED, purchase);
    // Nobody has just pressed "buy": it is of an earlier run, or was approved later. The server then needs a listing.
    if (!this.isRequesting) void logFailure('listPurchases', () => this.getAllNotConsumedNativePurchases());
  };

  private readonly _onPurchaseError = (error: unknown) =>
    void Queue.add_to_queue(RawNativeFeed.CONST_340_CALLBACK_ON_PURCHASE_ERROR, error);
}
