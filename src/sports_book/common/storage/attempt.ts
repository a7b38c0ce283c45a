/** Returns undefined if `access` throws: a storage error must not crash the app. */
export function attempt<T>(access: () => T): T | undefined {
  try {
    return access();
  } catch {
    return undefined;
  }
}
