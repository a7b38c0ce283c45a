import type * as device from './storeReview';

/** Browsers have no store to rate the app in. */
export const requestStoreReview: typeof device.requestStoreReview = async () => '';
