import { SocialPrivacyLevel, SocialUserRelationStatus as Relation } from '@/common/codes/SocialEnumerations';
import { SocialUtils } from '@/model/social/SocialUtils';

import { gradients } from './cast';

export interface Avatar {
  /** The number in the file names of the avatar's pictures. */
  readonly figure: number;
  readonly pose?: string;
  readonly expression?: string;
}

/** A member of the community: a simulated player or the owner of an account. */
export class Member {
  readonly key: string;
  bio = '';
  level = 1;
  isInfluencer = false;
  /** The share of picks won before this day. Undefined for a new member, who has no history. */
  skill?: number;
  gradient: (typeof gradients)[number] = gradients[4];
  /** The selected avatar comes first. */
  avatars: readonly Avatar[] = [];
  privacy = SocialPrivacyLevel.CONST__6601__LIMITED;
  showsReactions = true;
  /** Counted among a pick's copiers, but not listed. */
  hidesCopies = false;
  readonly following = new Set<Member>();
  readonly followers = new Set<Member>();
  readonly blocked = new Set<Member>();

  constructor(private readonly identity: { readonly id: number; readonly username: string }) {
    this.key = SocialUtils.toValidUserFkey(identity.id);
  }

  get id() {
    return this.identity.id;
  }

  get username() {
    return this.identity.username;
  }

  get friends() {
    return [...this.following].filter((other) => this.followers.has(other));
  }

  follow(other: Member) {
    this.following.add(other);
    other.followers.add(this);
  }

  unfollow(other: Member) {
    this.following.delete(other);
    other.followers.delete(this);
  }

  /** This member's relation to the viewer. */
  relationTo(viewer: Member | undefined) {
    const [isFollowed, follows] = viewer ? [this.followers.has(viewer), this.following.has(viewer)] : [];
    if (isFollowed) return follows ? Relation.CONST__4233__FRIEND : Relation.CONST__4232__FOLLOWING;
    return follows ? Relation.CONST__4231__FOLLOWER : Relation.CONST__4239__NONE;
  }
}
