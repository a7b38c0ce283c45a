import {
  SocialAccessLevel,
  SocialUserRelationStatus as Relation,
  SocialUserType,
} from '@/common/codes/SocialEnumerations';

const USER_PREFIX = 'qobj__sb_user_profile__';
const PICK_PREFIX = 'qobj__sb_user_pick__';

/** Helpers for the social server's user and pick keys, and small predicates on its records. */
export const SocialUtils = {
  toValidUserFkey: (user: number | string) => (typeof user === 'number' ? USER_PREFIX + user : user),
  toValidUserId: (userKey: string) => Number(userKey.replace(USER_PREFIX, '')),
  isValidUserFKey: (text: string) => text.startsWith(USER_PREFIX),
  toValidPickFkey: (pick: string) => (pick.startsWith(PICK_PREFIX) ? pick : PICK_PREFIX + pick),
  isValidPickId: (text: string) => /^\d+$/.test(text),

  checkIsUserFriend: (relation: number) => relation === Relation.CONST__4233__FRIEND,
  checkIsUserFollower: (relation: number) => relation === Relation.CONST__4231__FOLLOWER,
  checkIsUserFollowing: (relation: number) => relation === Relation.CONST__4232__FOLLOWING,
  checkIsUserNotRelated: (relation: number) => relation === Relation.CONST__4239__NONE,
  /** Whether the signed-in user follows the other one; being followed is not enough. */
  checkIsFriendshipRelated: (relation: number) =>
    SocialUtils.checkIsUserFriend(relation) || SocialUtils.checkIsUserFollowing(relation),
  checkIsUserBlocked: (accessLevel: number) => accessLevel === SocialAccessLevel.CONST__5079__BLOCKED,
  isUnranked: (rank: number) => rank < 1,
  isInfluencer: (userType: number) => userType === SocialUserType.CONST__7132__INFLUENCER,

  /** Falls back to the first gradient when the name is missing or unknown. */
  getGradientConfigWithName: <Gradient extends { readonly name: string }>(
    gradients: readonly Gradient[],
    name?: string,
  ): Gradient | undefined => gradients.find((gradient) => gradient.name === name) ?? gradients[0],
};
