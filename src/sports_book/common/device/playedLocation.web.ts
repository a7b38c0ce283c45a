import { buildValue } from './buildValues';

const address = new URLSearchParams(buildValue('ENV') === 'development' ? globalThis.location?.search : '');

/** What the browser's phone says of its location. In development the address chooses it; a test may change it. */
export const playedLocation = {
  /**
   * `?location=` "granted" (the default), "unasked" (the user will allow it), "denied" (and will refuse again),
   * "blocked" (the system no longer asks), "failing" (allowed, but no position is found) or "silent" (nor any answer).
   */
  access: address.get('location') ?? 'granted',
  /** `?state=WA`; without it the local server decides. */
  state: address.get('state') ?? undefined,
};
