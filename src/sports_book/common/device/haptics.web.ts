import type * as device from './haptics';

/** Nothing is felt in a browser. */
export const impact: typeof device.impact = () => {};
