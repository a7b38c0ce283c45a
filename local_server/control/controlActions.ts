/*
 * Defines the forms of the control page as data: an action has a label, its drop-downs and a run
 * that changes the world or one account. A drop-down maps the text shown to the value that run
 * receives, so the keys of these tables are both what the operator reads and what a posted form
 * sends back. The page turns the texts into values before calling run, while a test can pass the
 * values directly.
 */
import {
  GiftCardsStatus,
  IdentityVerificationStatus as Identity,
  PlacePickPlayThroughMode as PlayThrough,
  ServerUIMode,
  UserAccountDetailsStatus as Details,
} from '@/common/codes/AppEnumerations';
import { TransactionType } from '@/common/codes/ServerEnumerations';

import { action, anyAccount } from './Action';
import { changeAccount } from '../accounts/Account';
import { SECOND } from '../Clock';
import { type Ending, endings } from '../gift_cards/GiftCardOrders';

/**
 * The accounts table also reads this backwards, from an account's status to its text, so two texts
 * should not share one value.
 */
export const identityStatuses = {
  'not verified': Identity.CONST_7000_LEVEL_0,
  'ID verified': Identity.CONST_7001_LEVEL_1,
  'VIP verified': Identity.CONST_7002_LEVEL_2,
  banned: Identity.CONST_7011_BANNED,
  rejected: Identity.CONST_7012_REJECTED_BY_PERSONA,
  'under review': Identity.CONST_7013_UNDER_REVIEW,
};

export const detailsStatuses = {
  complete: Details.CONST_30121_ACCOUNT_DETAILS_COMPLETED_READ_ONLY,
  'wanted in the app’s form': Details.CONST_30122_ACCOUNT_DETAILS_NOT_COMPLETED_USE_IN_APP_UI,
  'wanted on the vendor’s page': Details.CONST_30123_ACCOUNT_DETAILS_NOT_COMPLETED_USE_PERSONA_VERIFICATION_MODE_3,
  unset: Details.CONST_UNSET_ACCOUNT_DETAILS_COMPLETED_READ_ONLY,
};

const uiModes = {
  'light (100)': ServerUIMode.CODE_100_LIGHT_UI_MODE,
  'light on iOS (250)': ServerUIMode.CODE_250_IOS_LIGHT_UI_MODE,
  'full (300)': ServerUIMode.CODE_300_FULL_UI_MODE,
};

const playThroughModes = {
  'stakes pending and redeemable cash': PlayThrough.CONST_4501_CAN_PLACE_PICK_PLAYABLE_AND_REDEEMABLE,
  'stakes only pending cash': PlayThrough.CONST_4502_CAN_PLACE_PICK_ONLY_PLAYABLE,
  'stakes only pending cash, with a notice': PlayThrough.CONST_4503_CAN_PLACE_PICK_ONLY_PLAYABLE_SHOW_RESTRICTION,
};

/**
 * The unauthenticated status, which configOf.ts gives by default, is not on offer here.
 */
const giftCardsStatuses = {
  hidden: GiftCardsStatus.CONST_1_HIDDEN,
  available: GiftCardsStatus.CONST_2_AVAILABLE,
  unverified: GiftCardsStatus.CONST_3_UNVERIFIED,
  unavailable: GiftCardsStatus.CONST_4_UNAVAILABLE,
};

const cashCredits = {
  'mail-in entry': TransactionType.CONST_4115_ADMIN_OPERATION_BALANCE_CORRECTION_MAIL_IN_ENTRY,
  pending: TransactionType.CONST_4116_ADMIN_OPERATION_BALANCE_CORRECTION_PENDING_QC_CREDIT,
  cleared: TransactionType.CONST_4117_ADMIN_OPERATION_BALANCE_CORRECTION_CLEARED_QC_CREDIT,
};

/**
 * The const assertion keeps the literal types, so decide receives one of these five words and not
 * just any string.
 */
const decisions = { approve: 'approve', pay: 'pay', decline: 'decline', fail: 'fail', bounce: 'bounce' } as const;

/** A fault for any request would be used up by the next poll. */
const requests = {
  'an XP purchase or a claim': /Obtain_Bundle/,
  'the start of a payment': /Initiate_Bundle_Purchase/,
  'a redemption or its cancel': /withdraw_request_data|cancel_withdraw_data/,
  'a gift-card order': /purchase_v2_order_data/,
  'a store event': /raw_iap_native_feed/,
  'a pick or a quote': /Place_Pick|place_pick_request_data/,
};

/** What an operator can do. Each row is a form on the control page; a test calls its `run`. */
export const controlActions = {
  setIdentityStatus: action({
    label: 'Set the identity status',
    fields: { account: anyAccount, status: () => identityStatuses },
    run: ({ identityChecks }, { account, status }) => identityChecks.setIdentity(account, status),
  }),

  setDetailsStatus: action({
    label: 'Set the personal-details status',
    fields: { account: anyAccount, status: () => detailsStatuses },
    run: ({ identityChecks }, { account, status }) => identityChecks.setDetailsStatus(account, status),
  }),

  setUiMode: action({
    label: 'Set the UI mode',
    fields: { account: anyAccount, mode: () => uiModes },
    // The spread carries the account's other permissions into the new object, such as a gift-card
    // status set earlier.
    run: (_, { account, mode }) => changeAccount(account, { permissions: { ...account.permissions, ui_mode: mode } }),
  }),

  setPlayThroughMode: action({
    label: 'Set the play-through mode',
    fields: { account: anyAccount, mode: () => playThroughModes },
    run: (_, { account, mode }) => changeAccount(account, { playThroughMode: mode }),
  }),

  setGiftCardsStatus: action({
    label: 'Set the gift-card status',
    fields: { account: anyAccount, status: () => giftCardsStatuses },
    run: (_, { account, status }) =>
      changeAccount(account, { permissions: { ...account.permissions, gift_cards_status: status } }),
  }),

  setAvatarVendor: action({
    label: 'Set the avatar vendor’s state',
    fields: { isUp: () => ({ down: false, up: true }) },
    // This state belongs to the whole world, so the form asks for no account. The void discards
    // the value of the assignment.
    run: (world, { isUp }) => void (world.isAvatarVendorUp = isUp),
  }),

  grant: action({
    label: 'Grant',
    fields: {
      account: anyAccount,
      amount: () => ({ '1,000': 1000, '10,000': 10_000, '100,000': 100_000 }),
      // These words are property names of a ledger change, because run uses the chosen one as a
      // key.
      currency: () => ({ coins: 'coins', XP: 'xp' }) as const,
    },
    run({ ledger }, { account, amount, currency }) {
      // For 1,000 XP the ledger gets a change of xp 1000 with this row; for coins it gets the
      // change alone. The type is not among those that xpEarnedOn adds up, so a grant does not
      // count as XP from challenges.
      const row = { type: TransactionType.CONST_4112_ADMIN_OPERATION_REWARDS_CASH_BONUS, amount_in_cents: amount };
      // The app has no transaction type for granted coins.
      ledger.post(account, { [currency]: amount }, currency === 'xp' ? row : undefined);
    },
  }),

  creditCash: action({
    label: 'Credit cash',
    fields: {
      account: anyAccount,
      cents: () => ({ $10: 1000, $100: 10_000, '$1,000': 100_000 }),
      kind: () => cashCredits,
    },
    run({ ledger }, { account, cents, kind }) {
      // Cleared credit goes to redeemable cash and the other two kinds to pending cash: $100 as a
      // mail-in entry posts 10,000 cents to pendingCash.
      const balance = kind === cashCredits.cleared ? 'redeemableCash' : 'pendingCash';
      ledger.post(account, { [balance]: cents }, { type: kind, amount_in_cents: cents });
    },
  }),

  endNextOrder: action({
    label: 'End the next gift-card order',
    fields: { ending: (): Record<string, Ending> => endings },
    // The ending is held on the shared giftCards object, not on an account, and choosing again
    // overwrites it.
    run: ({ giftCards }, { ending }) => void (giftCards.nextEnding = ending),
  }),

  endFreeBundleWait: action({
    label: 'End the wait for the free bundle',
    fields: { account: anyAccount },
    run: (_, { account }) => changeAccount(account, { nextFreeClaim: 0 }),
  }),

  decideRedemption: action({
    label: 'Decide the pending redemption',
    fields: { account: anyAccount, decision: () => decisions },
    run: ({ redemptions }, { account, decision }) => redemptions.decide(account, decision),
  }),

  endRedemptionWait: action({
    label: 'End the waiting days after a redemption',
    fields: { account: anyAccount },
    run: (_, { account }) => changeAccount(account, { nextRedemption: 0 }),
  }),

  askForRating: action({
    label: 'Ask for a rating',
    fields: { account: anyAccount },
    // The clock runs in milliseconds, but this stamp is in whole seconds, rounded down: 90,500
    // becomes 90.
    run: ({ clock }, { account }) => changeAccount(account, { ratingAskedAt: Math.trunc(clock.now / SECOND) }),
  }),

  loseNextReply: action({
    label: 'Lose the next reply',
    fields: { request: () => requests },
    // The value chosen is a pattern and not a name; it tells the fault which requests it applies
    // to.
    run: ({ faults }, { request }) => faults.add({ kind: 'lostReply', on: request }),
  }),
};
