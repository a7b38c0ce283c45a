/*
 * Decodes the two shapes in which users arrive, the full profile and the short row for lists,
 * along with the parts they are made of. Each adapter class holds one static `decode`, and the
 * interface after it is derived from that function's return type, so a field is changed in the
 * `record` call alone. The parts stand first because a static initializer runs when its class is
 * evaluated: a `decode` that referred to a class or constant further down would throw while the
 * module loads.
 */
import { from, listOf, nullIfFalsy, record } from '@/model/decoding/record';
import { ValidationUtils as Check } from '@/model/decoding/ValidationUtils';

import { validate_SocialAccessLevel, validate_SocialPrivacyLevel, validate_UserType } from './checks';

export class AdapterAvatarBackgroundGradient {
  /**
   * Two fields are renamed on the way in: `from` takes the server's name and the key is the name
   * the app sees. Code that handles undecoded data has to use `modal_colors` and `sparkle`.
   */
  static readonly decode = record({
    name: Check.assertNonEmptyString,
    colors: listOf(Check.assertNonEmptyString),
    modalColors: from('modal_colors', listOf(Check.assertNonEmptyString)),
    /** The image shown on top of the avatar. */
    sparkles: from('sparkle', Check.assertNonEmptyString),
  });
}
export interface AvatarBackgroundGradient extends ReturnType<typeof AdapterAvatarBackgroundGradient.decode> {}

/** An avatar made with the third-party avatar creator. */
export class AdapterRPMAvatar {
  /**
   * All four are required here, while the profile's own `rpm_avatar_…` fields are optional: a user
   * may lack an avatar, but a listed one is complete.
   */
  static readonly decode = record({
    avatar_url: Check.assertNonEmptyString,
    rpm_avatar_full_body: Check.assertNonEmptyString,
    rpm_avatar_half_body: Check.assertNonEmptyString,
    rpm_avatar_nav_bar: Check.assertNonEmptyString,
  });
}
export interface RPMAvatar extends ReturnType<typeof AdapterRPMAvatar.decode> {}

export class AdapterQSMDataMediaLink {
  /**
   * Text, target and logo are each required, so a link can be drawn without fallbacks.
   */
  static readonly decode = record({
    link_text: Check.assertNonEmptyString,
    link_url: Check.assertNonEmptyString,
    media_logo_url: Check.assertNonEmptyString,
  });
}
export interface MediaLink extends ReturnType<typeof AdapterQSMDataMediaLink.decode> {}

export class AdapterPlayerLevel {
  /**
   * Zero is accepted as a `level`, so a truthiness test on it would mistake that level for a
   * missing one.
   */
  static readonly decode = record({
    level: Check.assertPositiveIntegerOrZero,
    name: Check.assertNonEmptyString,
    icon: Check.assertNonEmptyString,
  });
}
export interface PlayerLevel extends ReturnType<typeof AdapterPlayerLevel.decode> {}

/**
 * The user's level and its neighbours. `nullIfFalsy` turns a falsy neighbour into null, which
 * leaves room for a level with nothing before or after it, while `current` has to be present.
 */
const playerLevels = record({
  previous: nullIfFalsy(AdapterPlayerLevel.decode),
  current: AdapterPlayerLevel.decode,
  next: nullIfFalsy(AdapterPlayerLevel.decode),
});

/**
 * The profile wraps this in `nullIfFalsy`, so a user has either no banner, as null, or one with
 * both icon and text.
 */
const levelBanner = record({ icon: Check.assertNonEmptyString, text: Check.assertNonEmptyString });

/** A user's profile as the signed-in user sees it. */
export class AdapterQSMDataUserInfo {
  /**
   * The gradient is required even for a user whose avatar fields are missing. `relation` is
   * checked as an integer from 0 up and not against a list of codes, so its readers have to be
   * ready for a value they do not know.
   */
  static readonly decode = record({
    first_name: Check.assertOptionalString,
    last_name: Check.assertOptionalString,
    privacy_level: validate_SocialPrivacyLevel,
    user_fkey: Check.assertNonEmptyString,
    username: Check.assertNonEmptyString,
    rpm_avatar_half_body: Check.assertOptionalString,
    rpm_avatar_full_body: Check.assertOptionalString,
    rpm_avatar_nav_bar: Check.assertOptionalString,
    rpm_bgcolor: Check.assertOptionalString,
    rpm_bg_gradient: AdapterAvatarBackgroundGradient.decode,
    rpm_avatars: listOf(AdapterRPMAvatar.decode),
    count_followers: Check.assertPositiveIntegerOrZero,
    count_following: Check.assertPositiveIntegerOrZero,
    count_friends: Check.assertPositiveIntegerOrZero,
    relation: Check.assertPositiveIntegerOrZero,
    access_level: validate_SocialAccessLevel,
    bio: Check.assertOptionalString,
    user_type: validate_UserType,
    media_links: listOf(AdapterQSMDataMediaLink.decode),
    banner: nullIfFalsy(levelBanner),
    player_levels: playerLevels,
    show_personal_pick_reactions: Check.assertBoolean,
  });
}
export interface SocialUser extends ReturnType<typeof AdapterQSMDataUserInfo.decode> {}

/** A user as a row of search results, follow lists, suggestions and copy lists. */
export class AdapterQSMSearchUserInfo {
  /**
   * Repeats a part of the profile's fields under the same names and checks. `player_level_icon` is
   * the one addition: it stands here in place of the profile's whole `player_levels`. Real names,
   * bio and media links have to come from a profile.
   */
  static readonly decode = record({
    user_fkey: Check.assertNonEmptyString,
    username: Check.assertNonEmptyString,
    rpm_avatar_half_body: Check.assertOptionalString,
    rpm_bgcolor: Check.assertOptionalString,
    rpm_bg_gradient: AdapterAvatarBackgroundGradient.decode,
    count_followers: Check.assertPositiveIntegerOrZero,
    count_following: Check.assertPositiveIntegerOrZero,
    relation: Check.assertPositiveIntegerOrZero,
    access_level: validate_SocialAccessLevel,
    player_level_icon: Check.assertOptionalString,
    user_type: validate_UserType,
  });
}
export interface ShortUser extends ReturnType<typeof AdapterQSMSearchUserInfo.decode> {}
