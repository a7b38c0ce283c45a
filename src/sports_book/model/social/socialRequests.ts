import type {
  SocialPrivacyLevel,
  SocialUserModifyRelationshipOperationCode,
  SocialUserRelationStatus,
} from '@/common/codes/SocialEnumerations';

import type { SocialReplies } from './socialReplies';

export interface ReportPeriod {
  /** 41102: a week, starting in US Eastern time. */
  readonly period_type: number;
  readonly anchor_stamp_seconds_utc: number;
  /** In periods from the anchor. */
  readonly offset: number;
}

/** One of the user's own picks by its id, or a feed pick by its key. */
export type PickReference = { readonly pick_id: string } | { readonly pick_fkey: string };

type NoFields = Record<never, never>;

/** The fields of every request to the social server. `since` is a page's number, from 1. */
export interface SocialRequests {
  QSM__Modify_Relationship__Request: {
    anchor_user_fkey: string;
    operation_code: SocialUserModifyRelationshipOperationCode;
  };
  QSM__Get_Activity_Feed_Data__Request: {
    arena_code: string;
    action_code: number;
    newest_known_feed_key: string;
    oldest_known_feed_key: string;
  };
  QSM__Get_User_Profile__Request: { anchor_user_fkey: string; provide_extended_info: true; legacy_username?: string };
  QSM__Update_User_Profile_V2__Request: {
    privacy_level?: SocialPrivacyLevel;
    show_personal_pick_reactions?: boolean;
    bio?: string;
    avatar_url?: string;
    rpm_id?: string;
    rpm_bg_gradient_name?: string;
    expression?: string;
    pose?: string;
  };
  QSM__Search_User__Request: { user_name_prefix: string; since: number; limit: number };
  QSM__Get_Users_For_Relationship__Request: { relation: SocialUserRelationStatus; since: number; limit: number };
  QSM__Get_Leaderboard__Request: { arena_code: string; period: ReportPeriod };
  QSM__Get_Activity_Feed_Meta__Request: { arena_code: string };
  QSM__Get_User_Badges__Request: { badge_code: string; anchor_user_fkey: string };
  QSM__Get_Player_Level_Leaderboard_V2__Request: { arena_code: string; period: ReportPeriod };
  QSM__Get_Suggested_Follows__Request: NoFields;
  QSM__Get_Event_Stats_Detail__Request: { event_fkey: string };
  QSM__Get_Top_Event_Stats__Request: NoFields;
  QSM__Get_Copy_Pick_Users__Request: { requestor_fkey: string; pick_fkey: string };
  QSM__Get_User_Pick_Engagement__Request: {
    requestor_fkey: string;
    pick_ids: readonly number[];
    start_stamp_millis_utc: number;
    end_stamp_millis_utc: number;
  };
  QSM__React_Pick__Request: PickReference & { emoji?: string; requestor_fkey: string; original_created: number };
  QSM__Get_Chat_Token__Request: { requestor_fkey: string };
  QSM__Get_Pick__Request: { requestor_fkey: string; pick_fkey: string; created_stamp_millis_utc: number };
}

export type SocialRequestName = keyof SocialRequests;

/** A request is answered by the reply class of the same name. */
export type SocialReplyName<Name extends SocialRequestName> = keyof SocialReplies &
  (Name extends `${infer Base}__Request` ? `${Base}__Response` : never);
