/** A button that has just turned into an irreversible action ignores presses this long: they may be a double tap. */
export const DOUBLE_TAP_MILLIS = 600;
