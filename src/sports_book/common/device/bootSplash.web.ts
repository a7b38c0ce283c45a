/** Browsers have no native splash screen. */
export const holdBootSplash = () => {};
export const hideBootSplash = () => {};
