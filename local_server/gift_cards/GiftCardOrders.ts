import { UnfinishedOrderStateCategory as Category } from '@/common/codes/AppEnumerations';
import { TransactionType } from '@/common/codes/ServerEnumerations';
import type { DataReq__SB_Order_v2_Slide_Gift_Card } from '@/model/protocol/requestData';
import type { WireGiftCardBrand, WireUnfinishedOrder } from '@test/fixtures/wallet';

import { type Brand, brandOf, withOrigin } from './brands';
import { cardRow } from './cardRow';
import { type Account, isVerified } from '../accounts/Account';
import { SECOND } from '../Clock';
import { Refusal, RefusalCode } from '../Refusal';
import type { World } from '../World';

/** The detailed code of each way to fail. The app only displays it. */
const stateCodes = {
  [Category.CODE_30311_GENERAL_ERROR]: 5011,
  [Category.CODE_30316_REQUIRED_VERIFIED_PHONE_NUMBER_ERROR]: 5016,
  [Category.CODE_30317_PAYMENT_ERROR]: 5017,
};

export interface Ending {
  /** In milliseconds. With 0, the order's own reply carries the outcome. */
  readonly after: number;
  readonly failure?: keyof typeof stateCodes;
}

const USUAL: Ending = { after: 3 * SECOND };

export const endings = {
  'with a card, at once': { after: 0 },
  'with a card, after 30 s': { after: 30 * SECOND },
  'with a general error (30311)': { ...USUAL, failure: Category.CODE_30311_GENERAL_ERROR },
  'with an unverified phone (30316)': { ...USUAL, failure: Category.CODE_30316_REQUIRED_VERIFIED_PHONE_NUMBER_ERROR },
  'with a payment error (30317)': { ...USUAL, failure: Category.CODE_30317_PAYMENT_ERROR },
} satisfies Record<string, Ending>;

export interface Order {
  /** The id of the ledger entry that took the XP. */
  readonly id: number;
  readonly at: number;
  readonly account: Account;
  readonly brand: Brand;
  readonly cents: number;
  readonly ending: Ending;
  state: 'open' | 'issued' | 'failed';
  /** The order's latest ledger entry. Once the order is issued, this is the card's transaction. */
  update: { readonly id: number; readonly at: number };
}

const isOffered = (cents: number, brand: WireGiftCardBrand) =>
  brand.cvc_increment === 1
    ? Number.isInteger(cents) && cents >= brand.cvc_min_value && cents <= brand.cvc_max_value
    : brand.cvc_denominations.includes(cents);

export function orderToWire(order: Order, origin: string): WireUnfinishedOrder {
  const failure = order.state === 'failed' ? order.ending.failure : undefined;
  return {
    id: order.id,
    created_stamp_sec_utc: Math.floor(order.at / SECOND),
    updated_stamp_sec_utc: Math.floor(order.update.at / SECOND),
    amount_denomination: order.cents,
    state_category: failure ?? Category.CODE_30301_IN_PROGRESS,
    state_code: failure ? stateCodes[failure] : 0,
    brand: withOrigin(order.brand.wire, origin),
  };
}

/** Sells gift cards for XP, one point per cent. The XP is taken with the order and returned if it fails. */
export class GiftCardOrders {
  /** Booked since the server started, oldest first. */
  readonly booked: Order[] = [];
  /** Applies to the next order that is booked, whoever places it. */
  nextEnding = USUAL;
  private readonly open = new Map<Account, Order>();

  constructor(private readonly world: World) {
    world.clock.onTick(() => {
      for (const order of this.open.values()) this.endIfDue(order);
    });
  }

  /** Returns the order as it was when booked, or throws a `Refusal`. */
  place(account: Account, request: DataReq__SB_Order_v2_Slide_Gift_Card): WireUnfinishedOrder {
    const brand = brandOf(request.slide_brand_uuid);
    const cents = request.amount_xp;
    if (!isVerified(account)) throw new Refusal(RefusalCode.notVerified, 'Please verify your account first.');
    if (!brand) throw new Refusal(RefusalCode.notFound, 'This gift card is no longer offered.');
    if (!isOffered(cents, brand.wire))
      throw new Refusal(RefusalCode.outsideLimits, 'This gift card is not offered for that amount.');
    if (this.open.has(account)) throw new Refusal(RefusalCode.tooSoon, 'Another order is still in progress.');

    const row = { type: TransactionType.CONST_4061_CREATE_SLIDE_GIFT_CARD_ORDER, amount_in_cents: cents };
    const update = this.world.ledger.post(account, { xp: -cents }, row);
    const { id, at } = update;
    const order: Order = { id, at, account, brand, cents, ending: this.nextEnding, state: 'open', update };
    this.nextEnding = USUAL;
    this.booked.push(order);
    this.open.set(account, order);
    const wire = orderToWire(order, this.world.origin);
    this.endIfDue(order);
    return wire;
  }

  /** Oldest first. */
  ordersOf(account: Account): Order[] {
    return this.booked.filter((order) => order.account === account);
  }

  openCountOf(account: Account): number {
    return this.open.has(account) ? 1 : 0;
  }

  private endIfDue(order: Order) {
    const { ledger, clock } = this.world;
    const { account, brand, cents, ending } = order;
    if (clock.now < order.at + ending.after) return;
    this.open.delete(account);
    order.state = ending.failure ? 'failed' : 'issued';
    order.update = ending.failure
      ? ledger.post(account, { xp: cents })
      : ledger.post(account, {}, cardRow(brand, cents, order.id));
  }
}
