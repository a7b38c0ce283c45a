/*
 * Defines the users that exist at start-up, each under a fixed phone number and in a different
 * state of sign-up or verification. `member` and `verified` are partial accounts that entries
 * spread and then adjust. The `Accounts` constructor walks the list once, creates an account for
 * each entry that has one, and posts its starting balances.
 */
import { IdentityVerificationStatus, UserAccountDetailsStatus } from '@/common/codes/AppEnumerations';

import { type Account, sampleDetails } from './Account';
import type { Change } from '../ledger/Entry';
import { tokensOfEveryKind } from '../shop/paymentTokens';

/** The phone numbers to sign in with. Any other number is treated as a new user too. */
export const phones = {
  stranger: '212 555 0100',
  player: '212 555 0123',
  verified: '212 555 0124',
  veteran: '212 555 0125',
  nearVip: '212 555 0126',
  needsProfile: '212 555 0103',
  needsPhone: '212 555 0105',
  needsTerms: '212 555 0106',
  needsDetailsForm: '212 555 0107',
  needsVendorPage: '212 555 0108',
} as const;

export const PASSWORD = 'Example-123';

/** Users above the configuration's threshold must give their personal details before their first pick. */
const LATE_ID = 1_000_001;

interface Person {
  readonly phone: string;
  readonly description: string;
  /**
   * Without it no account is created, so the number stays unknown until somebody signs in with it.
   * Fields left out get the blanks of `newAccount`, and an `id` given here replaces the one
   * counted from the list.
   */
  readonly account?: Partial<Account>;
  /** Replaces the welcome gift. */
  readonly balances?: Change;
}

/**
 * A user who has passed all entry steps. Spread it first and put the differing fields after it, as
 * `needsTerms` does with `hasAcceptedTerms: false`; in the other order these values would win.
 */
const member = (username: string): Partial<Account> => ({
  username,
  email: `${username}@example.com`,
  isEmailVerified: true,
  password: PASSWORD,
  isCompleted: true,
  isPhoneVerified: true,
  hasAcceptedTerms: true,
});

/**
 * Holds no name, so entries that use it give their own. The spread is shallow: these accounts
 * share one `details` object, which must be replaced and not edited in place.
 */
const verified: Partial<Account> = {
  details: sampleDetails,
  detailsStatus: UserAccountDetailsStatus.CONST_30121_ACCOUNT_DETAILS_COMPLETED_READ_ONLY,
  identity: IdentityVerificationStatus.CONST_7001_LEVEL_1,
};

/**
 * The order matters, because an account's id is 501 plus the number of accounts before it. The
 * stranger has none, so the player gets 501 and the verified player 502. The two late ids still
 * take up a place, so the veteran gets 508. Empty `balances` differ from absent ones: `{}`
 * suppresses the welcome gift and posts nothing more, while leaving the field out grants the gift.
 */
export const people: readonly Person[] = [
  { phone: phones.stranger, description: 'a stranger' },
  {
    phone: phones.player,
    description: 'a player with coins',
    account: member('jordan_picks'),
    balances: { coins: 104_350, xp: 1240 },
  },
  {
    phone: phones.verified,
    description: 'a verified player with cash',
    account: {
      ...member('casey_cash'),
      firstName: 'Casey',
      lastName: 'Morgan',
      ...verified,
    },
    balances: { coins: 250_000, pendingCash: 12_500, redeemableCash: 8640, xp: 6800 },
  },
  {
    phone: phones.needsProfile,
    description: 'must choose a username',
    account: { isPhoneVerified: true, hasAcceptedTerms: true },
  },
  {
    phone: phones.needsPhone,
    description: 'must verify a phone number',
    account: { ...member('pat_nophone'), isPhoneVerified: false },
  },
  {
    phone: phones.needsTerms,
    description: 'must accept the terms',
    account: { ...member('terry_terms'), hasAcceptedTerms: false, needsSecondFactor: true },
  },
  {
    phone: phones.needsDetailsForm,
    description: 'must fill in the personal-details form; e-mail unverified',
    account: { ...member('dana_details'), id: LATE_ID, isEmailVerified: false },
  },
  {
    phone: phones.needsVendorPage,
    description: 'must give personal details to the identity vendor; no e-mail',
    account: {
      ...member('val_vendor'),
      id: LATE_ID + 1,
      email: '',
      isEmailVerified: false,
      detailsStatus: UserAccountDetailsStatus.CONST_30123_ACCOUNT_DETAILS_NOT_COMPLETED_USE_PERSONA_VERIFICATION_MODE_3,
    },
  },
  {
    phone: phones.veteran,
    description: 'a verified player with a past: picks, transactions and pods',
    account: {
      ...member('robin_regular'),
      firstName: 'Robin',
      lastName: 'Ellis',
      paymentTokens: tokensOfEveryKind,
      ...verified,
    },
    // Its balances come from `replayPast`.
    balances: {},
  },
  {
    phone: phones.nearVip,
    description: 'a verified player who needs the VIP check to redeem $51 or more',
    account: { ...member('morgan_prizes'), firstName: 'Morgan', lastName: 'Reed', ...verified },
    // Its cash comes from `replayNearVip`.
    balances: {},
  },
];
