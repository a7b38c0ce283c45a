import type { crashReporter as native } from './crashReporter';

/** Nothing is reported from a browser or a test. */
export const crashReporter: typeof native = {
  init() {},
  wrap: (App) => App,
  breadcrumb() {},
  report() {},
  setUser() {},
  async close() {},
};
