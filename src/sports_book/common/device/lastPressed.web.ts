import type * as device from './lastPressed';

/** The browser itself knows what has the focus. */
export const lastPressed: typeof device.lastPressed = () => null;

export const watchPresses: typeof device.watchPresses = {};
