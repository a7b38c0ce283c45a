import type * as native from './analyticsSdk';

/** Analytics are disabled in browsers and tests. */
export const startAnalyticsClient: typeof native.startAnalyticsClient = async () => undefined;
