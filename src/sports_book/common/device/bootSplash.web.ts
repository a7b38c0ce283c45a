/** A page has no splash of its own. */
export const holdBootSplash = () => {};
export const hideBootSplash = () => {};
