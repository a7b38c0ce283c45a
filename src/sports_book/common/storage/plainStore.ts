import { keyValueStore } from '@/common/device/keyValueStore';

import { attempt } from './attempt';

/**
 * The device's fast store. It keeps no type tags: read a key with the type that it was written with.
 * What cannot be read counts as absent, and a failed write leaves the former value.
 */
export const plainStore = {
  get: (key: string) => attempt(() => keyValueStore.getString(key)) ?? '',
  getNumber: (key: string) => attempt(() => keyValueStore.getNumber(key)) || 0,
  getAllKeys: () => attempt(() => keyValueStore.getAllKeys()) ?? [],
  set: (key: string, value: string | number | boolean) => void attempt(() => keyValueStore.set(key, value)),
  remove: (key: string) => void attempt(() => keyValueStore.remove(key)),
  cleanupUnusedData: () => keyValueStore.trim(),
};

export const readBoolean = (key: string) => attempt(() => keyValueStore.getBoolean(key));

/** A number written as a number; decimal text is accepted too. */
export const readNumber = (key: string) => plainStore.getNumber(key) || Number(plainStore.get(key)) || 0;

/** Null where the text is no JSON, or JSON of another shape. */
export function readJson<T>(key: string, hasShape: (value: unknown) => value is T): T | null {
  const value = attempt((): unknown => JSON.parse(plainStore.get(key)));
  return hasShape(value) ? value : null;
}

export const writeJson = (key: string, value: unknown) => plainStore.set(key, JSON.stringify(value));
