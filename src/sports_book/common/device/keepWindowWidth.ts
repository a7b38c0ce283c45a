/** Cards take their sizes from the window's width once. A phone held upright keeps it by itself. */
export function keepWindowWidth() {}
