/*
 * Turns members into the records that the app decodes, from the standpoint of one viewer.
 * `portrait` holds the common fields, `shortUser` adds counts and access, and `user` adds the
 * details of a full profile. Picture URLs are built on the world's origin at the time of the call,
 * so records should be made when they are needed.
 */
import { SocialAccessLevel, SocialUserType } from '@/common/codes/SocialEnumerations';
import type { WireOf } from '@/model/decoding/record';
import type { AdapterQSMSocialConfig } from '@/model/social/socialConfig';
import type { AdapterQSMDataUserInfo, AdapterQSMSearchUserInfo } from '@/model/social/users';

import { emojis, gradients, levelNames } from './cast';
import type { Avatar, Member } from './Member';
import type { World } from '../World';

export const CONFIG_VERSION = 1;

export const pictureOf = (origin: string, name: string) => `${origin}/social/pictures/${name}.webp`;

/** The community as seen by one member or a signed-out visitor: relations and URLs depend on the viewer. */
export class View {
  constructor(
    readonly world: World,
    readonly me?: Member,
  ) {}

  get community() {
    return this.world.community;
  }

  picture(name: string) {
    return pictureOf(this.world.origin, name);
  }

  config(): WireOf<typeof AdapterQSMSocialConfig.decode> {
    return {
      config_version: CONFIG_VERSION,
      score_icon: this.picture('scoreFlame'),
      hit_rate_icon: this.picture('hitRate'),
      supported_emojis: emojis,
      rpm_bg_gradients: gradients.map((gradient) => this.gradient(gradient)),
      enable_pick_reactions: true,
      chat_token_endpoint: `${this.world.origin}/chat_token`,
    };
  }

  /** The fields shared by every record that shows a member. */
  portrait(member: Member) {
    // The first avatar is the selected one. A member without avatars gets empty picture URLs.
    const [avatar] = member.avatars;
    const pictures = avatar && this.avatar(avatar);
    return {
      user_fkey: member.key,
      username: member.username,
      user_type: member.isInfluencer
        ? SocialUserType.CONST__7132__INFLUENCER
        : SocialUserType.CONST__7131__ORDINARY_USER,
      rpm_avatar_half_body: pictures?.rpm_avatar_half_body ?? '',
      rpm_avatar_full_body: pictures?.avatar_url ?? '',
      rpm_bgcolor: member.gradient.colors[1],
      rpm_bg_gradient: this.gradient(member.gradient),
      player_level_icon: this.picture(`level${member.level}`),
      relation: member.relationTo(this.me),
    };
  }

  shortUser(member: Member): WireOf<typeof AdapterQSMSearchUserInfo.decode> {
    // Covers only blocks made by the viewer; being blocked by the member does not show here.
    const isBlocked = this.me?.blocked.has(member);
    return {
      ...this.portrait(member),
      count_followers: member.followers.size,
      count_following: member.following.size,
      access_level: isBlocked ? SocialAccessLevel.CONST__5079__BLOCKED : SocialAccessLevel.CONST__5070__DEFAULT,
    };
  }

  /**
   * Takes any iterable, so a member's sets can be passed directly.
   */
  shortUsers(members: Iterable<Member>) {
    return [...members].map((member) => this.shortUser(member));
  }

  user(member: Member): WireOf<typeof AdapterQSMDataUserInfo.decode> {
    const portrait = this.portrait(member);
    // Null at the highest level, which also makes the banner null. In the same way, level 1 has no
    // previous level.
    const next = this.level(member.level + 1);
    const channel = {
      link_text: 'Watch my picks',
      link_url: `${this.world.origin}/site/channel`,
      media_logo_url: this.picture('link'),
    };
    // `shortUser` repeats the portrait's fields with the same values and adds its own. The full
    // list of avatars goes only to the member it belongs to; others get an empty list.
    return {
      ...portrait,
      ...this.shortUser(member),
      first_name: '',
      last_name: '',
      privacy_level: member.privacy,
      rpm_avatar_nav_bar: portrait.rpm_avatar_half_body,
      rpm_avatars: member === this.me ? member.avatars.map((avatar) => this.avatar(avatar)) : [],
      count_friends: member.friends.length,
      bio: member.bio,
      media_links: member.isInfluencer ? [channel] : [],
      banner: next && { icon: next.icon, text: `Finish in the top 3 to reach <strong>${next.name}</strong>` },
      player_levels: { previous: this.level(member.level - 1), current: this.level(member.level)!, next },
      show_personal_pick_reactions: member.showsReactions,
    };
  }

  /** The app reads the pose and expression from the half-body URL. The pictures themselves do not change. */
  avatar({ figure, pose, expression }: Avatar) {
    // Only the parts that are set are spread in, because URLSearchParams would write a missing one
    // as the text "undefined". Figure 3 with the pose "wave" gives half3.webp?pose=wave, and
    // without either part the URL has no question mark.
    const query = new URLSearchParams({ ...(pose && { pose }), ...(expression && { expression }) }).toString();
    const [full, half] = [this.picture(`full${figure}`), this.picture(`half${figure}`)];
    return {
      avatar_url: full,
      rpm_avatar_full_body: this.picture(`standing${figure}`),
      rpm_avatar_half_body: query ? `${half}?${query}` : half,
      rpm_avatar_nav_bar: half,
    };
  }

  /**
   * Levels count from 1 and the names from 0, so level 1 is the first name. A level outside the
   * list gives null.
   */
  private level(level: number) {
    const name = levelNames[level - 1];
    return name ? { level, name, icon: this.picture(`level${level}`) } : null;
  }

  private gradient({ name, colors }: Member['gradient']) {
    // The second colour is also the plain background in `portrait`, so both change together.
    return { name, colors, modal_colors: [colors[1], '#151544'], sparkle: this.picture('sparkles') };
  }
}
