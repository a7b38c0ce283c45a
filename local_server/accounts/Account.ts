import { IdentityVerificationStatus } from '@/common/codes/AppEnumerations';
import type { WireTransaction } from '@test/fixtures/wallet';

export interface Account {
  readonly id: number;
  /** Incremented on every change: the app ignores a profile that is not newer than its own. See `changeAccount`. */
  version: number;
  username: string;
  /** "+1" and ten digits, or empty. */
  phone: string;
  email: string;
  password: string;
  /** The provider's name and its token, for a Google or Apple account. */
  socialLogin: string;
  firstName: string;
  lastName: string;
  /** This flag and the next two are the steps that a user must complete before entering the app. */
  isCompleted: boolean;
  isPhoneVerified: boolean;
  hasAcceptedTerms: boolean;
  /** The password is not enough: signing in also requires an SMS code. */
  needsSecondFactor: boolean;
  /** A phone number that has not been confirmed by its SMS code yet. */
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

/** A new account, with the welcome gift that every new player gets. */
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

/** Always change an account through this function: it increments `version`, so the app accepts the update. */
export function changeAccount(account: Account, change: Partial<Account> = {}) {
  Object.assign(account, change, { version: account.version + 1 });
}
