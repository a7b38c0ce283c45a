import {
  UpdatePersonalDataMode,
  type CurrencyMode,
  type PickType,
  type WithdrawalBankAccountType,
  type WithdrawalMethod,
} from '@/common/codes/AppEnumerations';
import type { RawNativeFeedEntry } from '@/common/storage/rawNativeFeedQueue';
import type { Data__SB_User_Personal_Info } from '@/model/account/AdapterSBUserPersonalInfo';

// What the sports-book operations send under their data keys.

/** The last record of each kind that the app has seen, so that the server sends only newer ones. */
export type DataReq__SB_Profile_Meta = Readonly<
  Record<
    `id_${
      | 51202
      | 51203
      | 51204
      | 51207
      | 51206
      | 51221
      | 51231
      | 51232
      | 51241
      | 51250
      | 51251
      | 51252
      | 51253
      | 51254
      | 51255}`,
    number
  >
>;

export interface DataReq__SB_RateUsInfo {
  readonly account_id: number;
  readonly display_stamp: number;
  readonly action_stamp: number;
  readonly action_code: number;
  readonly nag_debug_reason: string;
}

export interface DataReq__SB_Proposal_PickSelection {
  readonly proposal_fkey: string;
  readonly coeff: number;
}

export interface DataReq__SB_Pick {
  readonly type: PickType;
  readonly currency_code: CurrencyMode;
  readonly risk_amount: number;
  /** The quote that the user accepted for a same-game parlay; else 0. */
  readonly confirmed_server_quote_coeff: number;
  readonly expected_payout_amount: number;
  readonly selections: readonly DataReq__SB_Proposal_PickSelection[];
  /** True requests a quote without placing the pick. */
  readonly is_same_game_parlay_mode: boolean;
  readonly copied_from_pick_fkey?: string;
}

export interface DataReq__SB_PlacePickRequest {
  readonly unique_shopping_cart_id: string;
  readonly verify_mode: number;
  readonly picks: readonly DataReq__SB_Pick[];
}

export interface DataReq__SB_Claim_Primary_Email_Address {
  readonly email_address: string;
}

export interface DataReq__SB_Claim_Primary_Phone_Number {
  readonly phone_number: string;
  readonly dont_send_sms: boolean;
}

export interface DataReq__SB_Confirm_Primary_Phone_Number {
  readonly verification_code: string;
}

export interface DataReq__SB_WithdrawRequest {
  readonly address: string;
  readonly address2: string;
  readonly city: string;
  readonly country_state: string;
  readonly zip_code: string;
  readonly country: string;
  readonly date_of_birth: string;
  readonly first_name: string;
  readonly last_name: string;
  readonly payment_method: WithdrawalMethod;
  readonly amount_in_cents: number;
  readonly tax_in_percents: number;
  readonly net_amount_in_cents: number;
  // Null where the method does not use the field.
  readonly bank_wire__account_number: string | null;
  readonly bank_wire__account_type: WithdrawalBankAccountType | null;
  readonly bank_wire__routing_number: string | null;
  readonly cash_app__cashtag: string | null;
  readonly bitcoin__btcaddress: string | null;
  readonly skrill__email_address: string | null;
  readonly payment_token: string | null;
}

export interface DataReq__SB_Initiate_Persona_Verification {
  readonly verification_mode: number;
}

export interface DataReq__SB_cancel_withdrawal_data {
  readonly amount_in_cents: number;
}

export type DataReq__SB_Update_Personal_Data = {
  readonly mode: UpdatePersonalDataMode;
  readonly info: Data__SB_User_Personal_Info | null;
  readonly is_locally_verified_with_persona: null;
  readonly avatar_id: null;
};

export const DataReq__SB_Update_Personal_Data: { readonly EMPTY: DataReq__SB_Update_Personal_Data } = {
  EMPTY: {
    mode: UpdatePersonalDataMode.CONST_UNSET_SYNC_ON_STARTUP,
    info: null,
    is_locally_verified_with_persona: null,
    avatar_id: null,
  },
};

export interface DataReq__SB_Order_v2_Slide_Gift_Card {
  readonly slide_brand_uuid: string;
  readonly amount_xp: number;
}

export interface DataReq__SB_v2_Complete_Profile_Data {
  readonly username: string;
  readonly referrer_hash?: string;
  readonly bonus_code: string;
}

/** One in-app purchase event, as stored in the upload queue. */
export type DataReq__SB_IAP_RawNativeFeed = RawNativeFeedEntry;

export interface DataReq__SB_ServerControlledPeriod {
  readonly anchor_stamp_seconds_utc: number;
  readonly offset: number;
}

export interface DataReq__SB_ClientControlledPeriod {
  readonly request_id: string;
  readonly start_stamp_seconds_utc: number;
  readonly end_stamp_seconds_utc: number;
}

export interface DataReq__SB_Validate_Register {
  readonly username: string;
  readonly email: string;
  readonly is_background_check: boolean;
}

export interface DataReq__SB_Sync_Feed_For_Proposals_Request {
  readonly proposal_fkeys: readonly string[];
}

// Two operations have a result without fields.
export type Data__SB_Validate_Register_Result = Record<string, never>;
export type DataResponse__SB_cancel_withdrawal_data = Record<string, never>;
