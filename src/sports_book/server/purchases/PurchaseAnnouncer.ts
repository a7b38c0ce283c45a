import { once } from 'es-toolkit/function';

import { AppUtilsCore } from '@/common/AppUtilsCore';
import { SuccessPurchaseModalService } from '@/common/overlays/SuccessPurchaseModalService';
import { readJson, writeJson } from '@/common/storage/plainStore';
import { hasFields, isListOf, isNumber, isText } from '@/common/storage/shapes';
import type { Data__SB_IAP_OwnTransaction as Transaction } from '@/model/wallet/Adapter__SB_IAP_PaymentsToFinish';
import { MixPanelGeneral } from '@/server/analytics/MixPanelGeneral';
import { AppStore } from '@/store/AppStore';
import { AppSelectors, NO_USER } from '@/store/selectors/AppSelectors';

const INVOICES = '@PROP_IAP_INVOICES';
/** Most invoices are never paid. Nothing reports that, so only the newest are kept. */
const KEPT_INVOICES = 50;

type Credit = Pick<Transaction, 'iap_transactionId' | 'amount_social_coins' | 'level_1_skin' | 'price_in_cents'>;

interface Invoice {
  readonly id: number;
  /** `NO_USER` if this phone does not know who asked for it. */
  readonly userId: number;
  /** Set once the purchase is credited and finished. */
  readonly credit: Credit | null;
  readonly isTold?: boolean;
}

const isCredit = hasFields<Credit>({
  iap_transactionId: isText,
  amount_social_coins: isNumber,
  level_1_skin: isNumber,
  price_in_cents: isNumber,
});
const isInvoice = hasFields<Invoice>({
  id: isNumber,
  userId: isNumber,
  credit: (value) => value === null || isCredit(value),
});

const signedInUser = () => AppSelectors.authenticatedUserId(AppStore.staticGetState());

const readInvoices = () => readJson(INVOICES, isListOf(isInvoice)) ?? [];
const addInvoice = (invoice: Invoice) => writeJson(INVOICES, [...readInvoices(), invoice].slice(-KEPT_INVOICES));

/**
 * Announces each store purchase once, even after a restart: to whoever is signed in, or signs in next. But if another
 * player has asked for its invoice on this phone, only he is told, when he signs in again.
 */
export class PurchaseAnnouncer {
  static onInvoice(id: number) {
    addInvoice({ id, userId: signedInUser(), credit: null });
  }

  static onFinished({ own_invoice_id: id, ...credit }: Transaction) {
    const invoices = readInvoices();
    // The server names a transaction again until it hears of its finish.
    const isRepeated = invoices.some((invoice) => invoice.credit?.iap_transactionId === credit.iap_transactionId);
    if (isRepeated || credit.amount_social_coins === 0) return;

    addInvoice({ id, userId: invoices.findLast((invoice) => invoice.id === id)?.userId ?? NO_USER, credit });
    this.tellUser();
  }

  /** Tells the user what is waiting, now and after every sign-in. */
  static readonly start = once(() => {
    let last = signedInUser();
    AppStore.subscribe(() => {
      const before = last;
      last = signedInUser();
      if (last !== before) this.tellUser();
    });
    this.tellUser();
  });

  private static tellUser() {
    const user = signedInUser();
    if (user === NO_USER) return;
    const invoices = readInvoices();
    const news = invoices.filter(
      ({ userId, credit, isTold }) => credit && !isTold && (userId === user || userId === NO_USER),
    );
    if (news.length === 0) return;

    writeJson(
      INVOICES,
      invoices.map((invoice) => (news.includes(invoice) ? { ...invoice, isTold: true } : invoice)),
    );
    for (const credit of news.flatMap((invoice) => invoice.credit ?? [])) {
      const { iap_transactionId, price_in_cents } = credit;
      SuccessPurchaseModalService.onShow(credit, null);
      if (AppUtilsCore.isPlatformAndroid) MixPanelGeneral.trackAndroidInAppPurchase(iap_transactionId, price_in_cents);
    }
  }
}
