import { pick } from 'es-toolkit/object';
import { isEqual } from 'es-toolkit/predicate';

import type { ShortUser, SocialUser } from '@/model/social/users';
import { AppStore } from '@/store/AppStore';
import type { SocialUserEntry } from '@/store/reducers/social';
import { SocialSelectors } from '@/store/selectors/SocialSelectors';

export type Users = readonly ShortUser[];

export const NO_USERS: Users = [];

const byKey = (users: Users) => new Map(users.map((user) => [user.user_fkey, user]));

const shortUserOf = (profile: SocialUser): ShortUser => ({
  ...pick(profile, [
    'user_fkey',
    'username',
    'rpm_avatar_half_body',
    'rpm_bgcolor',
    'rpm_bg_gradient',
    'count_followers',
    'count_following',
    'relation',
    'access_level',
    'user_type',
  ]),
  player_level_icon: profile.player_levels.current.icon,
});

/**
 * The rows after the list's records have changed from `before` to `records`. A row keeps what it shows unless its
 * record has a new relation or access level, so a reply that was requested before a press does not undo the press.
 */
export function withNewRecords(shown: Users, before: Users, records: Users): Users {
  const [rows, previous] = [byKey(shown), byKey(before)];
  return records.map((record) => {
    const row = rows.get(record.user_fkey);
    if (!row) return record;
    const isNews = (field: 'relation' | 'access_level') =>
      record[field] !== previous.get(record.user_fkey)?.[field] && record[field] !== row[field];
    return isNews('relation') || isNews('access_level') ? record : row;
  });
}

/** Replaces each user whose stored profile differs. Returns `users` itself if none does. */
export function withProfiles(users: Users, entries: Readonly<Record<string, SocialUserEntry>>): Users {
  const updated = users.map((user) => {
    const profile = entries[user.user_fkey]?.profile;
    const stored = profile && shortUserOf(profile);
    return stored && !isEqual(stored, user) ? stored : user;
  });
  return updated.some((user, index) => user !== users[index]) ? updated : users;
}

/** For a list that was received some time ago: every follow and block since then has stored that player's profile. */
export const withStoredProfiles = (users: Users) =>
  withProfiles(users, SocialSelectors.users(AppStore.staticGetState()));
