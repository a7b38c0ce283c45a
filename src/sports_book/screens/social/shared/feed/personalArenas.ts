// The codes of these two arenas end with the user's id.

export const isFollowingsArena = (arenaCode: string) => arenaCode.includes('followings__qobj__sb_user_profile__');
export const isFriendsArena = (arenaCode: string) => arenaCode.includes('friends__qobj__sb_user_profile__');
