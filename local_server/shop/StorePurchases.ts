import { RawNativeFeed as Event } from '@/common/codes/AppEnumerations';
import { BundleOfferSkin } from '@/common/codes/ServerEnumerations';
import type { DataReq__SB_IAP_RawNativeFeed } from '@/model/protocol/requestData';
import type { WirePaymentToFinish } from '@test/fixtures/wallet';

import { codeOf } from './bundles';
import { type Invoice, isStoreVendor } from './Shop';
import { type Account, changeAccount } from '../accounts/Account';
import type { World } from '../World';

/** The fields that the server reads of a purchase, as the phone's store delivers it. */
interface NativePurchase {
  readonly transactionId?: string | null;
  readonly productId?: string;
  readonly purchaseToken?: string | null;
  readonly transactionDate?: number;
  readonly purchaseState?: string;
}

interface RawData {
  readonly native: NativePurchase | readonly NativePurchase[] | null;
  readonly meta: { readonly own_invoice_id?: number; readonly serverdata?: WirePaymentToFinish };
}

export interface StoreTransaction {
  readonly id: string;
  readonly installToken: string;
  readonly productId: string;
  readonly purchaseToken: string;
  readonly paidAt: number;
  /** Unmatched until its invoice is known; then open until the app reports that it has finished it in the store. */
  state: 'unmatched' | 'open' | 'finished';
  /** Absent while it is unmatched, and if it was paid before this server started. */
  credit?: { readonly invoice: Invoice; readonly entryId: number };
}

/**
 * Credits in-app purchases from the store events that the app uploads. The invoice decides what is credited and to
 * whom: development builds buy one fixed product, and the uploader may be signed out or somebody else by then.
 */
export class StorePurchases {
  /** Oldest first. */
  readonly transactions: StoreTransaction[] = [];
  /** By install token: the invoice of a purchase request that was answered before its purchase was reported. */
  private readonly announced = new Map<string, Invoice>();

  constructor(private readonly world: World) {}

  openCountOf(account: Account): number {
    return this.transactions.filter(({ state, credit }) => state === 'open' && credit?.invoice.account === account)
      .length;
  }

  /** Idempotent. Returns the transactions that this installation must finish. */
  receive(event: DataReq__SB_IAP_RawNativeFeed, installToken: string): WirePaymentToFinish[] {
    const { native, meta }: RawData = JSON.parse(event.raw_data);
    const reported = () => [native ?? []].flat().flatMap((purchase) => this.record(purchase, event, installToken));
    const invoice = this.openInvoicesOf(installToken).find(({ id }) => id === meta.own_invoice_id);

    switch (event.type) {
      case Event.CONST_240_CALLBACK_ON_PURCHASE_UPDATED:
        this.match(reported()[0], this.announced.get(installToken));
        break;
      case Event.CONST_203_RESPONSE_REQUEST_PURCHASE:
        if (invoice) this.announced.set(installToken, invoice);
        this.match(reported()[0] ?? this.transactionsOf(installToken, 'unmatched').at(-1), invoice);
        break;
      case Event.CONST_201_RESPONSE_GET_AVAILABLE_PURCHASES:
        // The app lists its purchases at the start and before a new one, so no 203 is on its way for these.
        this.announced.delete(installToken);
        for (const transaction of reported()) this.recover(transaction);
        break;
      case Event.CONST_401_FINISH_TRANSACTION_REQUEST_SENT:
        this.finish(meta.serverdata?.iap_transactionId, installToken);
        break;
    }
    return this.transactionsOf(installToken, 'open').map(paymentToFinishOf);
  }

  private record(purchase: NativePurchase, { stamp }: DataReq__SB_IAP_RawNativeFeed, installToken: string) {
    const { productId, purchaseToken, transactionDate: paidAt = stamp, purchaseState } = purchase;
    const id = purchase.transactionId ?? purchaseToken;
    if (!id || !productId || purchaseState === 'pending') return [];
    const known = this.transactions.find((transaction) => transaction.id === id);
    if (known) return known;
    const details = { id, installToken, productId, purchaseToken: purchaseToken ?? '', paidAt: Math.floor(paidAt) };
    const transaction: StoreTransaction = { ...details, state: 'unmatched' };
    this.transactions.push(transaction);
    return transaction;
  }

  private match(transaction: StoreTransaction | undefined, invoice: Invoice | undefined) {
    if (transaction?.state !== 'unmatched' || invoice?.state !== 'open') return;
    transaction.state = 'open';
    transaction.credit = { invoice, entryId: this.world.shop.credit(invoice).id };
  }

  /** Without its 203, a purchase pays the last invoice before it. Without any invoice it is only finished. */
  private recover(transaction: StoreTransaction) {
    if (transaction.state !== 'unmatched') return;
    const open = this.openInvoicesOf(transaction.installToken);
    const ofProduct = open.filter(({ offer }) => codeOf(offer) === transaction.productId);
    const invoices = ofProduct.length ? ofProduct : open;
    // The fallback serves a test that has advanced the server's clock beyond the phone's.
    this.match(transaction, invoices.findLast(({ createdAt }) => createdAt <= transaction.paidAt) ?? invoices.at(-1));
    transaction.state = 'open';
  }

  private finish(id: string | undefined, installToken: string) {
    const transaction = this.transactionsOf(installToken, 'open').find((open) => open.id === id);
    if (!transaction) return;
    transaction.state = 'finished';
    if (transaction.credit) changeAccount(transaction.credit.invoice.account);
  }

  private transactionsOf(installToken: string, state: StoreTransaction['state']) {
    return this.transactions.filter((other) => other.installToken === installToken && other.state === state);
  }

  private openInvoicesOf(installToken: string) {
    return this.world.shop.invoices.filter(
      (invoice) => invoice.state === 'open' && invoice.installToken === installToken && isStoreVendor(invoice.vendor),
    );
  }
}

function paymentToFinishOf({ id, productId, purchaseToken, paidAt, credit }: StoreTransaction): WirePaymentToFinish {
  const bundle = credit?.invoice.offer.bundle;
  return {
    own_transaction_id: credit?.entryId ?? 0,
    own_invoice_id: credit?.invoice.id ?? 0,
    iap_productId: productId,
    iap_transactionDate: paidAt,
    iap_transactionId: id,
    iap_android_purchaseToken: purchaseToken,
    level_1_skin: bundle?.level_1_skin ?? BundleOfferSkin.CONST_DEFAULT_SKIN,
    amount_social_coins: bundle?.amount_social_coins ?? 0,
    price_in_cents: bundle?.price_in_cents ?? 0,
  };
}
