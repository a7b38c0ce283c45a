import { OwnershipAttributeCode } from '@/common/codes/AppEnumerations';
import { AppConfig } from '@/common/config/AppConfig';
import { DataBIFResponse } from '@/model/protocol/DataBIFResponse';
import { DefaultBIFResponse } from '@/model/protocol/DefaultBIFResponse';
import type {
  DataReq__SB_cancel_withdrawal_data,
  DataReq__SB_Claim_Primary_Email_Address,
  DataReq__SB_Claim_Primary_Phone_Number,
  DataReq__SB_Confirm_Primary_Phone_Number,
  DataReq__SB_Initiate_Persona_Verification,
  DataReq__SB_Order_v2_Slide_Gift_Card,
  DataReq__SB_PlacePickRequest,
  DataReq__SB_RateUsInfo,
  DataReq__SB_ServerControlledPeriod,
  DataReq__SB_Sync_Feed_For_Proposals_Request,
  DataReq__SB_Update_Personal_Data,
  DataReq__SB_Validate_Register,
  DataReq__SB_WithdrawRequest,
} from '@/model/protocol/requestData';
import type { SportsBookResponse } from '@/model/protocol/SportsBookResponse';
import { CoreStateAction } from '@/store/actions/serverState';
import { AppStore } from '@/store/AppStore';

import { AbstractBIF, ErrorDialogMode } from './AbstractBIF';
import { ApiSportsBook } from './ApiSportsBook';
import { ErrorHelper } from './ErrorHelper';
import { reportIfUnanswered } from './noAnswer';
import { extract, storeReplyOrThrow } from './operationReplies';
import { SessionGuard } from './SessionGuard';
import { type SportsBookRequest, SportsBookRequestFactory as Requests } from './SportsBookRequestFactory';

/** The server refuses a sign-up with these codes if somebody already has the username or the e-mail address. */
export const TAKEN_CODES = { username: 30351, email: 30352 } as const;
const CHECK_FAILED_CODE = -121;

const PUBLIC = { send: ApiSportsBook.sendPublicRequest };
const MONEY = { dialogMode: ErrorDialogMode.NOT_IF_UNANSWERED };
/** For the gift-card shop, whose screens show progress and failure themselves. */
const QUIET = { progressMode: AppConfig.modalProgressBarModalTransparent, dialogMode: ErrorDialogMode.NEVER };

const ok = () => DefaultBIFResponse.create_for_ok();
const noData = () => DataBIFResponse.create_for_data({});

function blocking<Result extends object>(
  label: string,
  request: SportsBookRequest,
  resultOf: (reply: SportsBookResponse) => Result,
  {
    send = ApiSportsBook.sendPrivateRequest,
    progressMode = Number(AppConfig.modalProgressBarDefaultMode),
    dialogMode = ErrorDialogMode.BY_POLICY,
  } = {},
) {
  const session = new SessionGuard();
  return AbstractBIF.commonYBlockingOperation(progressMode, dialogMode, label, async () => {
    const reply = await send(request, `operationName_${label}`);
    storeReplyOrThrow(reply, session);
    return resultOf(reply);
  });
}

/** The older sports-book operations. They never throw: check the result's `is_error`. */
export class SportsBookBIF {
  /** Sends one request, which books a pick or quotes an SGP+ ticket. To submit the ticket, use `placePick`. */
  static blocking_place_pick(data: DataReq__SB_PlacePickRequest, label: 'place_pick' | 'get_sgp_coeff') {
    const request = Requests.create_for_OPERATION__21__PLACE_PICK(data);
    const progressMode = AppConfig.modalProgressBarModalTransparent;
    return blocking(label, request, extract('place_picks_operation_status'), { ...MONEY, progressMode });
  }

  static blocking_claim_primary_email_address(data: DataReq__SB_Claim_Primary_Email_Address) {
    const request = Requests.create_for_OPERATION__32__CLAIM_PRIMARY_EMAIL_ADDRESS(data);
    return blocking('claim_primary_email_address', request, ok);
  }

  static blocking_claim_primary_phone_number(data: DataReq__SB_Claim_Primary_Phone_Number) {
    const request = Requests.create_for_OPERATION__33__CLAIM_PRIMARY_PHONE_NUMBER(data);
    return blocking('claim_primary_phone_number', request, ok);
  }

  /**
   * A code works only once. If the reply to it was lost, the server refuses the next try, but the profile that comes with
   * the refusal shows the number as verified. That counts as success.
   */
  static blocking_confirm_primary_phone_number(data: DataReq__SB_Confirm_Primary_Phone_Number, phoneNumber: string) {
    const request = Requests.create_for_OPERATION__34__CONFIRM_PRIMARY_PHONE_NUMBER(data);
    const send: typeof ApiSportsBook.sendPrivateRequest = async (...args) => {
      const reply = await ApiSportsBook.sendPrivateRequest(...args);
      const isVerified = reply.profile?.attributes.some(
        ({ code, value, state }) =>
          code === OwnershipAttributeCode.CONST_9121_PRIMARY_PHONE_NUMBER && value === phoneNumber && state > 0,
      );
      return isVerified ? { ...reply, operationError: null } : reply;
    };
    return blocking('confirm_primary_phone_number', request, ok, { send });
  }

  static blocking_request_withdraw(data: DataReq__SB_WithdrawRequest) {
    const request = Requests.create_for_OPERATION__36__REQUEST_WITHDRAW(data);
    return reportIfUnanswered(blocking('request_withdraw', request, extract('initiated_withdrawal_response'), MONEY));
  }

  static blocking_update_personal_data(data: DataReq__SB_Update_Personal_Data) {
    const request = Requests.create_for_operation_42__UPDATE_PERSONAL_DATA(data);
    return blocking('update_personal_data', request, ok);
  }

  static blocking_initiate_persona_verify(data: DataReq__SB_Initiate_Persona_Verification) {
    const request = Requests.create_for_OPERATION__38__INITIATE_PERSONA_VERIFICATION(data);
    return blocking('initiate_persona_verify', request, extract('initiated_persona_verification_response'));
  }

  static blocking_load_points_transactions_report(
    request_id: string,
    start_stamp_seconds_utc: number,
    end_stamp_seconds_utc: number,
  ) {
    const period = { request_id, start_stamp_seconds_utc, end_stamp_seconds_utc };
    const request = Requests.createSportsBookRequest_for__OPERATION__11__SYNC_LOAD_POINTS_TRANSACTIONS_REPORT(period);
    return blocking('load_points_transactions_report', request, extract('points_transaction_report'));
  }

  static blocking_load_slide_card_brands() {
    const request = Requests.createSportsBookRequest_for__OPERATION__70__PUBLIC_SLIDE_CARD_BRANDS();
    return blocking('load_slide_card_brands', request, extract('slide_card_brands'), { ...PUBLIC, ...QUIET });
  }

  /** Shows no dialog at all: the screen tests the result with `isUnanswered`. */
  static blocking_request_create_order_for_slide_gift_card(data: DataReq__SB_Order_v2_Slide_Gift_Card) {
    const request = Requests.create_for_OPERATION__46__CREATE_ORDER_FOR_SLIDE_GIFT_CARD(data);
    return reportIfUnanswered(blocking('create_order_for_slide_gift_card', request, extract('new_order'), QUIET), null);
  }

  static blocking_validate_registration_data(data: DataReq__SB_Validate_Register) {
    const request = Requests.createSportsBookRequest_for__OPERATION__61__PUBLIC_VALIDATE_REGISTRATION_DATA(data);
    return blocking('validate_registration_data', request, noData, PUBLIC);
  }

  /** Returns a rejection's code as `resultCode`, which tells sign-up that a username or email is taken. */
  static async background_validate_registration_data(data: DataReq__SB_Validate_Register) {
    try {
      const request = Requests.createSportsBookRequest_for__OPERATION__61__PUBLIC_VALIDATE_REGISTRATION_DATA(data);
      const { operationError } = await ApiSportsBook.sendPublicRequest(
        request,
        'background_validate_registration_data',
      );
      if (!operationError) return DataBIFResponse.create_for_ok();
      return { ...DataBIFResponse.create_for_error_code(operationError.error_code), exception: operationError };
    } catch (failure) {
      const exception = ErrorHelper.quarnExceptionFromAnyError(failure);
      return { ...DataBIFResponse.create_for_error_code(CHECK_FAILED_CODE), exception };
    }
  }

  /**
   * Not blocking, despite its name, and does not update the store. The default period is whichever day it is on the
   * server, which can be ahead of the device's.
   */
  static async blocking_load_public_challenges_report(
    period: DataReq__SB_ServerControlledPeriod = { anchor_stamp_seconds_utc: -1, offset: 0 },
  ) {
    const label = 'operationName_load_public_challenges_report';
    try {
      const reply = await (AppStore.staticGetState().app.authenticated
        ? ApiSportsBook.sendPrivateRequest(
            Requests.createSportsBookRequest_for__OPERATION__9__SYNC_PUBLIC_CHALLENGES_REPORT(period),
            label,
          )
        : ApiSportsBook.sendPublicRequest(
            Requests.createSportsBookRequest_for__OPERATION__59__SYNC_PUBLIC_CHALLENGES_REPORT(period),
            label,
          ));
      return extract('public_challenges_report')(reply);
    } catch (failure) {
      return DataBIFResponse.create_for_exception(ErrorHelper.quarnExceptionFromAnyError(failure));
    }
  }

  static blocking_cancel_withdrawal(data: DataReq__SB_cancel_withdrawal_data) {
    const request = Requests.create_for_OPERATION__39__CANCEL_WITHDRAW(data);
    return reportIfUnanswered(blocking('cancel_withdrawal', request, noData, MONEY));
  }

  /** The proposals are written to the store, not returned. */
  static blocking_sync_feed_for_proposals(data: DataReq__SB_Sync_Feed_For_Proposals_Request) {
    const request = Requests.createSportsBookRequest_for__OPERATION__81__SYNC_FEED_FOR_PROPOSALS(data);
    return blocking(
      'sync_feed_for_proposals',
      request,
      () => DataBIFResponse.create_for_data('nothing_interesting'),
      PUBLIC,
    );
  }

  /** A rejected operation counts as success: there is nothing that the user could do about it. */
  static async background_rate_us_data(data: DataReq__SB_RateUsInfo) {
    const session = new SessionGuard();
    try {
      const request = Requests.create_for_OPERATION__43__RATE_US_DATA(data);
      const reply = await ApiSportsBook.sendPrivateRequest(request, 'rate_us_data');
      if (session.isCurrent) CoreStateAction.dispatchUpdateCoreState(reply);
      return ok();
    } catch (failure) {
      return DefaultBIFResponse.create_for_exception(ErrorHelper.quarnExceptionFromAnyError(failure));
    }
  }
}
