import { SocialAccessLevel, SocialUserRelationStatus as Relation } from '@/common/codes/SocialEnumerations';
import { SocialUtils } from '@/model/social/SocialUtils';
import type { ShortUser } from '@/model/social/users';
import type { SocialFeedAPI } from '@/server/social/SocialFeedAPI';

/** Which button the rows of a list have. */
export enum UserRowType {
  BLOCK = 0,
  FOLLOW = 1,
}

export interface RowAction {
  readonly label: string;
  readonly buttonType: 'primary' | 'secondary';
  readonly request: keyof typeof SocialFeedAPI & `safeBlocking${string}User`;
  /** What the row shows from the press on. A refused request does not undo it; the error dialog reports the failure. */
  readonly changes: (user: ShortUser) => Partial<ShortUser>;
}

const actions = {
  follow: {
    label: 'Follow',
    buttonType: 'primary',
    request: 'safeBlockingFollowUser',
    changes: (user) => ({ relation: Relation.CONST__4232__FOLLOWING, count_followers: user.count_followers + 1 }),
  },
  unfollow: {
    label: 'Unfollow',
    buttonType: 'secondary',
    request: 'safeBlockingUnFollowUser',
    changes: (user) => ({ relation: Relation.CONST__4239__NONE, count_followers: user.count_followers - 1 }),
  },
  block: {
    label: 'Block',
    buttonType: 'primary',
    request: 'safeBlockingBlockUser',
    changes: () => ({ access_level: SocialAccessLevel.CONST__5079__BLOCKED }),
  },
  unblock: {
    label: 'Unblock',
    buttonType: 'secondary',
    request: 'safeBlockingUnBlockUser',
    changes: () => ({ access_level: SocialAccessLevel.CONST__5070__DEFAULT }),
  },
} satisfies Record<string, RowAction>;

/** Label and request come from one entry, so a button always sends the operation that it names. */
export function rowActionOf(type: UserRowType, { relation, access_level }: ShortUser): RowAction {
  if (type === UserRowType.BLOCK) return SocialUtils.checkIsUserBlocked(access_level) ? actions.unblock : actions.block;
  return SocialUtils.checkIsFriendshipRelated(relation) ? actions.unfollow : actions.follow;
}
