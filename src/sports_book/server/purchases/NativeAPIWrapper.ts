import { RawNativeFeed as Event } from '@/common/codes/AppEnumerations';
import { purchases } from '@/common/device/purchases';
import { type Purchases, StoreErrorCode } from '@/common/device/purchases.types';
import { QuarnException } from '@/common/errors/QuarnException';
import type { SessionGuard } from '@/server/api/SessionGuard';

import { InAppPurchases_RawNativeFeedQueue as Queue } from './InAppPurchases_RawNativeFeedQueue';
import { StoreConnection } from './StoreConnection';

export interface StorePurchaseOrder {
  readonly vendor_sku_id: string;
  readonly own_invoice_ref_code: string;
  readonly own_account_ref_code: string;
  readonly own_invoice_id: number;
}

async function queueFailure<Result>(event: Event, code: number, name: string, call: () => Result | Promise<Result>) {
  try {
    return await call();
  } catch (error) {
    await Queue.add_to_queue(event, error);
    throw new QuarnException(code, `error in IAP__${name}`);
  }
}

/** Calls the store. Every answer and error is queued for the server, and errors are rethrown as `QuarnException`s. */
export class NativeAPIWrapper {
  /** Listens first, because iOS delivers the unfinished purchases while it connects. */
  static async initConnection(...listeners: Parameters<Purchases['listen']>) {
    await queueFailure(
      Event.CONST_352_ERROR_INIT_LISTENERS,
      QuarnException.ERROR_3002__IAP__purchaseListeners,
      'purchaseListeners',
      () => purchases.listen(...listeners),
    );
    await queueFailure(
      Event.CONST_351_ERROR_INIT_CONNECTION,
      QuarnException.ERROR_3001__IAP__initConnection,
      'initConnection',
      () => purchases.connect(),
    );
  }

  /** Also reports each purchase as updated again, which the stores do not do by themselves. */
  static async getAvailablePurchases() {
    const unfinished = await queueFailure(
      Event.CONST_301_ERROR_GET_AVAILABLE_PURCHASES,
      QuarnException.ERROR_3003__IAP__getAvailablePurchases,
      'getAvailablePurchases',
      () => StoreConnection.call(purchases.listUnfinished),
    );
    for (const purchase of unfinished) await Queue.add_to_queue(Event.CONST_240_CALLBACK_ON_PURCHASE_UPDATED, purchase);
    await Queue.add_to_queue(Event.CONST_201_RESPONSE_GET_AVAILABLE_PURCHASES, unfinished);
    return unfinished;
  }

  static async getProducts(productId: string) {
    const products = await queueFailure(
      Event.CONST_302_ERROR_GET_PRODUCTS,
      QuarnException.ERROR_3004__IAP__getProducts,
      'getProducts',
      () => StoreConnection.call(() => purchases.getProducts(productId)),
    );
    await Queue.add_to_queue(Event.CONST_202_RESPONSE_GET_PRODUCTS, products);
    return products;
  }

  static async requestPurchase(order: StorePurchaseOrder, session: SessionGuard) {
    try {
      const answer = await StoreConnection.call(() => {
        // Connecting again can take seconds, in which the user can log out.
        session.assertCurrent();
        return purchases.request(order.vendor_sku_id, order.own_account_ref_code);
      });
      if (!answer) throw new Error('Unable to retrieve purchase response');
      await Queue.add_to_queue(Event.CONST_203_RESPONSE_REQUEST_PURCHASE, answer, order);
      return answer;
    } catch (error) {
      await Queue.add_to_queue(Event.CONST_303_ERROR_REQUEST_PURCHASE, error, order);
      const code = QuarnException.ERROR_3005__IAP__requestPurchase;
      return this._rethrowWithOwnException(error, code, 'error in IAP__requestPurchase');
    }
  }

  private static _rethrowWithOwnException(error: unknown, defaultCode: number, text: string): never {
    const { code, message }: { code?: string; message?: string } = Object(error);
    const ownCodes: Readonly<Record<string, number>> = {
      [StoreErrorCode.cancelled]: QuarnException.ERROR_3030__IAP__E_USER_CANCELLED,
      [StoreErrorCode.alreadyOwned]: QuarnException.ERROR_3031__IAP__E_ALREADY_OWNED,
    };
    throw new QuarnException(ownCodes[code ?? ''] ?? defaultCode, message || `${text} / ${code}`);
  }
}
