import { Observable } from '@/common/Observable';
import { PersistentStorage } from '@/common/storage/PersistentStorage';
import { OffersPurchaseUtils } from '@/screens/gift_cards/purchase/OffersPurchaseUtils';
import { AppStore } from '@/store/AppStore';
import type { AppState } from '@/store/rootReducer';
import { AppSelectors, NO_USER } from '@/store/selectors/AppSelectors';

import { isOrderOutcome, type Notice, noticesIn } from './notices';

const PAUSE_MILLIS = 1000;

const isLeftToOrderScreens = (notice: Notice) =>
  isOrderOutcome(notice) && !OffersPurchaseUtils.isPurchaseStateGiftCardReset;

/** Runs on every store change, so it only compares references. */
const hasSameSources = (now: AppState, before: AppState) =>
  now.sportsBook.x_delta_profile === before.sportsBook.x_delta_profile &&
  now.sportsBook.lastTransactionsReport === before.sportsBook.lastTransactionsReport &&
  AppSelectors.authenticatedUserId(now) === AppSelectors.authenticatedUserId(before);

/**
 * Shows each of the store's last-event records once per user, one at a time.
 * A record is stored as displayed when it is queued, so a restart can lose a notice but never repeats one.
 */
export class NoticeQueue {
  /** The open notice. It keeps the record that it was opened with. */
  readonly shown = new Observable<Notice | null>(null);

  /** At most one of each type, highest type first. */
  private waiting: readonly Notice[] = [];
  private checked: readonly Notice[] = [];
  private userId = NO_USER;
  private isPaused = false;
  private timer?: ReturnType<typeof setTimeout>;
  private unsubscribe?: () => void;

  /** Checks the records that have arrived so far, then follows the store. Idempotent. */
  readonly start = () => {
    if (this.unsubscribe) return;
    let last = AppStore.staticGetState();
    this.unsubscribe = AppStore.subscribe(() => {
      const before = last;
      last = AppStore.staticGetState();
      if (!hasSameSources(last, before)) this.checkAvailableModals();
    });
    this.checkAvailableModals();
  };

  readonly stop = () => {
    this.unsubscribe?.();
    this.unsubscribe = undefined;
    this.resetFor(NO_USER);
  };

  readonly closeCurrentNotification = () => {
    if (!this.shown.get()) return;
    this.isPaused = true;
    this.showNextLater();
    this.shown.set(null);
  };

  private checkAvailableModals() {
    const state = AppStore.staticGetState();
    const userId = AppSelectors.authenticatedUserId(state);
    if (userId !== this.userId) this.resetFor(userId);
    if (userId === NO_USER) return;

    const notices = noticesIn(state);
    const changed = notices.filter(
      ({ type, record }) => !this.checked.some((old) => old.type === type && old.record === record),
    );
    this.checked = notices;

    for (const notice of changed) {
      if (this.markAsDisplayed(notice) && !isLeftToOrderScreens(notice)) this.enqueue(notice);
    }
    this.showNextNotification();
  }

  /** Returns false unless the record is newer than the last one marked: a late reply can bring an older one back. */
  private markAsDisplayed({ type, record }: Notice) {
    if (record.id <= PersistentStorage.getLastDisplayedIdForNotificationType(this.userId, type)) return false;
    PersistentStorage.setLastDisplayedIdForNotificationType(this.userId, type, record.id);
    return true;
  }

  private enqueue(notice: Notice) {
    const others = this.waiting.filter(({ type }) => type !== notice.type);
    this.waiting = [...others, notice].sort((a, b) => b.type - a.type);
  }

  private showNextNotification() {
    if (this.shown.get() || this.isPaused || this.waiting.length === 0) return;
    const next = this.waiting.find((notice) => !isLeftToOrderScreens(notice));
    // Only outcomes of earlier orders are left. Nothing signals the end of the current order, so try again later.
    if (!next) return this.showNextLater();
    this.waiting = this.waiting.filter((notice) => notice !== next);
    this.shown.set(next);
  }

  private showNextLater() {
    clearTimeout(this.timer);
    this.timer = setTimeout(() => {
      this.isPaused = false;
      this.showNextNotification();
    }, PAUSE_MILLIS);
  }

  private resetFor(userId: number) {
    clearTimeout(this.timer);
    this.userId = userId;
    this.isPaused = false;
    this.waiting = [];
    this.checked = [];
    this.shown.set(null);
  }
}
