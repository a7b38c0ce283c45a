import { SessionNumber } from '@/common/async/SessionNumber';
import { RootNavigation } from '@/common/navigation/RootNavigation';
import { Observable } from '@/common/Observable';
import { MemoryStorage } from '@/common/storage/MemoryStorage';
import type { Data__QCM_Transaction } from '@/model/wallet/AdapterQCMTransaction';
import type { Data__SB_Unfinished_Order } from '@/model/wallet/AdapterSBUnfinishedOrder';
import type { Data__Slide_GiftCardBrand } from '@/model/wallet/AdapterSlideGiftCardBrand';
import { AppStore } from '@/store/AppStore';
import type { AppState } from '@/store/rootReducer';
import { SportsBookSelectors } from '@/store/selectors/SportsBookSelectors';

import { isAmountOffered } from './cardAmounts';
import { OffersPurchaseUtils, type OrderFailure, type OrderReference } from './OffersPurchaseUtils';

const FAST_POLL_MILLIS = 1000;

/** 0 restores the intervals that the server configures. */
function overrideProfilePoll(millis: number) {
  MemoryStorage.local_poll_interval_profile_during_monitor_purchase_progress = millis;
}

/**
 * Returns a function that gives each new record of one type once, and otherwise null. Only a higher id is new,
 * because the store can tell that a reply is late only if it also carries the profile.
 */
function watchRecord<Outcome extends { readonly id: number }>(select: (state: AppState) => Outcome | null) {
  let newestId = select(AppStore.staticGetState())?.id ?? -1;
  return () => {
    const record = select(AppStore.staticGetState());
    if (!record || record.id <= newestId) return null;
    newestId = record.id;
    return record;
  };
}

const failureOf = (order: Data__SB_Unfinished_Order): OrderFailure => ({
  orderId: order.id,
  stateCategory: order.state_category,
  error: order.state_code,
});

const openErrorView = (failure: OrderFailure) =>
  RootNavigation.navigate('OffersPurchaseStateScreen', { state: 'error', ...failure });

/**
 * Pays for a gift card and opens the screen of its outcome; each amount screen has one. The server only accepts the
 * order in its reply. The outcome comes with the profile, as a failed order or a transaction with a new id.
 */
export class OrderController {
  /** True from the payment until its outcome is shown. The screen is locked meanwhile. */
  readonly isConfirming = new Observable(false);
  private isOpen = false;
  /** A failure that came together with a card. It is shown when the shop has closed. */
  private postponed: OrderFailure | undefined;
  private timer: ReturnType<typeof setTimeout> | undefined;

  /** Shows every outcome that arrives, also an earlier order's, until a logout or a call of the returned function. */
  open() {
    this.isOpen = true;
    const takeFailure = watchRecord(SportsBookSelectors.getLastV3PurchaseErrorOrder);
    const takeSuccess = watchRecord(SportsBookSelectors.getLastV3PurchaseSuccessTransaction);
    const unsubscribeFromStore = AppStore.subscribe(() => {
      const failure = takeFailure();
      const success = takeSuccess();
      if (success) this.showReceipt(success);
      // Both can come together, from two orders.
      if (failure && success) this.postpone(failureOf(failure));
      else if (failure) this.showError(failureOf(failure));
    });

    const stop = () => {
      if (!this.isOpen) return;
      this.isOpen = false;
      unsubscribeFromStore();
      unsubscribeFromLogout();
      this.stopWaiting();
      OffersPurchaseUtils.handleResetCurrentGiftCardPurchaseState();
    };
    const unsubscribeFromLogout = SessionNumber.onIncrement(stop);

    return () => {
      const unread = this.isOpen && this.postponed;
      stop();
      if (unread) openErrorView(unread);
    };
  }

  /** Does nothing while an order is being confirmed, or if the brand or the XP balance does not allow the amount. */
  async pay(store: Data__Slide_GiftCardBrand, amount: number) {
    const balance = SportsBookSelectors.getXPBalance(AppStore.staticGetState());
    if (!this.isOpen || this.isConfirming.get() || !isAmountOffered(store, amount) || amount > balance) return;

    overrideProfilePoll(FAST_POLL_MILLIS);
    this.isConfirming.set(true);
    await OffersPurchaseUtils.handleGiftCardPurchaseInit(
      { slide_brand_uuid: store.b_uuid, amount_xp: amount },
      (timeoutMillis, order) => {
        // The reply itself may have brought the outcome.
        if (this.isConfirming.get()) this.timer = setTimeout(() => this.showTimeout(order), timeoutMillis);
      },
      (failure, isUnanswered) => this.showRequestError(failure, isUnanswered),
    );
  }

  private showReceipt(transaction: Data__QCM_Transaction) {
    this.stopWaiting();
    RootNavigation.navigate('TransactionReceiptScreen', { transaction });
  }

  private showError(failure: OrderFailure) {
    this.stopWaiting();
    OffersPurchaseUtils.handleGiftCadPurchaseFailure();
    openErrorView(failure);
  }

  /** An error must not cover a new receipt, whose card might be bought again. Under it, it would close unread. */
  private postpone(failure: OrderFailure) {
    // Before the payment, a notice shows the failure.
    if (OffersPurchaseUtils.isPurchaseStateGiftCardReset) return;
    OffersPurchaseUtils.handleGiftCadPurchaseFailure();
    this.postponed = failure;
  }

  private showRequestError(failure: OrderFailure, isUnanswered: boolean) {
    if (this.isConfirming.get()) {
      this.showError(failure);
      // The order may have been placed; its outcome then opens over the error.
      if (isUnanswered) overrideProfilePoll(FAST_POLL_MILLIS);
    } else if (!isUnanswered) {
      // A card has arrived meanwhile. As this order was refused, that card is an earlier order's.
      this.postpone(failure);
    }
  }

  private showTimeout(order: OrderReference) {
    this.stopWaiting();
    OffersPurchaseUtils.handleGiftCardPurchaseTimeout();
    RootNavigation.navigate('OffersPurchaseStateScreen', {
      state: 'pending',
      isPurchaseTimeoutExceeded: true,
      ...order,
    });
  }

  private stopWaiting() {
    clearTimeout(this.timer);
    overrideProfilePoll(0);
    this.isConfirming.set(false);
  }
}
