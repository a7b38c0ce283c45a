import type { crashReporter as onThePhone } from './crashReporter';

/** Nothing is reported from a browser or a test. */
export const crashReporter: typeof onThePhone = {
  init() {},
  wrap: (App) => App,
  breadcrumb() {},
  report() {},
  setUser() {},
  async close() {},
};
