/** Cards compute their sizes from the window width once. A no-op on phones, where the portrait width is fixed. */
export function keepWindowWidth() {}
