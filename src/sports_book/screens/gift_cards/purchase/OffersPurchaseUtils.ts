import { UnfinishedOrderStateCategory } from '@/common/codes/AppEnumerations';
import type { QuarnException } from '@/common/errors/QuarnException';
import type { DataReq__SB_Order_v2_Slide_Gift_Card } from '@/model/protocol/requestData';
import { SportsBookBIF } from '@/server/api/SportsBookBIF';
import { isUnanswered } from '@/server/api/unanswered';

/** "pending" lasts from the request until the amount screen closes, unless the order fails or times out. */
type PurchaseState = 'pending' | 'error' | 'timeout' | null;

export interface OrderReference {
  readonly orderId: number;
  readonly stateCategory: UnfinishedOrderStateCategory;
}

export interface OrderFailure extends OrderReference {
  /** The request's error, or the `state_code` of an order that the server gave up. */
  readonly error: QuarnException | number | undefined;
}

/** Sends gift-card orders. While its state is not null, the purchase screens show outcomes and the notices do not. */
class PurchaseUtils {
  private _purchaseState: PurchaseState = null;
  private readonly _pendingMaxTimeout = 20_000;
  private sentCount = 0;

  get isPurchaseStateGiftCardReset() {
    return this._purchaseState === null;
  }
  get isPurchaseSatePending() {
    return this._purchaseState === 'pending';
  }
  get isPurchaseSateError() {
    return this._purchaseState === 'error';
  }
  get isPurchaseSateTimeoutError() {
    return this._purchaseState === 'timeout';
  }

  readonly handleResetCurrentGiftCardPurchaseState = () => (this._purchaseState = null);
  readonly handleGiftCardPurchaseTimeout = () => (this._purchaseState = 'timeout');
  readonly handleGiftCadPurchaseFailure = () => (this._purchaseState = 'error');
  readonly handleGiftCardPurchaseFinished = () => (this._purchaseState = 'pending');

  /** Calls neither handler if, before the reply, the order has failed, its screen has closed or another was sent. */
  async handleGiftCardPurchaseInit(
    data: DataReq__SB_Order_v2_Slide_Gift_Card,
    onAccepted: (timeoutMillis: number, order: OrderReference) => void,
    onFailure: (failure: OrderFailure, isUnanswered: boolean) => void,
  ) {
    // Before sending, because the reply's records reach the store before this function continues.
    this.handleGiftCardPurchaseFinished();
    const number = ++this.sentCount;
    const result = await SportsBookBIF.blocking_request_create_order_for_slide_gift_card(data);
    if (!this.isPurchaseSatePending || number !== this.sentCount) return;

    if (result.is_error) {
      this.handleGiftCadPurchaseFailure();
      const stateCategory = UnfinishedOrderStateCategory.CODE_1_TIMEOUT;
      onFailure({ orderId: 0, stateCategory, error: result.exception ?? undefined }, isUnanswered(result));
    } else {
      const { id, state_category } = result.resultObject;
      onAccepted(this._pendingMaxTimeout, { orderId: id, stateCategory: state_category });
    }
  }
}

export const OffersPurchaseUtils = new PurchaseUtils();
