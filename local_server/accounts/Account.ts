import { mapValues, omit } from 'es-toolkit/object';

import {
  type GiftCardsStatus,
  IdentityVerificationStatus,
  PlacePickPlayThroughMode,
  type ServerUIMode,
  UserAccountDetailsStatus,
} from '@/common/codes/AppEnumerations';
import type { DataReq__SB_RateUsInfo } from '@/model/protocol/requestData';
import { wirePersonalInfo } from '@test/fixtures/profile';
import type { WirePaymentToken } from '@test/fixtures/wallet';

export const sampleDetails = omit(wirePersonalInfo(), ['first_name', 'last_name']);

export interface Account {
  readonly id: number;
  /** Incremented on every change: the app ignores a profile that is not newer than its own. See `changeAccount`. */
  version: number;
  username: string;
  /** "+1" and ten digits, or empty. */
  phone: string;
  email: string;
  isEmailVerified: boolean;
  /** When another verification link may be sent, in milliseconds; 0 until one has been sent. */
  nextEmailClaim: number;
  password: string;
  /** The provider's name and its token, for a Google or Apple account. */
  socialLogin: string;
  /** The account whose referral code was entered at sign-up. */
  referrerId?: number;
  firstName: string;
  lastName: string;
  /** The personal details, apart from the name. */
  details: typeof sampleDetails;
  detailsStatus: UserAccountDetailsStatus;
  /** This flag and the next two are the steps that a user must complete before entering the app. */
  isCompleted: boolean;
  isPhoneVerified: boolean;
  hasAcceptedTerms: boolean;
  /** The password is not enough: signing in also requires an SMS code. */
  needsSecondFactor: boolean;
  /** A phone number that has not been confirmed by its SMS code yet. */
  claimedPhone: string;
  identity: IdentityVerificationStatus;
  /** Since when the profile asks for a rating, in seconds; 0 while it does not. */
  ratingAskedAt: number;
  /** The app's last report on the rating bar. */
  ratingRecord: DataReq__SB_RateUsInfo | null;
  playThroughMode: PlacePickPlayThroughMode;
  /** What an operator has set for this account. It replaces the defaults. */
  permissions: { readonly ui_mode?: ServerUIMode; readonly gift_cards_status?: GiftCardsStatus };
  /** When the free bundle can be claimed again. */
  nextFreeClaim: number;
  /** When the waiting days after a redemption end. */
  nextRedemption: number;
  paymentTokens: readonly WirePaymentToken[];
}

export const newAccount = (id: number, known: Partial<Account>): Account => ({
  id,
  version: 1,
  username: '',
  phone: '',
  email: '',
  isEmailVerified: false,
  nextEmailClaim: 0,
  password: '',
  socialLogin: '',
  firstName: '',
  lastName: '',
  details: mapValues(sampleDetails, () => ''),
  detailsStatus: UserAccountDetailsStatus.CONST_30122_ACCOUNT_DETAILS_NOT_COMPLETED_USE_IN_APP_UI,
  isCompleted: false,
  isPhoneVerified: false,
  hasAcceptedTerms: false,
  needsSecondFactor: false,
  claimedPhone: '',
  identity: IdentityVerificationStatus.CONST_7000_LEVEL_0,
  ratingAskedAt: 0,
  ratingRecord: null,
  playThroughMode: PlacePickPlayThroughMode.CONST_4501_CAN_PLACE_PICK_PLAYABLE_AND_REDEEMABLE,
  permissions: {},
  nextFreeClaim: 0,
  nextRedemption: 0,
  paymentTokens: [],
  ...known,
});

export const isVerified = ({ identity }: Account) =>
  identity === IdentityVerificationStatus.CONST_7001_LEVEL_1 ||
  identity === IdentityVerificationStatus.CONST_7002_LEVEL_2;

export function emailStateOf({ isEmailVerified, nextEmailClaim }: Account) {
  if (isEmailVerified) return 'verified';
  return nextEmailClaim ? 'claimed' : 'unverified';
}

export const bonusCodeOf = ({ id }: Account) => `QUARN${id}`;

/** Always change an account through this function: it increments `version`, so the app accepts the update. */
export function changeAccount(account: Account, change: Partial<Account> = {}) {
  Object.assign(account, change, { version: account.version + 1 });
}
