import { AdaptersQCMGetContactUsSubjectLineResponse } from '@/model/account/AdaptersQCMGetContactUsSubjectLineResponse';
import { AdapterQCMPingResponse } from '@/model/config/AdapterQCMPingResponse';
import { messageDecoderOf } from '@/model/decoding/messageDecoderOf';
import { message, type Decoder, type WireOf } from '@/model/decoding/record';
import { ValidationUtils as Check } from '@/model/decoding/ValidationUtils';
import { AdapterQCMPlacePickResponse } from '@/model/picks/AdapterQCMPlacePickResponse';
import { AdapterGetPicksReportResponse } from '@/model/picks/AdapterSBPick';
import { AdapterInitiateBundleResponse } from '@/model/wallet/AdapterInitiateBundleResponse';
import { AdapterGetPodsReportResponse } from '@/model/wallet/AdapterPlayThroughPod';
import { AdapterQCMGetReferralReportResponse } from '@/model/wallet/AdapterQCMGetReferralReportResponse';
import {
  AdaptersQCMDisablePaymentTokenResponse,
  AdaptersQCMGetPaymentTokensResponse,
} from '@/model/wallet/AdapterQCMPaymentMethodToken';
import { AdapterQCMGetTransactionsReportResponse } from '@/model/wallet/AdapterQCMTransaction';

const fantasySnapshot = message('QCM__Get_Public_Fantasy_Feed_Snapshot__Response');

/** The snapshot is only measured, so it is not decoded. */
const keepFantasySnapshot: Decoder<
  ReturnType<typeof fantasySnapshot> & { readonly data: unknown },
  WireOf<typeof fantasySnapshot>
> = (data, path) => ({ ...fantasySnapshot(data, path), data });

/** The decoder of every reply class. A request's reply type follows from its name. */
export const coreReplies = {
  QCM__Ping__Response: AdapterQCMPingResponse.decode,
  QCM__Refresh_User_Profile__Response: message('QCM__Refresh_User_Profile__Response'),
  QCM__Get_Referral_Report__Response: AdapterQCMGetReferralReportResponse.decode,
  QCM__Get_Transactions_Report__Response: AdapterQCMGetTransactionsReportResponse.decode,
  QCM__Initiate_TOU_Session__Response: message('QCM__Initiate_TOU_Session__Response', {
    tou_session_enter_url: Check.assertNonEmptyString,
  }),
  QCM__Get_All_Payment_Tokens__Response: AdaptersQCMGetPaymentTokensResponse.decode,
  QCM__Disable_Payment_Token__Response: AdaptersQCMDisablePaymentTokenResponse.decode,
  QCM__Public_Feed_Sync__Response: message('QCM__Public_Feed_Sync__Response'),
  QCM__Upload_Mobile_Log__Response: message('QCM__Upload_Mobile_Log__Response'),
  QCM__Get_Contact_US_Subject_Line__Response: AdaptersQCMGetContactUsSubjectLineResponse.decode,
  QCM__Register_Radar_SDK_CallBack_Data__Response: message('QCM__Register_Radar_SDK_CallBack_Data__Response', {
    usa_state_code: Check.assertOptionalString,
    usa_state_code_source: Check.assertNonEmptyString,
  }),
  QCM__Obtain_Bundle__Response: message('QCM__Obtain_Bundle__Response'),
  QCM__Initiate_Bundle_Purchase__Response: AdapterInitiateBundleResponse.decode,
  QCM__Get_Pods_Report__Response: AdapterGetPodsReportResponse.decode,
  QCM__Place_Pick__Response: AdapterQCMPlacePickResponse.decode,
  QCM__Get_Picks_Report__Response: AdapterGetPicksReportResponse.decode,
  QCM__Get_Public_Fantasy_Feed_Snapshot__Response: keepFantasySnapshot,
};

export const decodeCoreMessage = messageDecoderOf(coreReplies);

type Replies = typeof coreReplies;

/** The classes without fields. What such a reply has to say is in its slots, so the server may omit the message. */
export const fieldlessCoreReplies: readonly (keyof Replies)[] = [
  'QCM__Refresh_User_Profile__Response',
  'QCM__Public_Feed_Sync__Response',
  'QCM__Upload_Mobile_Log__Response',
  'QCM__Obtain_Bundle__Response',
];

type RequestOf<Reply> = Reply extends `${infer Base}__Response` ? `${Base}__Request` : never;
type ReplyOf<Request> = Request extends `${infer Base}__Request` ? `${Base}__Response` : never;

export type RequestName = RequestOf<keyof Replies>;
export type ReplyTo<Name extends RequestName> = ReturnType<Replies[ReplyOf<Name> & keyof Replies]>;
export type WireReplyTo<Name extends RequestName> = WireOf<Replies[ReplyOf<Name> & keyof Replies]>;
