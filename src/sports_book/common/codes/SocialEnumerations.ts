// Codes shared with the social server.

export enum SocialUserModifyRelationshipOperationCode {
  CONST__3861__BLOCK_USER = 3861,
  CONST__3862__UNBLOCK_USER = 3862,
  CONST__3863__AUTO_FOLLOW_USER = 3863,
  CONST__3864__UNFOLLOW_USER = 3864,
}

export enum SocialAccessLevel {
  CONST__5070__DEFAULT = 5070,
  CONST__5079__BLOCKED = 5079,
}

/** Who sees cash picks: nobody (limited) or friends. The app never sets "restricted". */
export enum SocialPrivacyLevel {
  CONST__6601__LIMITED = 6601,
  CONST__6602__FRIENDS_ONLY = 6602,
  CONST__6603__RESTRICTED = 6603,
}

/** Another user's relation to the signed-in user. */
export enum SocialUserRelationStatus {
  CONST__4231__FOLLOWER = 4231,
  CONST__4232__FOLLOWING = 4232,
  CONST__4233__FRIEND = 4233,
  CONST__4239__NONE = 4239,
}

export enum SocialUserType {
  CONST__7130__UNKNOWN = 7130,
  CONST__7131__ORDINARY_USER = 7131,
  CONST__7132__INFLUENCER = 7132,
}

export enum StakeCategory {
  CONST__2901__DEFAULT = 2901,
  CONST__2909__HIGH_STAKE = 2909,
}

export enum PlayerLevelLeaderboardUpgrading {
  SAME = 0,
  PROMOTION = 1,
  RELEGATION = 2,
}
