import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { useSelector } from 'react-redux';

import type { ShortUser } from '@/model/social/users';
import type { AppState } from '@/store/rootReducer';
import { SocialSelectors } from '@/store/selectors/SocialSelectors';

import { type Users, withNewRecords, withProfiles } from './shownUsers';

/**
 * The list's own copies of its records, which a press changes at once. The rows cannot hold them, because a row that
 * scrolls out of sight is unmounted. While another screen covers the list, the copies follow the stored profiles.
 */
export function useShownUsers(records: Users) {
  const isFocused = useIsFocused();
  const entries = useSelector((state: AppState) => (isFocused ? null : SocialSelectors.users(state)));
  const [held, setHeld] = useState({ records, users: records });

  const merged = records === held.records ? held.users : withNewRecords(held.users, held.records, records);
  const users = entries ? withProfiles(merged, entries) : merged;
  if (users !== held.users) setHeld({ records, users });

  const replaceUser = (changed: ShortUser) =>
    setHeld((old) => ({
      ...old,
      users: old.users.map((user) => (user.user_fkey === changed.user_fkey ? changed : user)),
    }));
  return { users, replaceUser };
}
