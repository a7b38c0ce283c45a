// The codes of these two arenas go on with the user's id.

export const isFollowingsArena = (arenaCode: string) => arenaCode.includes('followings__qobj__sb_user_profile__');
export const isFriendsArena = (arenaCode: string) => arenaCode.includes('friends__qobj__sb_user_profile__');
