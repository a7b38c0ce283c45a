import { keyValueStore } from '@/common/device/keyValueStore';

import { attempt } from './attempt';

/**
 * The device's unencrypted key-value store. It does not record types: read a key as the type it was written with.
 * An unreadable value is treated as absent, and a failed write keeps the previous value.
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

/** Reads a value stored as a number or as a decimal string. */
export const readNumber = (key: string) => plainStore.getNumber(key) || Number(plainStore.get(key)) || 0;

/** Returns null if the stored string is not JSON or has the wrong shape. */
export function readJson<T>(key: string, hasShape: (value: unknown) => value is T): T | null {
  const value = attempt((): unknown => JSON.parse(plainStore.get(key)));
  return hasShape(value) ? value : null;
}

export const writeJson = (key: string, value: unknown) => plainStore.set(key, JSON.stringify(value));
