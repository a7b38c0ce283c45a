import { uniq } from 'es-toolkit/array';

import { originOf } from '@/common/navigation/originOf';
import { SocialUtils } from '@/model/social/SocialUtils';
import type { AppState } from '@/store/rootReducer';

import { AppSelectors } from './AppSelectors';
import { createSelector } from './createSelector';

const config = (state: AppState) => state.social.socialConfig;
const ownUserKey = (state: AppState) => SocialUtils.toValidUserFkey(state.sportsBook.profile.user_id);
/** The key can be any text, such as "constructor": it also comes from the senders of chat messages. */
const selectUser = (state: AppState, userKey: string) =>
  Object.hasOwn(state.social.users, userKey) ? state.social.users[userKey] : undefined;
const ownEntry = (state: AppState) =>
  AppSelectors.isAuthenticated(state) ? selectUser(state, ownUserKey(state)) : undefined;
const socialMyProfile = (state: AppState) => ownEntry(state)?.profile ?? null;

/** Used until the social server has sent the user's profile. */
const substituteProfile = createSelector(
  [(state: AppState) => state.sportsBook.profile.username, ownUserKey],
  (username, user_fkey) => ({
    username,
    rpm_bg_gradient: undefined,
    rpm_bgcolor: '',
    rpm_avatar_half_body: '',
    rpm_avatar_full_body: '',
    rpm_avatar_nav_bar: '',
    user_fkey,
  }),
);

const pictureOrigins = createSelector([(state: AppState) => state.social.users, config], (users, icons) => {
  const pictures = Object.values(users).flatMap(({ profile }) => [
    profile.rpm_avatar_half_body,
    profile.player_levels.current.icon,
  ]);
  const sparkles = icons.rpm_bg_gradients.map((gradient) => gradient.sparkles);
  return uniq([...pictures, ...sparkles, icons.score_icon].map(originOf)).filter(Boolean);
});

export const SocialSelectors = {
  /** Whether the social server's own records have pictures on this URL's host. */
  isPictureHostKnown: (state: AppState, url: string) =>
    pictureOrigins(state).some((origin) => url.startsWith(`${origin}/`)),
  configVersion: (state: AppState) => config(state).config_version,
  pickReactions: (state: AppState) => config(state).supported_emojis,
  rpmBackgroundGradients: (state: AppState) => config(state).rpm_bg_gradients,
  leaderboardIcons: createSelector([config], ({ score_icon, hit_rate_icon }) => ({
    scoreIcon: score_icon,
    hitRateIcon: hit_rate_icon,
  })),
  isPickReactionsFeatureEnabled: (state: AppState) => config(state).enable_pick_reactions,
  users: (state: AppState) => state.social.users,
  socialMyProfile,
  combinedAuthenticatedUserProfile: (state: AppState) => socialMyProfile(state) ?? substituteProfile(state),
  pickReactionsVisibility: (state: AppState) => socialMyProfile(state)?.show_personal_pick_reactions ?? true,
  socialAuthenticatedUserBadgeBannerData: (state: AppState) => ownEntry(state)?.badge_banner_data ?? null,
  selectSocialReactions: (state: AppState) => state.social.reactions,
  selectPickReactionWithPickFKey: (state: AppState, pickKey: string) =>
    (pickKey && state.social.reactions[pickKey]) || null,
  /** A plain look-up needs no cache, so all callers share one selector. */
  makeSelectUser: () => selectUser,
};
