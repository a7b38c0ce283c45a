import { PickType } from '@/common/codes/AppEnumerations';
import { codeOf, listOf, message, record } from '@/model/decoding/record';
import { ValidationUtils as Check } from '@/model/decoding/ValidationUtils';

import { AdapterAvatarBackgroundGradient } from './users';

const eventInfo = record({
  away_team: Check.assertOptionalString,
  channel_id: Check.assertAnyInteger,
  channel_name: Check.assertOptionalString,
  event_fkey: Check.assertNonEmptyString,
  event_info: Check.assertOptionalString,
  event_start_timestamp_utc: Check.assertAnyInteger,
  home_team: Check.assertOptionalString,
  is_home_visually_first: Check.assertBoolean,
});

/** How the picks split between two options, in percent. Option 1 is the home side. */
export class AdapterQSMEventStatsGroupLine {
  static readonly decode = record({
    line_category: Check.assertPositiveIntegerOrZero,
    line_header: Check.assertOptionalString,
    option_name_1: Check.assertOptionalString,
    option_name_2: Check.assertOptionalString,
    option_value_1: Check.assertPositiveIntegerOrZero,
    option_value_2: Check.assertPositiveIntegerOrZero,
    skin: Check.assertPositiveIntegerOrZero,
  });
}
export interface StatsLine extends ReturnType<typeof AdapterQSMEventStatsGroupLine.decode> {}

export class AdapterQSMEventStatsGroup {
  static readonly decode = record({
    group_category: Check.assertPositiveIntegerOrZero,
    group_header: Check.assertOptionalString,
    lines: listOf(AdapterQSMEventStatsGroupLine.decode),
  });
}
export interface StatsLineGroup extends ReturnType<typeof AdapterQSMEventStatsGroup.decode> {}

export class AdapterQSMEventStatsProposal {
  static readonly decode = record({
    event_info: Check.assertNonEmptyString,
    event_fkey: Check.assertNonEmptyString,
    event_start_timestamp_utc: Check.assertPositiveInteger,
    market_name: Check.assertNonEmptyString,
    channel_id: Check.assertAnyInteger,
    market_fkey: Check.assertNonEmptyString,
    proposal_type: Check.assertPositiveInteger,
    proposal_fkey: Check.assertNonEmptyString,
    group_fkey: Check.assertOptionalString,
    selection_name: Check.assertNonEmptyString,
    total_social_coins_risk_amount: Check.assertPositiveIntegerOrZero,
    total_social_picks: Check.assertPositiveIntegerOrZero,
  });
}
export interface PopularProposal extends ReturnType<typeof AdapterQSMEventStatsProposal.decode> {}

export class AdapterQSMEventStatsProposalsGroup {
  static readonly decode = record({
    group_category: Check.assertPositiveIntegerOrZero,
    group_header: Check.assertOptionalString,
    proposals: listOf(AdapterQSMEventStatsProposal.decode),
  });
}
export interface PopularProposalGroup extends ReturnType<typeof AdapterQSMEventStatsProposalsGroup.decode> {}

export class AdapterQSMEventStatsFriendsAndFollowsProposal {
  static readonly decode = record({
    user_fkey: Check.assertNonEmptyString,
    username: Check.assertNonEmptyString,
    rpm_avatar_half_body: Check.assertOptionalString,
    rpm_bgcolor: Check.assertOptionalString,
    rpm_bg_gradient: AdapterAvatarBackgroundGradient.decode,
    player_level_icon: Check.assertNonEmptyString,
    event_fkey: Check.assertNonEmptyString,
    market_name: Check.assertNonEmptyString,
    market_fkey: Check.assertNonEmptyString,
    proposal_type: Check.assertPositiveInteger,
    proposal_fkey: Check.assertNonEmptyString,
    group_fkey: Check.assertOptionalString,
    relation: Check.assertPositiveIntegerOrZero,
    selection_name: Check.assertNonEmptyString,
    submission_stamp_millis_utc: Check.assertAnyInteger,
  });
}
export interface FriendProposal extends ReturnType<typeof AdapterQSMEventStatsFriendsAndFollowsProposal.decode> {}

export class AdapterQSMPopularParlayProposal {
  static readonly decode = record({
    event_info: Check.assertNonEmptyString,
    event_fkey: Check.assertNonEmptyString,
    event_start_timestamp_utc: Check.assertPositiveInteger,
    market_name: Check.assertNonEmptyString,
    market_note: Check.assertOptionalString,
    channel_id: Check.assertAnyInteger,
    market_fkey: Check.assertNonEmptyString,
    proposal_type: Check.assertPositiveInteger,
    proposal_fkey: Check.assertNonEmptyString,
    group_fkey: Check.assertOptionalString,
    selection_name: Check.assertNonEmptyString,
    channel_name: Check.assertNonEmptyString,
    sport_id: Check.assertPositiveInteger,
  });
}
export interface PopularParlayLeg extends ReturnType<typeof AdapterQSMPopularParlayProposal.decode> {}

export class AdapterQSMPopularParlay {
  static readonly decode = record({
    pick_type: codeOf(PickType),
    total_social_coins_risk_amount: Check.assertPositiveInteger,
    total_social_picks: Check.assertPositiveInteger,
    us_coeff: Check.assertAnyInteger,
    proposals: listOf(AdapterQSMPopularParlayProposal.decode),
  });
}
export interface PopularParlay extends ReturnType<typeof AdapterQSMPopularParlay.decode> {}

const totals = {
  total_social_picks: Check.assertPositiveIntegerOrZero,
  total_social_coins_risk_amount: Check.assertPositiveIntegerOrZero,
};

export class AdapterQSMEventStats {
  static readonly decode = record({ ...totals, info: eventInfo });
}
export interface PopularEvent extends ReturnType<typeof AdapterQSMEventStats.decode> {}

export class AdapterQSMGetEventStatsDetailResponse {
  static readonly decode = message('QSM__Get_Event_Stats_Detail__Response', {
    stats_event: record({ ...totals, groups: listOf(AdapterQSMEventStatsGroup.decode), info: eventInfo }),
    proposals_groups: listOf(AdapterQSMEventStatsProposalsGroup.decode),
    friends_and_follows_proposals: listOf(AdapterQSMEventStatsFriendsAndFollowsProposal.decode),
  });
}
export interface EventStatsDetail extends ReturnType<typeof AdapterQSMGetEventStatsDetailResponse.decode> {}

export class AdapterQSMGetTopEventStatsResponse {
  static readonly decode = message('QSM__Get_Top_Event_Stats__Response', {
    stats_events: listOf(AdapterQSMEventStats.decode),
    proposals_groups: listOf(AdapterQSMEventStatsProposalsGroup.decode),
    popular_parlays: listOf(AdapterQSMPopularParlay.decode),
  });
}
export interface TopEventStats extends ReturnType<typeof AdapterQSMGetTopEventStatsResponse.decode> {}
