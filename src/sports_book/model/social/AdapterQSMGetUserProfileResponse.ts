import { listOf, message, nullable, record, withDefault } from '@/model/decoding/record';
import { ValidationUtils as Check } from '@/model/decoding/ValidationUtils';

import { AdapterQSMBadgeResponse, AdapterUserProfileBadgeBanner } from './badges';
import { AdapterQSMQSMobileDataActivityFeedItem } from './feed';
import { AdapterQSMDataUserInfo, AdapterQSMSearchUserInfo } from './users';
import { AdapterQSMUserStatsResponse } from './userStats';

const shortUsers = listOf(AdapterQSMSearchUserInfo.decode);
const followList = withDefault(record({ users: nullable(shortUsers) }), { users: [] });

/** Everything that a player's profile shows. */
export class AdapterQSMGetUserProfileResponse {
  static readonly decode = message('QSM__Get_User_Profile__Response', {
    profile: AdapterQSMDataUserInfo.decode,
    user_stats_response: AdapterQSMUserStatsResponse.decode,
    feed_response: record({
      data: listOf(AdapterQSMQSMobileDataActivityFeedItem.decode),
      merge_code: Check.assertPositiveIntegerOrZero,
      arena_code: Check.assertNonEmptyString,
    }),
    following: followList,
    followers: followList,
    shared_connections: withDefault(record({ top_users: shortUsers, count_total: Check.assertPositiveIntegerOrZero }), {
      top_users: [],
      count_total: 0,
    }),
    badges: listOf(AdapterQSMBadgeResponse.decode),
    badge_banner_data: listOf(AdapterUserProfileBadgeBanner.decode),
  });
}
export interface UserProfileReply extends ReturnType<typeof AdapterQSMGetUserProfileResponse.decode> {}
