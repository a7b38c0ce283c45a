/*
 * Holds the handlers of the core protocol in two tables, one for anybody and one for signed-in
 * players. The answer function in core.ts looks a handler up by its key and calls it with the
 * request and a call object. Handlers mostly pass the work on to the world or to a report function
 * and return the fields of the reply. Data beside the reply, such as feed updates, goes into the
 * slots of the call.
 */
import type { FeedSyncCode } from '@/common/codes/ServerEnumerations';
import type { RequestName, WireReplyTo } from '@/model/protocol/replies';
import type { DataReq__SB_PlacePickRequest } from '@/model/protocol/requestData';
import type { FeedMeta } from '@/server/api/CommonUtils';
import type { WireSlots } from '@test/fixtures/replies';

import { shopMessages } from './shopMessages';
import { BUILD } from './statusReplies';
import { subjectLines } from './support';
import type { Account } from '../accounts/Account';
import { referralReport } from '../accounts/referralReport';
import { feedOfProposals, syncFeed } from '../feed/feedSync';
import { type PodsQuery, podsReport } from '../ledger/podsReport';
import { type TransactionsQuery, transactionsReport } from '../ledger/transactions';
import { proposalKeysOf } from '../picks/Book';
import { type PicksQuery, picksReport } from '../picks/picksReport';
import type { World } from '../World';

/** The reply to a request, without its class name. */
export type Fields<Name extends RequestName> = Omit<WireReplyTo<Name>, '__object_class_name'>;

/**
 * QCM__Ping__Request gives Ping. The satisfies clause after privateMessages builds on this: a
 * request name with a handler in neither table fails to compile.
 */
type KeyOf<Name> = Name extends `QCM__${infer Key}__Request` ? Key : never;

/**
 * Built anew for each request, so what a handler writes to the slots belongs to one reply.
 */
export interface CoreCall {
  readonly world: World;
  /** Identifies the installation of the app, whoever is signed in. */
  readonly installToken: string;
  /** Handlers add extra data for the reply here. It is sent even if the handler then throws a `Refusal`. */
  readonly slots: WireSlots;
}

export interface PrivateCall extends CoreCall {
  readonly account: Account;
}

/** Keyed by the name between "QCM__" and "__Request". A handler returns its reply's fields or throws a `Refusal`. */
export const publicMessages = {
  Ping: (_: object, { world }: CoreCall): Fields<'QCM__Ping__Request'> => ({
    data: {
      min_app_build: 1,
      server_build: BUILD,
      server_timestamp: world.clock.now,
      server_instance_info: 'local',
      usa_state_restrictions: world.restrictions,
      core_sever_public_endpoint: '',
      core_sever_private_endpoint: '',
      proposals_feed_endpoint: '',
      device_location_vendor: world.location.vendor,
      is_alt_prop_button_enabled: true,
    },
  }),

  // The feed travels in the slots, which is why the message itself has no fields.
  Public_Feed_Sync({ code, subfeed_meta }: { code: FeedSyncCode; subfeed_meta: FeedMeta }, { world, slots }: CoreCall) {
    Object.assign(slots, syncFeed(code, subfeed_meta, world));
    return {};
  },

  Upload_Mobile_Log({ winfo }: { winfo: string }, { world }: CoreCall) {
    world.uploadedLogs.push(winfo);
    return {};
  },

  // The track is JSON inside a string. If its user, state or code is missing, the reply falls back
  // to the state set in world.location.
  Register_Radar_SDK_CallBack_Data: (
    { raw_sdk_data_encoded_as_string: track }: { raw_sdk_data_encoded_as_string: string },
    { world }: CoreCall,
  ): Fields<'QCM__Register_Radar_SDK_CallBack_Data__Request'> => ({
    usa_state_code: JSON.parse(track).user?.state?.code ?? world.location.state,
    usa_state_code_source: 'local',
  }),

  Get_Public_Fantasy_Feed_Snapshot: () => ({}),
};

export const privateMessages = {
  ...shopMessages,

  // Needs no fields: answer in core.ts adds the profile to the slots when the app's version
  // differs from the account's.
  Refresh_User_Profile: () => ({}),

  Get_Contact_US_Subject_Line: (): Fields<'QCM__Get_Contact_US_Subject_Line__Request'> => ({
    subject_lines: subjectLines,
  }),

  // The value that open returns ends the URL, so the link itself leads back to the player.
  Initiate_TOU_Session: (_: object, { world, account }: PrivateCall): Fields<'QCM__Initiate_TOU_Session__Request'> => ({
    tou_session_enter_url: `${world.origin}/u/tou_session/${world.pageSessions.open(account)}`,
  }),

  Place_Pick(
    cart: DataReq__SB_PlacePickRequest,
    { world, account, slots }: PrivateCall,
  ): Fields<'QCM__Place_Pick__Request'> {
    // Has to come before place, which may throw a Refusal. The app then still receives the feed
    // data of the proposals in its cart along with the error.
    Object.assign(slots, feedOfProposals(proposalKeysOf(cart), world).slots);
    // The book returns the picks and the status fields in one object, while this reply wants them
    // side by side.
    const { picks, ...status } = world.book.place(account, cart);
    return { picks, place_picks_operation_status: status };
  },

  Get_Picks_Report: (query: PicksQuery, { world, account }: PrivateCall): Fields<'QCM__Get_Picks_Report__Request'> =>
    picksReport(query, account, world),

  Get_Referral_Report: (_: object, { world, account }: PrivateCall): Fields<'QCM__Get_Referral_Report__Request'> =>
    referralReport(account, world),

  Get_Transactions_Report: (
    query: TransactionsQuery,
    { world, account }: PrivateCall,
  ): Fields<'QCM__Get_Transactions_Report__Request'> => transactionsReport(query, account, world),

  Get_Pods_Report: (query: PodsQuery, { world, account }: PrivateCall): Fields<'QCM__Get_Pods_Report__Request'> =>
    podsReport(query, account, world),
} satisfies Record<Exclude<KeyOf<RequestName>, keyof typeof publicMessages>, unknown>;
