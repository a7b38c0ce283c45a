/*
 * Builds ledger history as plain data, pairing each change of balances with the row that records
 * it. Small builders turn a type and an amount into one posting, or into the sequence that a gift
 * card or a redemption takes. Order matters within these sequences, because a later posting
 * releases what an earlier one locked.
 */
import { TransactionType as Type } from '@/common/codes/ServerEnumerations';
import { wireReferral } from '@test/fixtures/wallet';

import { brandOf } from '../gift_cards/brands';
import { cardRow } from '../gift_cards/cardRow';
import type { Change, Row } from '../ledger/Entry';

/**
 * The halves are not checked against each other: a row of 999 cents may stand beside a change of
 * 100,000 coins, so an edit to one may need a matching edit to the other.
 */
export type Posting = readonly [change: Change, row: Row];

/**
 * `more` is spread last, so it would also override `type` or the amount. Without a `change` the
 * posting moves no balance.
 */
const posting = (type: Type, amount_in_cents: number, change: Change = {}, more: Partial<Row> = {}): Posting => [
  change,
  { type, amount_in_cents, ...more },
];

/**
 * The order takes the price in `xp`, then the card's row credits the cashback: 1000 with a
 * cashback of 40 changes `xp` by -1000 and then +40. `brandId` must be one that `brandOf` finds.
 */
const giftCard = (brandId: string, cents: number, cashback = 0): Posting[] => [
  posting(Type.CONST_4061_CREATE_SLIDE_GIFT_CARD_ORDER, cents, { xp: -cents }),
  [{ xp: cashback }, cardRow(brandOf(brandId)!, cents, cents, cashback)],
];

/** Recent enough to be among the wallet's ten newest transactions. */
export const recentGiftCard = giftCard('bramble-bean', 500);

/** The purchases and credits that open no pod, oldest first. The app has no label for the first. */
export const credits: readonly Posting[] = [
  posting(Type.CONST_4043_V2_POINTS_BONUS_COMPLETED_CHALLENGE, 0, { xp: 10 }),
  posting(Type.CONST_4005_PURCHASE_VIA_GOOGLE_IAP, 999, { coins: 100_000 }),
  posting(Type.CONST_4006_PURCHASE_VIA_APPLE_IAP, 1999, { coins: 200_000 }),
  posting(Type.CONST_4117_ADMIN_OPERATION_BALANCE_CORRECTION_CLEARED_QC_CREDIT, 0, { redeemableCash: 60_000 }),
  posting(Type.CONST_4112_ADMIN_OPERATION_REWARDS_CASH_BONUS, 9000, { xp: 9000 }),
  posting(Type.CONST_4041_PURCHASE_BONUS_FOR_TOKENS, 1000, { xp: 1000 }),
  posting(Type.CONST_4044_V2_REWARDS_CASH_FOR_LEVEL_POINTS_CHANGE, 500, { xp: 500 }),
  posting(Type.CONST_4113_ADMIN_OPERATION_REWARDS_CASH_CORRECTION, 250, { xp: 250 }),
  posting(Type.CONST_4113_ADMIN_OPERATION_REWARDS_CASH_CORRECTION, -150, { xp: -150 }),
  posting(Type.CONST_4010_OBTAIN_BUNDLE_VIA_REWARDS_CASH, 499, { coins: 50_000, xp: -499 }),
  posting(Type.CONST_4074_V4_PURCHASE_BUNDLE_VIA_XP, 199, { coins: 20_000, xp: -199 }),
  posting(Type.CONST_4081_PURCHASE_BUNDLE_VIA_REDEEMABLE_QC, 499, { coins: 50_000, redeemableCash: -499 }),
  posting(Type.CONST_4021_V3_EXECUTE_XPOINTS_OFFER, 500, { xp: -500, redeemableCash: 500 }),
  posting(Type.CONST_4049_V3_XPOINTS_BONUS_COMPLETED_CHALLENGE, 0, { xp: 10 }),
  posting(Type.CONST_4050_V3_XPOINTS_BONUS_COMPLETED_ALL_DAILY_CHALLENGES, 0, { xp: 490 }),
  posting(
    Type.CONST_4038_REFERRAL_PARENT_BONUS_FOR_REWARDS_CASH_PURCHASE_TOKENS_BUNDLE,
    250,
    { xp: 250 },
    { referral_data: wireReferral({ user_id: 13, username: 'finn_overtime' }) },
  ),
  ...giftCard('solstep', 1000, 40),
];

/** The request, the steps that move no money, and the outcome. */
function redemption(cents: number, outcome: 'paid' | 'returned', request: Type, ...steps: Type[]): Posting[] {
  // Undoes the lock under either outcome. A returned 5000 goes back to `redeemableCash`, for a net
  // change of zero; a paid 5000 leaves both balances.
  const release = { lockedCash: -cents, redeemableCash: outcome === 'returned' ? cents : 0 };
  // Only the last step releases the cash, so at least one step is needed or it stays locked. With
  // steps 9131 and 4131, the first moves nothing and the second unlocks.
  return [
    posting(request, cents, { redeemableCash: -cents, lockedCash: cents }),
    ...steps.map((type, index) => posting(type, cents, index === steps.length - 1 ? release : {})),
  ];
}

/** Every kind of request and outcome, oldest first. The codes are those of `TransactionType`. */
export const redemptions: readonly Posting[] = [
  redemption(5000, 'returned', 4004, 4022),
  redemption(5500, 'returned', 4017, 4132),
  redemption(6000, 'paid', 4018, 9131, 4131),
  redemption(5000, 'returned', 4019, 4022),
  redemption(7500, 'returned', 4020, 4132),
  redemption(5000, 'returned', 4023, 4142),
  redemption(6500, 'returned', 4024, 4143),
  redemption(5000, 'returned', 4161, 4172),
  redemption(8000, 'returned', 4161, 4173),
  redemption(5000, 'paid', 4023, 4144),
  redemption(7000, 'paid', 4023, 9141, 4141),
  redemption(9000, 'paid', 4161, 9171, 4171),
].flat();

/** Leaves $300, and a paid total that is $51 below the threshold of the VIP check. */
export const nearVipPostings = (threshold: number): readonly Posting[] => [
  posting(Type.CONST_4117_ADMIN_OPERATION_BALANCE_CORRECTION_CLEARED_QC_CREDIT, 0, {
    redeemableCash: threshold - 5100 + 30_000,
  }),
  ...redemption(threshold - 5100, 'paid', 4024, 9141, 4141),
];

/**
 * The coins follow from the price: 499 cents give 100 * 500 = 50,000. The multiplier is only
 * recorded in the change; `pendingCash` is passed as the final amount and is not multiplied here.
 */
const purchase = (type: Type, cents: number, pendingCash: number, multiplierInPercents = 100) =>
  posting(type, cents, { coins: 100 * (cents + 1), pendingCash, multiplierInPercents });

/** The grants of pending cash. Each opens a pod. */
export const grants = {
  welcome: posting(Type.CONST_4093_V4_REFERRAL_BONUS_CODE_ON_CREATE, 0, { coins: 10_000, pendingCash: 200 }),
  mailIn: posting(Type.CONST_4115_ADMIN_OPERATION_BALANCE_CORRECTION_MAIL_IN_ENTRY, 0, { pendingCash: 500 }),
  credit: posting(Type.CONST_4116_ADMIN_OPERATION_BALANCE_CORRECTION_PENDING_QC_CREDIT, 0, { pendingCash: 1000 }),
  byBank: purchase(Type.CONST_4026_PURCHASE_VIA_MAZOOMA_WEB, 499, 500),
  byCard: purchase(Type.CONST_4027_PURCHASE_VIA_PAYSAFE, 999, 1000),
  threefold: purchase(Type.CONST_4027_PURCHASE_VIA_PAYSAFE, 1999, 2500, 300),
};
