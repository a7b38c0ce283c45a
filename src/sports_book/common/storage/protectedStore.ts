import { getItem, setItem } from '@/common/device/secureStore';

import { attempt } from './attempt';
import { plainStore } from './plainStore';

type Key = 'accessToken' | 'refreshToken' | 'savedAppProfiles';

/** A value found in the plain store is migrated here on read. The protected store does not allow "@" in keys. */
const plainKey = (key: Key) => `@${key}`;

/** The device's secure storage. Calls are synchronous, so a write completes even if the app exits right after it. */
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
      // Remove only after the write, so that a failed or interrupted migration loses nothing.
      plainStore.remove(plainKey(key));
    });
  },

  /** There is no synchronous delete, so an empty string means "absent". */
  remove(key: Key) {
    plainStore.remove(plainKey(key));
    protectedStore.set(key, '');
  },
};
