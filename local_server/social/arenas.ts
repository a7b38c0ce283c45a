import { SocialUtils } from '@/model/social/SocialUtils';

import type { Member } from './Member';
import { pictureOf } from './View';

export const HIGH_STAKES = 'high_stakes';

/** The tabs of the activity feed and the leaderboards. The app recognises the two personal ones by their codes. */
export function arenasOf(origin: string, userId?: number) {
  const arena = (arena_code: string, arena_name: string, picture: string) => ({
    arena_code,
    arena_name,
    arena_icon_url: pictureOf(origin, picture),
    arena_icon_v2_url: '',
    icon_active: pictureOf(origin, `${picture}Active`),
    icon_inactive: pictureOf(origin, `${picture}Inactive`),
  });
  const user = userId && SocialUtils.toValidUserFkey(userId);
  return [
    arena('global', 'Global', 'arenaGlobal'),
    ...(user ? [arena(`followings__${user}`, 'Following', 'arenaFollowing')] : []),
    ...(user ? [arena(`friends__${user}`, 'Friends', 'arenaFriends')] : []),
    arena(HIGH_STAKES, 'High Stakes', 'arenaHighStakes'),
  ];
}

/** The arena of one member's picks. */
export const arenaOfMember = (member: Member) => `picks__${member.key}`;

/** Whether a member belongs to an arena, from the point of view of `me`. */
export function isInArena(code: string, member: Member, me: Member | undefined) {
  if (code.startsWith('followings__')) return !!me?.following.has(member);
  if (code.startsWith('friends__')) return !!me?.following.has(member) && me.followers.has(member);
  return !code.startsWith('picks__') || code === arenaOfMember(member);
}
