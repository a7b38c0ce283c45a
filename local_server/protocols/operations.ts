/*
 * Holds the handlers of the sports book operations, keyed by numeric code, in three tables:
 * public, check and private. A handler gets the operation as sent and a call object, writes what
 * the app should receive into the shared data object and signals failure by throwing a Refusal.
 * Some functions are listed under two codes. Changing the phone number takes two operations, 33
 * and then 34, linked by the claimedPhone of the account.
 */
import type {
  DataReq__SB_cancel_withdrawal_data,
  DataReq__SB_ClientControlledPeriod,
  DataReq__SB_IAP_RawNativeFeed,
  DataReq__SB_Order_v2_Slide_Gift_Card,
  DataReq__SB_PlacePickRequest,
  DataReq__SB_RateUsInfo,
  DataReq__SB_WithdrawRequest,
  DataReq__SB_ServerControlledPeriod,
} from '@/model/protocol/requestData';
import type { WireSportsBookDataSets } from '@/model/protocol/SportsBookResponse';
import type { SportsBookRequest, SportsBookRequestFactory } from '@/server/api/SportsBookRequestFactory';

import { verificationOperations } from './verificationOperations';
import { type Account, changeAccount } from '../accounts/Account';
import type { Registration } from '../accounts/Accounts';
import { normalPhone } from '../accounts/PhoneCodes';
import { keepRatingRecord } from '../accounts/ratings';
import { feedOfProposals } from '../feed/feedSync';
import { brands, withOrigin } from '../gift_cards/brands';
import { pointsReport } from '../ledger/transactions';
import { proposalKeysOf } from '../picks/Book';
import { registrationPageOf } from '../redemption/registrationPages';
import { Refusal, RefusalCode } from '../Refusal';
import type { World } from '../World';

type Factory = typeof SportsBookRequestFactory;
/**
 * Gathers the operation types from the return types of the factory's functions, so a new function
 * there widens the codes below.
 */
type SentOperation = Extract<ReturnType<Factory[keyof Factory]>, SportsBookRequest>['operation'];
/**
 * An operation type with a profile_meta object counts as signed, the others as public. The
 * satisfies clauses below rely on this split: a code without a handler in its table fails to
 * compile.
 */
type SignedCode = Extract<SentOperation, { profile_meta: object }>['code'];
type PublicCode = Exclude<SentOperation['code'], SignedCode>;

export interface OperationCall {
  readonly world: World;
  /** Identifies the installation of the app, whoever is signed in. */
  readonly installToken: string;
  /** Handlers add the reply's data here. It is sent even if the handler then throws a `Refusal`. */
  readonly data: WireSportsBookDataSets;
}

export interface SignedCall extends OperationCall {
  readonly account: Account;
}

/**
 * The record is optional, so undefined may be passed on.
 */
const receiveRatingRecord = ({ rateus_data }: { rateus_data?: DataReq__SB_RateUsInfo }, { account }: SignedCall) =>
  keepRatingRecord(account, rateus_data);

/**
 * Serves 52 and 49 alike, as it ties the event to the installation and needs no account.
 */
function receiveStoreEvent(
  { raw_iap_native_feed: event }: { raw_iap_native_feed: DataReq__SB_IAP_RawNativeFeed },
  { world, data, installToken }: OperationCall,
) {
  data.iap_payments_to_finish = { data: world.storePurchases.receive(event, installToken) };
}

/**
 * Listed as 59 for the public and as 9 for signed-in players. The account may be missing, and the
 * report then receives undefined.
 */
function reportChallenges(
  { report_server_period: period }: { report_server_period: DataReq__SB_ServerControlledPeriod },
  { world, data, account }: OperationCall & { readonly account?: Account },
) {
  data.public_challenges_report = world.challenges.report(period, account);
}

/** Keyed by operation code. A handler succeeds unless it throws a `Refusal`. */
export const publicOperations = {
  52: receiveStoreEvent,

  59: reportChallenges,

  61: (operation: { validate_register_data: Registration }, { world }: OperationCall) =>
    world.accounts.checkRegistration(operation.validate_register_data),

  70(_: object, { world, data }: OperationCall) {
    data.slide_card_brands = { brands: brands.map(({ wire }) => withOrigin(wire, world.origin)) };
  },

  // The app names the proposals itself here, while 21 takes them from the cart. Just the data part
  // of the result is used; the core protocol takes the slots part.
  81(
    operation: { sync_feed_for_proposals_request_data: { proposal_fkeys: string[] } },
    { world, data }: OperationCall,
  ) {
    Object.assign(data, feedOfProposals(operation.sync_feed_for_proposals_request_data.proposal_fkeys, world).data);
  },
} satisfies Record<PublicCode, unknown>;

/**
 * Both codes are sent as sports_book_check. They have to work for an account whose profile is not
 * complete, since 48 is what completes it.
 */
export const checkOperations = {
  48({ complete_profile_data: profile }: { complete_profile_data: Registration }, { world, account }: SignedCall) {
    // Throws before changeAccount is reached, so a refused name leaves the profile incomplete and
    // unchanged.
    world.accounts.checkRegistration(profile, account);
    const referrerId = world.accounts.ofBonusCode(profile.bonus_code)?.id;
    changeAccount(account, { username: profile.username, isCompleted: true, referrerId });
  },

  50: receiveRatingRecord,
};

export const privateOperations = {
  ...verificationOperations,

  9: reportChallenges,

  11(operation: { report_client_period: DataReq__SB_ClientControlledPeriod }, { world, account, data }: SignedCall) {
    data.points_transaction_report = pointsReport(operation.report_client_period, account, world);
  },

  21(
    { place_pick_request_data: cart }: { place_pick_request_data: DataReq__SB_PlacePickRequest },
    { world, account, data }: SignedCall,
  ) {
    // Written before the pick is placed, so the app gets the feed data of its cart even if place
    // refuses.
    Object.assign(data, feedOfProposals(proposalKeysOf(cart), world).data);
    // The whole result is the status here, whereas Place_Pick in coreMessages.ts splits the picks
    // off.
    data.place_picks_operation_status = world.book.place(account, cart);
  },

  33(operation: { primary_phone_number_data: { phone_number: string } }, { world, account }: SignedCall) {
    const phone = normalPhone(operation.primary_phone_number_data.phone_number);
    // A number that nobody has falls back to the account itself and passes, as does the player's
    // own number. Only a number found on another account is refused.
    if ((world.accounts.find('phone', phone) ?? account) !== account) {
      throw new Refusal(RefusalCode.phoneTaken, 'This phone number belongs to another account.');
    }
    // Kept apart from phone until 34 confirms it, so an abandoned change leaves the old number in
    // place.
    changeAccount(account, { claimedPhone: phone });
    // Comes after the claim on purpose of order: send refuses while an earlier code for this
    // number is running, and with the claim stored, that code can still confirm it.
    world.codes.send(phone);
  },

  34(operation: { confirm_primary_phone_number_data: { verification_code: string } }, { world, account }: SignedCall) {
    // Throws on a wrong or expired code, so the claimed number becomes the phone only after it is
    // confirmed.
    world.codes.use(account.claimedPhone, operation.confirm_primary_phone_number_data.verification_code);
    changeAccount(account, { phone: account.claimedPhone, claimedPhone: '', isPhoneVerified: true });
  },

  36(operation: { withdraw_request_data: DataReq__SB_WithdrawRequest }, { world, account, data }: SignedCall) {
    const registration = world.redemptions.request(account, operation.withdraw_request_data);
    // The URL is empty when the request yields no registration to fill in.
    data.initiated_withdrawal_response = {
      verification_url: registration ? registrationPageOf(registration, world.origin) : '',
    };
  },

  // The withdrawal is identified by its amount in cents, not by an id.
  39: (operation: { cancel_withdraw_data: DataReq__SB_cancel_withdrawal_data }, { world, account }: SignedCall) =>
    world.redemptions.cancel(account, operation.cancel_withdraw_data.amount_in_cents),

  43: receiveRatingRecord,

  46(
    operation: { purchase_v2_order_data: DataReq__SB_Order_v2_Slide_Gift_Card },
    { world, account, data }: SignedCall,
  ) {
    data.new_order = world.giftCards.place(account, operation.purchase_v2_order_data);
  },

  49: receiveStoreEvent,
} satisfies Record<Exclude<SignedCode, keyof typeof checkOperations>, unknown>;
