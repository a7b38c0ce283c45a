import {
  type SocialPrivacyLevel,
  SocialUserModifyRelationshipOperationCode as Operation,
  type SocialUserRelationStatus,
} from '@/common/codes/SocialEnumerations';
import type { PickReference, ReportPeriod, SocialRequests } from '@/model/social/socialRequests';
import { storeIfSameSession } from '@/server/api/SessionGuard';
import { CoreGetEventStatsAction } from '@/store/actions/serverState';
import { SocialSetMultipleProfilesAction, SocialSetUserAction } from '@/store/actions/social';
import { AppStore } from '@/store/AppStore';
import { SocialSelectors } from '@/store/selectors/SocialSelectors';

import { type SendSocial, SocialApiCore } from './SocialApiCore';

const SEARCH_PAGE_SIZE = 20;
export const FOLLOW_PAGE_SIZE = 40;

const {
  safeExecuteBlockingRequest: blocking,
  safeExecuteBlockingTransparentNoErrorModalRequest: transparent,
  safeExecuteBackgroundRequest: background,
} = SocialApiCore;

const ownUserKey = () => SocialSelectors.combinedAuthenticatedUserProfile(AppStore.staticGetState()).user_fkey;

/** The keys of the profiles that a follow, block or edit has changed, in that order. Keys can repeat. */
const changedProfiles: string[] = [];

const modifyRelationship = (operation_code: Operation) => (anchor_user_fkey: string) =>
  storeIfSameSession(
    blocking({ __object_class_name: 'QSM__Modify_Relationship__Request', anchor_user_fkey, operation_code }),
    (result) => {
      SocialSetMultipleProfilesAction.dispatchSetSocialMultipleProfiles(result);
      if (!result.error) changedProfiles.push(anchor_user_fkey, ownUserKey());
    },
  );

const updateProfile = (send: SendSocial, changes: SocialRequests['QSM__Update_User_Profile_V2__Request']) =>
  storeIfSameSession(send({ __object_class_name: 'QSM__Update_User_Profile_V2__Request', ...changes }), (result) => {
    SocialSetUserAction.dispatchSetSocialUser(result);
    if (!result.error) changedProfiles.push(ownUserKey());
  });

const activityFeed =
  (send: SendSocial) =>
  (action_code: number, newest_known_feed_key: string, oldest_known_feed_key: string, arena_code: string) =>
    send({
      __object_class_name: 'QSM__Get_Activity_Feed_Data__Request',
      arena_code,
      action_code,
      newest_known_feed_key,
      oldest_known_feed_key,
    });

const leaderboard = (send: SendSocial) => (arena_code: string, period: ReportPeriod) =>
  send({ __object_class_name: 'QSM__Get_Leaderboard__Request', arena_code, period });

const levelLeague = (send: SendSocial) => (arena_code: string, period: ReportPeriod) =>
  send({ __object_class_name: 'QSM__Get_Player_Level_Leaderboard_V2__Request', arena_code, period });

const topEventStats = (send: SendSocial) => () => send({ __object_class_name: 'QSM__Get_Top_Event_Stats__Request' });

/** Every request to the social server. */
export const SocialFeedAPI = {
  safeBlockingFollowUser: modifyRelationship(Operation.CONST__3863__AUTO_FOLLOW_USER),
  safeBlockingUnFollowUser: modifyRelationship(Operation.CONST__3864__UNFOLLOW_USER),
  safeBlockingBlockUser: modifyRelationship(Operation.CONST__3861__BLOCK_USER),
  safeBlockingUnBlockUser: modifyRelationship(Operation.CONST__3862__UNBLOCK_USER),

  safeBackgroundGetUserProfile(anchor_user_fkey: string, legacy_username?: string) {
    const changesBefore = changedProfiles.length;
    return storeIfSameSession(
      background({
        __object_class_name: 'QSM__Get_User_Profile__Request',
        anchor_user_fkey,
        provide_extended_info: true,
        legacy_username,
      }),
      ({ response }) => {
        if (!response) return;
        // The reply may not know a change that was made after the request.
        const hasChanged = changedProfiles.includes(anchor_user_fkey, changesBefore);
        const stored = SocialSelectors.users(AppStore.staticGetState())[anchor_user_fkey];
        const profile = (hasChanged && stored?.profile) || response.profile;
        SocialSetUserAction.dispatchGetSocialUser({ ...response, profile });
      },
    );
  },

  safeBlockingRequestActivityFeed: activityFeed(transparent),
  safeBackgroundRequestActivityFeed: activityFeed(background),

  safeBackgroundUpdateProfilePrivacyLevel: (privacy_level: SocialPrivacyLevel) =>
    updateProfile(background, { privacy_level }),
  safeBackgroundUpdateProfileReactions: (show_personal_pick_reactions: boolean) =>
    updateProfile(background, { show_personal_pick_reactions }),
  safeBlockingUpdateProfileBio: (bio: string) => updateProfile(blocking, { bio }),
  safeBlockingUpdateProfileAvatar: (avatar_url: string, rpm_id?: string) =>
    updateProfile(blocking, { avatar_url, rpm_id }),
  safeBlockingUpdateProfileAvatarCustomization: (
    avatar_url: string,
    rpm_bg_gradient_name: string | undefined,
    expression: string,
    pose: string,
  ) => updateProfile(blocking, { avatar_url, rpm_bg_gradient_name, expression, pose }),

  /** @param since the page's number, from 1 */
  safeBackgroundSearchUsers: (user_name_prefix: string, since: number) =>
    background({ __object_class_name: 'QSM__Search_User__Request', user_name_prefix, since, limit: SEARCH_PAGE_SIZE }),

  /** @param since the page's number, from 1 */
  safeBackgroundGetUsersForRelation: (relation: SocialUserRelationStatus, since: number) =>
    background({
      __object_class_name: 'QSM__Get_Users_For_Relationship__Request',
      relation,
      since,
      limit: FOLLOW_PAGE_SIZE,
    }),

  safeBackgroundGetActivityFeedMeta: (arena_code: string) =>
    background({ __object_class_name: 'QSM__Get_Activity_Feed_Meta__Request', arena_code }),

  safeBlockingGetLeaderboard: leaderboard(blocking),
  safeBackgroundGetLeaderboard: leaderboard(background),

  safeBlockingGetBadgeExtendedInfo: (anchor_user_fkey: string, badge_code: string) =>
    blocking({ __object_class_name: 'QSM__Get_User_Badges__Request', badge_code, anchor_user_fkey }),

  safeGetPlayerLevelsLeaderboard: levelLeague(blocking),
  safeGetPlayerLevelsLeaderboardInBackground: levelLeague(transparent),

  safeBackgroundGetSuggestedFollowers: () => background({ __object_class_name: 'QSM__Get_Suggested_Follows__Request' }),

  safeBackgroundGetEventStats: (event_fkey: string) =>
    storeIfSameSession(
      background({ __object_class_name: 'QSM__Get_Event_Stats_Detail__Request', event_fkey }),
      (result) => {
        if (!result.error) CoreGetEventStatsAction.dispatchGetEventStats(result.response);
      },
    ),

  safeBlockingGetTopEventStats: topEventStats(transparent),
  safeBackgroundGetTopEventStats: topEventStats(background),

  safeBackgroundGetPickCopyUsers: (requestor_fkey: string, pick_fkey: string) =>
    background({ __object_class_name: 'QSM__Get_Copy_Pick_Users__Request', requestor_fkey, pick_fkey }),

  safeBackgroundGetPickEngagement: (
    pick_ids: readonly number[],
    start_stamp_millis_utc: number,
    end_stamp_millis_utc: number,
  ) =>
    background({
      __object_class_name: 'QSM__Get_User_Pick_Engagement__Request',
      requestor_fkey: ownUserKey(),
      pick_ids,
      start_stamp_millis_utc,
      end_stamp_millis_utc,
    }),

  /** Throws on failure. The token is only for the chat manager: it is neither stored nor logged. */
  backgroundGetChatToken: () =>
    SocialApiCore.executeBackgroundRequest({
      __object_class_name: 'QSM__Get_Chat_Token__Request',
      requestor_fkey: ownUserKey(),
      localMeta: { forceAttemptToChatEndpoint: true },
    }),

  safeBlockingGetPickData: (pick_fkey: string, created_stamp_millis_utc: number) =>
    transparent({
      __object_class_name: 'QSM__Get_Pick__Request',
      requestor_fkey: ownUserKey(),
      pick_fkey,
      created_stamp_millis_utc,
    }),

  /** Without an emoji, removes the user's reaction. The caller has already updated the store. */
  safeBackgroundReactToPick: (pick: PickReference, original_created: number, emoji?: string) =>
    background({
      __object_class_name: 'QSM__React_Pick__Request',
      ...pick,
      emoji,
      requestor_fkey: ownUserKey(),
      original_created,
    }),
};
