import { getItem, setItem } from '@/common/device/secureStore';

import { attempt } from './attempt';
import { plainStore } from './plainStore';

type Key = 'accessToken' | 'refreshToken' | 'savedAppProfiles';

/** A value found in the plain store moves here when it is read. The protected store takes no "@" in its keys. */
const plainKey = (key: Key) => `@${key}`;

/** The phone's protected store, by its synchronous calls: each write is done before the next step, even an exit. */
export const protectedStore = {
  get(key: Key): string {
    const unprotected = plainStore.get(plainKey(key));
    if (!unprotected) return attempt(() => getItem(key)) ?? '';
    protectedStore.set(key, unprotected);
    return unprotected;
  },

  set(key: Key, value: string) {
    attempt(() => {
      setItem(key, value);
      // Only now, so that a failed or interrupted move loses nothing.
      plainStore.remove(plainKey(key));
    });
  },

  /** There is no synchronous delete; the empty text stands for "absent". */
  remove(key: Key) {
    plainStore.remove(plainKey(key));
    protectedStore.set(key, '');
  },
};
