/*
 * Turns the parsed reply of a sports-book request into one flat object with the server status, the
 * head, the data sets and the operation's result. `from_server_response` unwraps the HTTP reply,
 * and `decode` then checks it from the outside in. Malformed input throws, whereas a well-formed
 * reply about a failed operation returns normally with `operationError` set. Accepting a
 * configuration raises the shared version in `IncrementalProtocolVersions`, which affects how
 * later replies are treated.
 */
import { OperationError } from '@/common/errors/OperationError';
import { QuarnException } from '@/common/errors/QuarnException';
import { AdapterSBUserProfile } from '@/model/account/AdapterSBUserProfile';
import { AdapterSBXDeltaProfile } from '@/model/account/AdapterSBXDeltaProfile';
import {
  CommonServerResponse,
  type CommonServerStatus,
  type ParsedHttpReply,
} from '@/model/account/CommonServerResponse';
import {
  ServerObj_Temp_Data_For_Complete_Profile,
  type WireTempAccount,
} from '@/model/account/ServerObj_Temp_Data_For_Complete_Profile';
import { AdapterSBConfig } from '@/model/config/AdapterSBConfig';
import type { Path } from '@/model/decoding/Path';
import { listOf, nullable, nullIfFalsy, record, type Decoder, type WireOf } from '@/model/decoding/record';
import { ValidationUtils as Check } from '@/model/decoding/ValidationUtils';
import { AdapterEvent } from '@/model/feed/AdapterEvent';
import { wrappedUpdates } from '@/model/feed/AdapterFeedDiffUpdate';
import { AdapterPlayers } from '@/model/feed/AdapterPlayers';
import { Adapter__SB_Public_Challenges_Report } from '@/model/picks/Adapter__SB_Public_Challenges_Report';
import { Adapter__SB_v2_Place_Picks_Operation_Status } from '@/model/picks/Adapter__SB_v2_Place_Picks_Operation_Status';
import { Adapter__SB_IAP_PaymentsToFinish } from '@/model/wallet/Adapter__SB_IAP_PaymentsToFinish';
import { Adapter__SB_Points_Transaction_PeriodReport } from '@/model/wallet/Adapter__SB_Points_Transaction_PeriodReport';
import { AdapterSBUnfinishedOrder } from '@/model/wallet/AdapterSBUnfinishedOrder';
import { AdapterSlideAllGiftCardBrands } from '@/model/wallet/AdapterSlideGiftCardBrand';

import { IncrementalProtocolVersions } from './IncrementalProtocolVersions';

const commonHead = record({
  header: record({ api_version: Check.assertPositiveInteger }),
  message_name: Check.assertNonEmptyString,
});

/**
 * A code of 0 is refused here, although 0 is the value that the outer `status` must have.
 */
const operationResult = record({
  code: Check.assertPositiveInteger,
  message: Check.assertNonEmptyString,
});

/** The external page on which a verification or a redemption continues. */
const verificationPage = record({ verification_url: Check.assertOptionalString });

/**
 * The annotation gives the decoder its wire type, which `WireOf<typeof dataSets>` then picks up
 * for `temp_quarn_account`.
 */
const tempAccount: Decoder<ServerObj_Temp_Data_For_Complete_Profile, WireTempAccount> =
  ServerObj_Temp_Data_For_Complete_Profile.create;

/**
 * A reply carries only the sets that concern it, so nearly all of them are nullable; `players`
 * leaves a missing value to its own decoder. The names become properties of the final reply, so a
 * new set must not reuse a name from the status or the head.
 */
const dataSets = record({
  temp_quarn_account: nullIfFalsy(tempAccount),
  config: nullable(AdapterSBConfig.decode),
  profile: nullable(AdapterSBUserProfile.decode),
  new_order: nullable(AdapterSBUnfinishedOrder.decode),
  points_transaction_report: nullable(Adapter__SB_Points_Transaction_PeriodReport.decode),
  place_picks_operation_status: nullable(Adapter__SB_v2_Place_Picks_Operation_Status.decode),
  iap_payments_to_finish: nullable(Adapter__SB_IAP_PaymentsToFinish.decode),
  public_challenges_report: nullable(Adapter__SB_Public_Challenges_Report.decode),
  today_challenges_report: nullable(Adapter__SB_Public_Challenges_Report.decode),
  x_delta_profile: nullable(AdapterSBXDeltaProfile.decode),
  slide_card_brands: nullable(AdapterSlideAllGiftCardBrands.decode),
  initiated_withdrawal_response: nullable(verificationPage),
  initiated_persona_verification_response: nullable(verificationPage),
  prematch_conflicts: nullable(listOf(AdapterEvent.decode)),
  prematch_subfeeds_update: nullable(wrappedUpdates),
  inplay_conflicts: nullable(listOf(AdapterEvent.decode)),
  inplay_subfeeds_update: nullable(wrappedUpdates),
  players: AdapterPlayers.decode,
});

export interface SportsBookOperationResult extends ReturnType<typeof operationResult> {}
export interface Data__SB_VerificationPage extends ReturnType<typeof verificationPage> {}
export interface SportsBookDataSets extends ReturnType<typeof dataSets> {}

export type SportsBookResponse = CommonServerStatus &
  ReturnType<typeof commonHead> &
  SportsBookDataSets & {
    readonly operation_result: SportsBookOperationResult;
    /** A failed operation still returns its data; the caller decides when to throw this. */
    readonly operationError: QuarnException | null;
  };

export type WireSportsBookDataSets = WireOf<typeof dataSets>;

/**
 * On the wire the data sets lie under `response.data`; decoding lifts them to the top level of
 * `SportsBookResponse`.
 */
export type WireSportsBookResponse = WireOf<typeof CommonServerResponse.decode> & {
  response: WireOf<typeof commonHead> & {
    operation_result: SportsBookOperationResult;
    errors?: unknown;
    data: WireSportsBookDataSets;
  };
};

function decodeOperationResultError(
  { code, message }: SportsBookOperationResult,
  errors: unknown,
): QuarnException | null {
  // For a failure, `errors` can refine the message: code 60 with `Failed` and a field error `Too
  // high` yields 30060 with `Too high`. The exception is returned and not thrown, so the data
  // decoded beside it is not lost.
  if (!OperationError.isFailure(code)) return null;
  const { error_code, error_message } = OperationError.of(code, message, errors);
  return new QuarnException(error_code, error_message);
}

/** Replies can arrive out of order, so a configuration older than one already accepted is dropped. */
function postProcessIncrementalProtocolVersions(reply: SportsBookResponse): SportsBookResponse {
  if (reply.config === null) return reply;
  // Only a strictly lower version is dropped, so the same version can be accepted again. After 7,
  // a reply with 5 loses its `config` but keeps all its other data, and the stored version stays
  // 7.
  if (reply.config.obj_version < IncrementalProtocolVersions.config_version) return { ...reply, config: null };
  IncrementalProtocolVersions.config_version = reply.config.obj_version;
  return reply;
}

/**
 * Passes a value through unexamined, so that each part of the response can be decoded later under
 * its own error path.
 */
const unchecked = (data: unknown) => data;
/**
 * Establishes only that `response` is a record; null is refused with the path `data.response`.
 */
const body = record({
  response: record({
    operation_result: unchecked,
    errors: unchecked,
    data: unchecked,
    header: unchecked,
    message_name: unchecked,
  }),
});

/**
 * Each step throws on malformed input, so the later ones run only for a reply that has passed the
 * earlier ones. The outer status comes first, which means that a reply refused there is never
 * searched for data.
 */
function decode(data: unknown, path: Path): SportsBookResponse {
  const status = CommonServerResponse.decode(data, path);
  const { response } = body(data, path);
  // Error paths name the head and the data sets as if they were at the root.
  const head = commonHead(response, path);
  // Unlike the head, this reports the real position, for example
  // `data.response.operation_result.code`.
  const operation_result = operationResult(response.operation_result, `${path}.response.operation_result`);
  // Missing data is reported as `data.response.data`, but a fault within it as
  // `data.inplay_subfeeds_update[0]`, because the inner decoders receive the shorter path.
  const loaded = dataSets(Check.assertNonNullData(response.data, `${path}.response.data`), path);
  const operationError = decodeOperationResultError(operation_result, response.errors);
  // Must stay the last step: the stored configuration version may rise only once the whole reply
  // has been decoded. If it rose earlier, a rejected reply with version 9 would cause a later
  // valid version 8 to be dropped.
  return postProcessIncrementalProtocolVersions({ ...status, ...head, ...loaded, operation_result, operationError });
}

export const SportsBookResponse = {
  decode,
  // Both the HTTP reply and its `data` must be non-null. Paths then start at `data`, the property
  // from which the payload was taken.
  from_server_response(reply: ParsedHttpReply): SportsBookResponse {
    Check.assertNonNullData(reply, 'serverresponse');
    return decode(Check.assertNonNullData(reply.data, 'serverresponse.data'), 'data');
  },
};
