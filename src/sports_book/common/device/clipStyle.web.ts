/** A box that merely hides its overflow can still be scrolled, and the browser does so to show what has the focus. */
export const clipStyle = { overflow: 'clip' };
