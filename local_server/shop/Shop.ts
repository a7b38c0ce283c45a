import { randomUUID } from 'node:crypto';

import { UserAccountDetailsStatus } from '@/common/codes/AppEnumerations';
import {
  BundleObtainMethod as Method,
  PaymentVendor as Vendor,
  TransactionType as Type,
} from '@/common/codes/ServerEnumerations';

import { codeOf, freeBundle, type Offer, offers } from './bundles';
import { isBankAccount } from './paymentTokens';
import { type Account, changeAccount } from '../accounts/Account';
import { DAY } from '../Clock';
import type { Change, Entry } from '../ledger/Entry';
import { Refusal, RefusalCode } from '../Refusal';
import type { World } from '../World';

interface Order {
  readonly bundle_code: string;
  readonly price_in_cents: number;
}

export interface ObtainOrder extends Order {
  readonly obtain_method: Method;
  readonly serialized_goods: string;
}

export interface PaymentOrder extends Order {
  readonly vendor_code: Vendor;
  /** The saved bank account to pay from; empty for a new one and for the other vendors. */
  readonly payment_token: string;
}

/** A purchase that waits for a vendor to take the payment. */
export interface Invoice {
  readonly id: number;
  /** Identifies the invoice in the URL of a payment page, which has no token. */
  readonly key: string;
  readonly createdAt: number;
  readonly account: Account;
  readonly installToken: string;
  readonly offer: Offer;
  readonly vendor: Vendor;
  readonly paymentToken: string;
  state: 'open' | 'paid' | 'failed';
}

const transactionTypes: Record<Vendor, Type> = {
  [Vendor.CODE_61_GOOGLE_IN_APP]: Type.CONST_4005_PURCHASE_VIA_GOOGLE_IAP,
  [Vendor.CODE_62_APPLE_IN_APP]: Type.CONST_4006_PURCHASE_VIA_APPLE_IAP,
  [Vendor.CODE_71_MAZOOMA_WEB]: Type.CONST_4026_PURCHASE_VIA_MAZOOMA_WEB,
  [Vendor.CODE_81_PAYSAFE]: Type.CONST_4027_PURCHASE_VIA_PAYSAFE,
};

/** The balance that pays, at one unit for each cent of the price, and the transaction's type. */
const exchanges = {
  [Method.CONST_77092_OBTAIN_BUNDLE_VIA_XP]: ['xp', Type.CONST_4074_V4_PURCHASE_BUNDLE_VIA_XP],
  [Method.CONST_77093_OBTAIN_BUNDLE_VIA_REDEEMABLE_QC]: [
    'redeemableCash',
    Type.CONST_4081_PURCHASE_BUNDLE_VIA_REDEEMABLE_QC,
  ],
} as const;

export const freeGoods: Change = { coins: freeBundle.amount_social_coins, pendingCash: freeBundle.amount_quarn_cash };

const goodsOf = ({ bundle, bonus }: Offer): Change => ({
  coins: bundle.amount_social_coins,
  pendingCash: bonus?.amount_quarn_cash ?? 0,
  multiplierInPercents: bonus?.multiplier_in_percents,
});

export const isStoreVendor = (vendor: Vendor) =>
  vendor === Vendor.CODE_61_GOOGLE_IN_APP || vendor === Vendor.CODE_62_APPLE_IN_APP;

const notOnOffer = () => new Refusal(RefusalCode.notOnOffer, 'This bundle is no longer on offer.');

function offerOf({ bundle_code, price_in_cents }: Order, { detailsStatus }: Account): Offer {
  const offer = offers.find((known) => codeOf(known) === bundle_code);
  if (offer?.bundle.price_in_cents !== price_in_cents) throw notOnOffer();
  if (offer.bonus && detailsStatus !== UserAccountDetailsStatus.CONST_30121_ACCOUNT_DETAILS_COMPLETED_READ_ONLY)
    throw new Refusal(RefusalCode.notVerified, 'Please verify your account first.');
  return offer;
}

/** Sells the bundles: at once for a balance, or by an invoice that a vendor's payment settles. */
export class Shop {
  /** Oldest first. */
  readonly invoices: Invoice[] = [];

  constructor(private readonly world: World) {}

  /** The request has no id, so a repeated one buys again. */
  obtain(account: Account, order: ObtainOrder) {
    if (order.obtain_method === Method.CONST_77091_CLAIM_FREE_BUNDLE) {
      this.claim(account, order);
      return;
    }
    const offer = offerOf(order, account);
    if (order.serialized_goods !== (offer.bonus ?? offer.bundle).serialized_goods) throw notOnOffer();
    const [balance, type] = exchanges[order.obtain_method];
    const price = order.price_in_cents;
    this.world.ledger.post(account, { ...goodsOf(offer), [balance]: -price }, { type, amount_in_cents: price });
  }

  initiate(account: Account, order: PaymentOrder, installToken: string): Invoice {
    const { vendor_code: vendor, payment_token: paymentToken } = order;
    const offer = offerOf(order, account);
    // The phones' stores sell only coins, and the web vendors only bundles with a bonus.
    if (isStoreVendor(vendor) === !!offer.bonus) throw notOnOffer();
    const isSaved = account.paymentTokens.filter(isBankAccount).some((saved) => saved.payment_token === paymentToken);
    if (paymentToken && !isSaved) throw new Refusal(RefusalCode.notFound, 'This bank account was not found.');

    const head = { id: this.world.newId(), key: randomUUID(), createdAt: this.world.clock.now };
    const invoice: Invoice = { ...head, account, installToken, offer, vendor, paymentToken, state: 'open' };
    this.invoices.push(invoice);
    return invoice;
  }

  /** Credits an invoice that its vendor has been paid for. */
  credit(invoice: Invoice): Entry {
    const { account, offer, vendor } = invoice;
    invoice.state = 'paid';
    const row = { type: transactionTypes[vendor], amount_in_cents: offer.bundle.price_in_cents };
    return this.world.ledger.post(account, goodsOf(offer), row);
  }

  private claim(account: Account, { bundle_code, serialized_goods }: ObtainOrder) {
    const { clock, ledger } = this.world;
    if (bundle_code !== freeBundle.bundle_code || serialized_goods !== freeBundle.serialized_goods) throw notOnOffer();
    if (clock.now < account.nextFreeClaim)
      throw new Refusal(RefusalCode.tooSoon, 'You have already claimed your daily coins.');
    changeAccount(account, { nextFreeClaim: clock.now + DAY });
    ledger.post(account, freeGoods);
  }
}
