import { IdentityVerificationStatus } from '@/common/codes/AppEnumerations';
import type { WireTransaction } from '@test/fixtures/wallet';

export interface Account {
  readonly id: number;
  /** Grows with every change: the app ignores a profile that is not newer than its own. See `changeAccount`. */
  version: number;
  username: string;
  /** "+1" and ten digits, or empty. */
  phone: string;
  email: string;
  password: string;
  /** The provider's name and its token, for an account of Google or Apple. */
  socialLogin: string;
  firstName: string;
  lastName: string;
  /** The three gates on the way in. */
  isCompleted: boolean;
  isPhoneVerified: boolean;
  hasAcceptedTerms: boolean;
  /** The password is not enough: the account is entered by a texted code. */
  needsSecondFactor: boolean;
  /** A number that waits for its code. */
  claimedPhone: string;
  identity: IdentityVerificationStatus;
  coins: number;
  /** In cents. Winnings are redeemable. */
  playableCash: number;
  redeemableCash: number;
  xp: number;
  /** Oldest first. */
  transactions: readonly WireTransaction[];
}

/** A stranger, with the gift that every new player gets. */
export const newAccount = (id: number, known: Partial<Account>): Account => ({
  id,
  version: 1,
  username: '',
  phone: '',
  email: '',
  password: '',
  socialLogin: '',
  firstName: '',
  lastName: '',
  isCompleted: false,
  isPhoneVerified: false,
  hasAcceptedTerms: false,
  needsSecondFactor: false,
  claimedPhone: '',
  identity: IdentityVerificationStatus.CONST_7000_LEVEL_0,
  coins: 10_000,
  playableCash: 100,
  redeemableCash: 0,
  xp: 0,
  transactions: [],
  ...known,
});

export const bonusCodeOf = ({ id }: Account) => `QUARN${id}`;

/** The one way to change an account, so that the app hears of it. */
export function changeAccount(account: Account, change: Partial<Account> = {}) {
  Object.assign(account, change, { version: account.version + 1 });
}
