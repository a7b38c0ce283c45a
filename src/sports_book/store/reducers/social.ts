import { isEqual } from 'es-toolkit/predicate';

import type { UserProfileReply } from '@/model/social/AdapterQSMGetUserProfileResponse';
import type { SocialConfig } from '@/model/social/socialConfig';
import type { SocialUser } from '@/model/social/users';
import { on, reducer } from '@/store/action';
import { AppSetUserAccountAction } from '@/store/actions/account';
import {
  type ReactionsByPick,
  SocialInjectProtocolSlotsAction,
  SocialPopulateReactionsAction,
  SocialSetMultipleProfilesAction,
  SocialSetReactionAction,
  SocialSetUserAction,
} from '@/store/actions/social';

/** Everything received about one user. Only a profile reply has more than `profile`. */
export interface SocialUserEntry extends Partial<Omit<UserProfileReply, '__object_class_name'>> {
  readonly __object_class_name?: string;
  readonly profile: SocialUser;
}

interface SocialState {
  readonly users: Readonly<Record<string, SocialUserEntry>>;
  readonly reactions: ReactionsByPick;
  readonly socialConfig: SocialConfig;
}

const initial: SocialState = {
  users: {},
  reactions: {},
  socialConfig: {
    config_version: -1,
    score_icon: '',
    hit_rate_icon: '',
    supported_emojis: [],
    rpm_bg_gradients: [],
    enable_pick_reactions: true,
    chat_token_endpoint: '',
  },
};

/** Merges the changes into the record. Unchanged fields keep their identity, so subscribers do not re-render. */
function mergeChanges<Fields extends object>(stored: Fields, changes: Partial<Fields>): Fields {
  const updated = Object.entries(changes).filter(([key, value]) => !isEqual(Reflect.get(stored, key), value));
  return updated.length ? { ...stored, ...Object.fromEntries(updated) } : stored;
}

function withUser(state: SocialState, entry: SocialUserEntry): SocialState {
  const key = entry.profile.user_fkey;
  const stored = state.users[key];
  return { ...state, users: { ...state.users, [key]: stored ? mergeChanges(stored, entry) : entry } };
}

const withReactions = (state: SocialState, reactions: ReactionsByPick): SocialState => ({
  ...state,
  reactions: mergeChanges(state.reactions, reactions),
});

export const socialReducer = reducer(initial, [
  // Relations and reactions depend on who asks, so those that a visitor has received are wrong from now on.
  on(AppSetUserAccountAction.type, (state, { shouldSetAuthenticatedFlag }) =>
    shouldSetAuthenticatedFlag ? { ...initial, socialConfig: state.socialConfig } : state,
  ),
  on(SocialSetUserAction.type, withUser),
  on(SocialSetMultipleProfilesAction.type, (state, profiles) =>
    profiles.reduce((next, profile) => withUser(next, { profile }), state),
  ),
  on(SocialInjectProtocolSlotsAction.type, (state, { social_config }) =>
    social_config ? { ...state, socialConfig: mergeChanges(state.socialConfig, social_config) } : state,
  ),
  on(SocialSetReactionAction.type, (state, { pickFKey, mapping }) => withReactions(state, { [pickFKey]: mapping })),
  on(SocialPopulateReactionsAction.type, withReactions),
]);
