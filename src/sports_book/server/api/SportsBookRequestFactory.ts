/*
 * Builds the request objects for sports-book operations and sends nothing itself. A builder passes
 * its code, its payload under an operation-specific field, and the wanted data sets to `signedIn`
 * or `anonymous`. `signedIn` adds the profile meta and then delegates to `anonymous`, which adds
 * the header and the config version. The header, the ids and the version are read from shared
 * state during the call, so that state must be up to date before a request is built.
 */
import { CommonLocationManager } from '@/common/CommonLocationManager';
import { AppConfig } from '@/common/config/AppConfig';
import { DevConstants } from '@/common/config/DevConstants';
import { platformName } from '@/common/device/platform';
import { MemoryStorage } from '@/common/storage/MemoryStorage';
import { PersistentStorage } from '@/common/storage/PersistentStorage';
import { IncrementalProtocolVersions } from '@/model/protocol/IncrementalProtocolVersions';
import type * as Data from '@/model/protocol/requestData';

import { CommonUtils } from './CommonUtils';

/** What the server can be asked to load into its reply. */
type DataSet =
  | 'quarn_account'
  | 'profile'
  | 'today_challenges_report'
  | 'public_challenges_report'
  | 'points_transaction_report'
  | 'slide_card_brands';

export interface SportsBookOperation {
  readonly code: number;
  /**
   * Normally the stored version. The payload fields are spread after it, so a field of the same
   * name wins; the sign-in sync uses this to send 0.
   */
  readonly config_version: number;
  /**
   * Present on requests built by `signedIn`, absent on those built by `anonymous`.
   */
  readonly profile_meta?: Data.DataReq__SB_Profile_Meta;
}

/**
 * The type parameter keeps the literal code and the payload field of a builder visible in its
 * return type.
 */
export interface SportsBookRequest<Operation extends SportsBookOperation = SportsBookOperation> {
  readonly header: ReturnType<typeof createCommonHeader>;
  readonly message_name: 'SPORTS_BOOK_REQUEST';
  readonly operation: Operation;
  readonly load_data_requests: readonly DataSet[];
  /**
   * The builders fill this with the same list as `load_data_requests`, so an operation that asks
   * for the profile also asks for it in the error case.
   */
  readonly load_data_requests_on_error: readonly DataSet[];
}

/**
 * A function and not a constant, because the tokens, the region and the settings can change
 * between requests. The type of `header` is derived from its result, so a field added here appears
 * there as well.
 */
const createCommonHeader = () => ({
  api_version: 1,
  os: platformName,
  version: AppConfig.marketingVersion,
  build: AppConfig.capabilityNumber,
  lang: 'en',
  install_token: PersistentStorage.cachedInstallToken,
  device_id: PersistentStorage.cachedDeviceId,
  usa_state_code: CommonLocationManager.lastSetRegionCode,
  usa_state_code_source: CommonLocationManager.debugSourceInfo,
  platform: DevConstants.isDevMode ? 'dev' : 'prod',
});

/**
 * Copies the ids at the time of the call. A request that is built early and sent later still
 * carries the old ones, so build it just before sending.
 */
const buildProfileMeta = (): Data.DataReq__SB_Profile_Meta => ({
  id_51202: MemoryStorage.mem_cache__id_51202,
  id_51203: MemoryStorage.mem_cache__id_51203,
  id_51204: MemoryStorage.mem_cache__id_51204,
  id_51207: MemoryStorage.mem_cache__id_51207,
  id_51206: MemoryStorage.mem_cache__id_51206,
  id_51221: MemoryStorage.mem_cache__id_51221,
  id_51231: MemoryStorage.mem_cache__id_51231,
  id_51232: MemoryStorage.mem_cache__id_51232,
  id_51241: MemoryStorage.mem_cache__id_51241,
  id_51250: MemoryStorage.mem_cache__id_51250,
  id_51251: MemoryStorage.mem_cache__id_51251,
  id_51252: MemoryStorage.mem_cache__id_51252,
  id_51253: MemoryStorage.mem_cache__id_51253,
  id_51254: MemoryStorage.mem_cache__id_51254,
  id_51255: MemoryStorage.mem_cache__id_51255,
});

/** For the public endpoint. */
const anonymous = <Code extends number, Fields extends object>(
  code: Code,
  fields: Fields,
  load: readonly DataSet[],
): SportsBookRequest<SportsBookOperation & { readonly code: Code } & Fields> => ({
  header: createCommonHeader(),
  message_name: 'SPORTS_BOOK_REQUEST',
  operation: { code, config_version: IncrementalProtocolVersions.config_version, ...fields },
  load_data_requests: load,
  load_data_requests_on_error: load,
});

/** For the private and the check endpoint. */
const signedIn = <Code extends number, Fields extends object>(code: Code, fields: Fields, load: readonly DataSet[]) =>
  anonymous(code, { ...fields, profile_meta: buildProfileMeta() }, load);

/** Builds sports-book operation requests from an operation code, a payload and the data sets to load. */
export const SportsBookRequestFactory = {
  createCommonHeader,
  buildProfileMeta,

  /** Version 0 makes the server send its configuration, which is cleared from the store on every sign-out. */
  createSportsBookRequest_for__OPERATION__50__PARTIALLY_VALID_USER__SYNC_ON_LOGIN: (
    data: Data.DataReq__SB_RateUsInfo,
  ) =>
    signedIn(50, { config_version: 0, feed_meta: CommonUtils.feedMeta, rateus_data: data }, [
      'quarn_account',
      'profile',
      'today_challenges_report',
    ]),
  // With a stored version of 7, the operation becomes code 21, `config_version` 7,
  // `place_pick_request_data` and `profile_meta`. The reply is asked for today's challenges in
  // addition to the profile.
  create_for_OPERATION__21__PLACE_PICK: (data: Data.DataReq__SB_PlacePickRequest) =>
    signedIn(21, { place_pick_request_data: data }, ['profile', 'today_challenges_report']),
  // The number in a builder's name must equal the code it passes, because the test compares the
  // two. A new code also needs a row in `OPERATION_NAMES`, or its debug label ends in `unknown`.
  create_for_OPERATION__32__CLAIM_PRIMARY_EMAIL_ADDRESS: (data: Data.DataReq__SB_Claim_Primary_Email_Address) =>
    signedIn(32, { primary_email_address_data: data }, ['profile']),
  create_for_OPERATION__33__CLAIM_PRIMARY_PHONE_NUMBER: (data: Data.DataReq__SB_Claim_Primary_Phone_Number) =>
    signedIn(33, { primary_phone_number_data: data }, ['profile']),
  create_for_OPERATION__34__CONFIRM_PRIMARY_PHONE_NUMBER: (data: Data.DataReq__SB_Confirm_Primary_Phone_Number) =>
    signedIn(34, { confirm_primary_phone_number_data: data }, ['profile']),
  create_for_OPERATION__36__REQUEST_WITHDRAW: (data: Data.DataReq__SB_WithdrawRequest) =>
    signedIn(36, { withdraw_request_data: data }, ['profile']),
  create_for_OPERATION__38__INITIATE_PERSONA_VERIFICATION: (data: Data.DataReq__SB_Initiate_Persona_Verification) =>
    signedIn(38, { initiate_verification_data: data }, ['profile']),
  create_for_OPERATION__48__V2_COMPLETE_USER_PROFILE: (data: Data.DataReq__SB_v2_Complete_Profile_Data) =>
    signedIn(48, { complete_profile_data: data }, ['profile']),
  create_for_OPERATION__39__CANCEL_WITHDRAW: (data: Data.DataReq__SB_cancel_withdrawal_data) =>
    signedIn(39, { cancel_withdraw_data: data }, ['profile']),
  create_for_operation_42__UPDATE_PERSONAL_DATA: (data: Data.DataReq__SB_Update_Personal_Data) =>
    signedIn(42, { personal_data: data }, ['profile']),
  // Uses the same `rateus_data` field as the sign-in sync, but keeps the stored config version and
  // loads just the profile.
  create_for_OPERATION__43__RATE_US_DATA: (data: Data.DataReq__SB_RateUsInfo) =>
    signedIn(43, { rateus_data: data }, ['profile']),
  create_for_OPERATION__46__CREATE_ORDER_FOR_SLIDE_GIFT_CARD: (data: Data.DataReq__SB_Order_v2_Slide_Gift_Card) =>
    signedIn(46, { purchase_v2_order_data: data }, ['profile']),
  create_for_OPERATION__49__PRIVATE_UPLOAD_RAW_IAP_NATIVE_FEED: (data: Data.DataReq__SB_IAP_RawNativeFeed) =>
    signedIn(49, { raw_iap_native_feed: data }, ['profile']),
  // The counterpart of operation 49 with the same payload field. It has no profile meta and
  // requests no data sets, so both load lists are empty.
  create_for_OPERATION__52__PUBLIC_UPLOAD_RAW_IAP_NATIVE_FEED: (data: Data.DataReq__SB_IAP_RawNativeFeed) =>
    anonymous(52, { raw_iap_native_feed: data }, []),
  // The period is of the server-controlled type here and in operation 59, whereas operation 11
  // takes a client-controlled one under a different field.
  createSportsBookRequest_for__OPERATION__9__SYNC_PUBLIC_CHALLENGES_REPORT: (
    data: Data.DataReq__SB_ServerControlledPeriod,
  ) => signedIn(9, { report_server_period: data }, ['profile', 'public_challenges_report']),
  createSportsBookRequest_for__OPERATION__11__SYNC_LOAD_POINTS_TRANSACTIONS_REPORT: (
    data: Data.DataReq__SB_ClientControlledPeriod,
  ) => signedIn(11, { report_client_period: data }, ['profile', 'points_transaction_report']),
  // Sends the same payload as operation 9, but leaves out the profile meta and does not ask for
  // the profile.
  createSportsBookRequest_for__OPERATION__59__SYNC_PUBLIC_CHALLENGES_REPORT: (
    data: Data.DataReq__SB_ServerControlledPeriod,
  ) => anonymous(59, { report_server_period: data }, ['public_challenges_report']),
  createSportsBookRequest_for__OPERATION__61__PUBLIC_VALIDATE_REGISTRATION_DATA: (
    data: Data.DataReq__SB_Validate_Register,
  ) => anonymous(61, { validate_register_data: data }, []),
  // Has no payload, so the operation consists of the code and the config version alone.
  createSportsBookRequest_for__OPERATION__70__PUBLIC_SLIDE_CARD_BRANDS: () => anonymous(70, {}, ['slide_card_brands']),
  createSportsBookRequest_for__OPERATION__81__SYNC_FEED_FOR_PROPOSALS: (
    data: Data.DataReq__SB_Sync_Feed_For_Proposals_Request,
  ) => anonymous(81, { sync_feed_for_proposals_request_data: data }, []),
};
