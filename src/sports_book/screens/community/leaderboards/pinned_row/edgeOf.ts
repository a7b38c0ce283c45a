export type Edge = 'top' | 'bottom';

/** The part of a list's content that must be in view for a row to count as seen. */
export interface Extent {
  readonly start: number;
  readonly end: number;
}

/** The edge of the list beyond which the row lies, or null while it is in view. */
export function edgeOf({ start, end }: Extent, scrollY: number, listHeight: number): Edge | null {
  'worklet';
  // A scroll stops on a whole pixel, up to a point from its target. The first row's extent can start above the content.
  if (scrollY >= Math.max(0, start) + 1) return 'top';
  return scrollY + listHeight <= end - 1 ? 'bottom' : null;
}
