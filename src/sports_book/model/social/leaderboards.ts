import { listOf, message, nullIfFalsy, record } from '@/model/decoding/record';
import { ValidationUtils as Check } from '@/model/decoding/ValidationUtils';

import { validate_UserType } from './checks';
import { AdapterAvatarBackgroundGradient, AdapterQSMDataUserInfo } from './users';

export class AdapterQSMLeaderboardReport {
  static readonly decode = record({
    period_start_stamp_seconds_utc: Check.assertPositiveInteger,
    period_visual_start_date: Check.assertNonEmptyString,
    period_visual_end_date: Check.assertNonEmptyString,
    /** Anchor and offset are sent back with the next request; earlier weeks have negative offsets. */
    report_anchor_stamp_seconds_utc: Check.assertPositiveInteger,
    report_anchor_offset: Check.assertAnyInteger,
    has_prev: Check.assertBoolean,
    has_next: Check.assertBoolean,
  });
}
export interface LeaderboardPeriod extends ReturnType<typeof AdapterQSMLeaderboardReport.decode> {}

export class AdapterQSMDataLeaderboardItem {
  static readonly decode = record({
    user_fkey: Check.assertNonEmptyString,
    username: Check.assertNonEmptyString,
    rpm_avatar_half_body: Check.assertOptionalString,
    rpm_avatar_full_body: Check.assertOptionalString,
    rpm_bgcolor: Check.assertOptionalString,
    rpm_bg_gradient: AdapterAvatarBackgroundGradient.decode,
    social_amount_won: Check.assertPositiveIntegerOrZero,
    rank: Check.assertAnyInteger,
    relation: Check.assertPositiveIntegerOrZero,
    badge_icon_url: Check.assertOptionalString,
    player_level_icon: Check.assertNonEmptyString,
    /** In percent. */
    hit_rate: Check.assertPositiveFloatOrNull,
    user_type: validate_UserType,
    score: nullIfFalsy(Check.assertOptionalString),
  });
}
export interface LeaderboardRow extends ReturnType<typeof AdapterQSMDataLeaderboardItem.decode> {}

export class AdapterQSMDataPlayerLevelLeaderboardItem {
  static readonly decode = record({
    user_fkey: Check.assertNonEmptyString,
    username: Check.assertNonEmptyString,
    social_amount_won: Check.assertPositiveIntegerOrZero,
    rank: Check.assertAnyInteger,
    relation: Check.assertPositiveIntegerOrZero,
    upgrading: Check.assertPositiveIntegerOrZero,
    hit_rate: Check.assertPositiveFloatOrNull,
    score: nullIfFalsy(Check.assertOptionalString),
  });
}
export interface LevelLeagueRow extends ReturnType<typeof AdapterQSMDataPlayerLevelLeaderboardItem.decode> {}

export class AdapterPlayerLevelsBanner {
  static readonly decode = record({
    arena_code: Check.assertNonEmptyString,
    maximized_banners: listOf(record({ icon_url: Check.assertNonEmptyString, title: Check.assertNonEmptyString })),
    maximized_text: Check.assertNonEmptyString,
    maximized_title: Check.assertNonEmptyString,
    minimized_banner: record({ text: Check.assertNonEmptyString, title: Check.assertNonEmptyString }),
  });
}
export interface LevelLeagueBanner extends ReturnType<typeof AdapterPlayerLevelsBanner.decode> {}

export class AdapterQSMGetLeaderboardResponse {
  static readonly decode = message('QSM__Get_Leaderboard__Response', {
    arena_code: Check.assertNonEmptyString,
    data: listOf(AdapterQSMDataLeaderboardItem.decode),
    period_meta: AdapterQSMLeaderboardReport.decode,
    profile: nullIfFalsy(AdapterQSMDataUserInfo.decode),
    current_user: nullIfFalsy(AdapterQSMDataLeaderboardItem.decode),
  });
}
export interface Leaderboard extends ReturnType<typeof AdapterQSMGetLeaderboardResponse.decode> {}

export class AdapterQSMGetPlayerLevelLeaderboardResponse {
  static readonly decode = message('QSM__Get_Player_Level_Leaderboard_V2__Response', {
    arena_code: Check.assertNonEmptyString,
    top_users: listOf(AdapterQSMDataPlayerLevelLeaderboardItem.decode),
    middle_users: listOf(AdapterQSMDataPlayerLevelLeaderboardItem.decode),
    bottom_users: listOf(AdapterQSMDataPlayerLevelLeaderboardItem.decode),
    period_meta: AdapterQSMLeaderboardReport.decode,
    profile: nullIfFalsy(AdapterQSMDataUserInfo.decode),
    current_user: nullIfFalsy(AdapterQSMDataPlayerLevelLeaderboardItem.decode),
    player_level_leaderboard_banner: AdapterPlayerLevelsBanner.decode,
  });
}
export interface LevelLeague extends ReturnType<typeof AdapterQSMGetPlayerLevelLeaderboardResponse.decode> {}
