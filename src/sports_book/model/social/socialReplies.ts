/*
 * Maps the class name of each social server reply to the function that decodes it, so that one
 * lookup by name gives the decoder and, through the types at the end, the decoded and wire shapes.
 * Larger replies reuse the `decode` of their own module, and small ones are built in place with
 * `message`. There the key and the name given to `message` are two separate strings, so a rename
 * has to touch both. The request types derive their reply names from these keys, which therefore
 * have to keep the `__Response` ending.
 */
import { listOf, mapOf, message, type WireOf } from '@/model/decoding/record';
import { ValidationUtils as Check } from '@/model/decoding/ValidationUtils';

import { AdapterQSMGetUserProfileResponse } from './AdapterQSMGetUserProfileResponse';
import { AdapterQSMBadgeResponse } from './badges';
import { optional } from './checks';
import { AdapterQSMGetEventStatsDetailResponse, AdapterQSMGetTopEventStatsResponse } from './eventStats';
import { AdapterEmojiMapping, AdapterQSMQSMobileDataActivityFeedItem } from './feed';
import { AdapterQSMGetLeaderboardResponse, AdapterQSMGetPlayerLevelLeaderboardResponse } from './leaderboards';
import { AdapterQSMDataUserInfo, AdapterQSMSearchUserInfo } from './users';

/**
 * One decoder shared by the four replies that list users. They pass it by shorthand, so the
 * constant's name is also the field's name, and renaming it would change the field in all four.
 */
const users = listOf(AdapterQSMSearchUserInfo.decode);

/** The decoder of every reply class of the social server. */
export const socialReplies = {
  QSM__Modify_Relationship__Response: message('QSM__Modify_Relationship__Response', {
    /** The user who made the request. */
    observer_profile: AdapterQSMDataUserInfo.decode,
    anchor_profile: AdapterQSMDataUserInfo.decode,
  }),
  QSM__Get_Activity_Feed_Data__Response: message('QSM__Get_Activity_Feed_Data__Response', {
    data: listOf(AdapterQSMQSMobileDataActivityFeedItem.decode),
    merge_code: Check.assertPositiveIntegerOrZero,
  }),
  QSM__Get_User_Profile__Response: AdapterQSMGetUserProfileResponse.decode,
  QSM__Update_User_Profile_V2__Response: message('QSM__Update_User_Profile_V2__Response', {
    profile: AdapterQSMDataUserInfo.decode,
  }),
  QSM__Search_User__Response: message('QSM__Search_User__Response', { users }),
  QSM__Get_Users_For_Relationship__Response: message('QSM__Get_Users_For_Relationship__Response', { users }),
  QSM__Get_Leaderboard__Response: AdapterQSMGetLeaderboardResponse.decode,
  QSM__Get_Activity_Feed_Meta__Response: message('QSM__Get_Activity_Feed_Meta__Response', {
    newest_feed_key: Check.assertOptionalString,
  }),
  QSM__Get_User_Badges__Response: message('QSM__Get_User_Badges__Response', {
    badges: listOf(AdapterQSMBadgeResponse.decode),
  }),
  QSM__Get_Player_Level_Leaderboard_V2__Response: AdapterQSMGetPlayerLevelLeaderboardResponse.decode,
  QSM__Get_Suggested_Follows__Response: message('QSM__Get_Suggested_Follows__Response', { users }),
  QSM__Get_Event_Stats_Detail__Response: AdapterQSMGetEventStatsDetailResponse.decode,
  QSM__Get_Top_Event_Stats__Response: AdapterQSMGetTopEventStatsResponse.decode,
  QSM__Get_Copy_Pick_Users__Response: message('QSM__Get_Copy_Pick_Users__Response', {
    users,
    /** The number of users who copied the pick but are not listed. */
    hidden_copy_count: Check.assertPositiveIntegerOrZero,
  }),
  /** Both maps are keyed by pick id. */
  QSM__Get_User_Pick_Engagement__Response: message('QSM__Get_User_Pick_Engagement__Response', {
    reactions: mapOf(AdapterEmojiMapping.decode),
    copy_counters: mapOf(Check.assertPositiveIntegerOrZero),
  }),
  QSM__React_Pick__Response: message('QSM__React_Pick__Response', {
    /** Absent when the reaction was removed. */
    emoji: optional(Check.assertNonEmptyString),
    pick_fkey: Check.assertNonEmptyString,
  }),
  QSM__Get_Chat_Token__Response: message('QSM__Get_Chat_Token__Response', { token: Check.assertOptionalString }),
  QSM__Get_Pick__Response: message('QSM__Get_Pick__Response', { pick: AdapterQSMQSMobileDataActivityFeedItem.decode }),
};

/**
 * Taken from the value itself, so an entry added to the map is at once a legal name for the two
 * types below. `SocialReplyName` intersects with these keys, which turns a request without a
 * matching reply into `never`.
 */
export type SocialReplies = typeof socialReplies;
/**
 * The decoded result, worked out from the decoder's return type. For
 * `'QSM__Get_Chat_Token__Response'` it is an object with a `token`.
 */
export type SocialReply<Name extends keyof SocialReplies> = ReturnType<SocialReplies[Name]>;
/**
 * The same reply before decoding. It differs from `SocialReply` where a decoder renames a field: a
 * gradient's `modal_colors` on the wire is `modalColors` once decoded.
 */
export type SocialWireReply<Name extends keyof SocialReplies> = WireOf<SocialReplies[Name]>;
