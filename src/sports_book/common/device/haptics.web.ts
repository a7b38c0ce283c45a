import type * as device from './haptics';

/** Browsers have no haptics. */
export const impact: typeof device.impact = () => {};
