import { once } from 'es-toolkit/function';

import { AppUtilsCore } from '@/common/AppUtilsCore';
import { SuccessPurchaseModalService } from '@/common/overlays/SuccessPurchaseModalService';
import { readJson, writeJson } from '@/common/storage/plainStore';
import { hasFields, isListOf, isNumber, isText } from '@/common/storage/shapes';
import { signedInUserId } from '@/common/storage/signedInUserId';
import type { Data__SB_IAP_OwnTransaction as Transaction } from '@/model/wallet/Adapter__SB_IAP_PaymentsToFinish';
import { MixPanelGeneral } from '@/server/analytics/MixPanelGeneral';
import { AppStore } from '@/store/AppStore';
import { AppSelectors } from '@/store/selectors/AppSelectors';

const INVOICES = '@PROP_IAP_INVOICES';
/** Most invoices are never paid. Nothing reports that, so only the newest are kept. */
const KEPT_INVOICES = 50;

type Credit = Pick<Transaction, 'iap_transactionId' | 'amount_social_coins' | 'level_1_skin' | 'price_in_cents'>;

interface Invoice {
  readonly id: number;
  readonly userId: number;
  /** Set once the purchase is credited and finished. */
  readonly credit: Credit | null;
  readonly isTold: boolean;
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
  isTold: (value) => typeof value === 'boolean',
});

const signedInUser = () => AppSelectors.authenticatedUserId(AppStore.staticGetState());

const readInvoices = () => readJson(INVOICES, isListOf(isInvoice)) ?? [];

/**
 * Announces a store purchase only to the player who asked for its invoice, because another one may be signed in when it
 * is credited. If the buyer is not, he is told when he signs in again, even after a restart.
 */
export class PurchaseAnnouncer {
  static onInvoice(id: number) {
    const invoice: Invoice = { id, userId: signedInUserId(), credit: null, isTold: false };
    writeJson(INVOICES, [...readInvoices(), invoice].slice(-KEPT_INVOICES));
  }

  /** The server names a transaction until it hears of its finish, but its buyer is told only once. */
  static onFinished({ own_invoice_id, ...credit }: Transaction) {
    if (credit.amount_social_coins === 0) return;
    const invoices = readInvoices();
    if (!invoices.some((invoice) => invoice.credit?.iap_transactionId === credit.iap_transactionId)) {
      const own = invoices.find((invoice) => invoice.id === own_invoice_id && !invoice.credit);
      // Asked for on another phone: whoever is signed in here is told.
      const userId = own?.userId ?? signedInUser();
      const others = invoices.filter((invoice) => invoice !== own);
      writeJson(INVOICES, [...others, { id: own_invoice_id, userId, credit, isTold: false }].slice(-KEPT_INVOICES));
    }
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
    const userId = signedInUser();
    const invoices = readInvoices();
    const credits = invoices.flatMap(
      (invoice) => (invoice.userId === userId && !invoice.isTold && invoice.credit) || [],
    );
    if (credits.length === 0) return;

    writeJson(
      INVOICES,
      invoices.map((invoice) =>
        invoice.credit && credits.includes(invoice.credit) ? { ...invoice, isTold: true } : invoice,
      ),
    );
    for (const credit of credits) {
      const { iap_transactionId, price_in_cents } = credit;
      SuccessPurchaseModalService.onShow(credit, null);
      if (AppUtilsCore.isPlatformAndroid) MixPanelGeneral.trackAndroidInAppPurchase(iap_transactionId, price_in_cents);
    }
  }
}
