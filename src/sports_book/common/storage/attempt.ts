/** The result, or undefined after a failure: trouble with the device's storage must not stop the app. */
export function attempt<T>(access: () => T): T | undefined {
  try {
    return access();
  } catch {
    return undefined;
  }
}
