import type * as onThePhone from './analyticsSdk';

/** Nothing is counted in a browser or a test. */
export const startAnalyticsClient: typeof onThePhone.startAnalyticsClient = async () => undefined;
