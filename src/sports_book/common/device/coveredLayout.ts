/**
 * Props for a view whose screen must stay laid out while another covers it, as it always does on a phone. Without a
 * layout, a `FlashList` measures its rows as empty, mounts them all and loses its scroll position.
 */
export const keepLayoutProps: object = {};
