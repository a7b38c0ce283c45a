import { buildValue } from './buildValues';

const query = new URLSearchParams(buildValue('ENV') === 'development' ? globalThis.location?.search : '');

/** The simulated phone's location. In development, URL parameters set it; tests may change it. */
export const simulatedLocation = {
  /**
   * `?location=` "granted" (the default), "unasked" (the user will allow it), "denied" (the user will deny it again),
   * "blocked" (no more prompts), "failing" (allowed, but the lookup throws) or "silent" (allowed, but it hangs).
   */
  access: query.get('location') ?? 'granted',
  /** `?state=WA`; without it the local server decides. */
  state: query.get('state') ?? undefined,
};
