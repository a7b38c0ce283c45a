import { createContext, useContext } from 'react';
import type { DerivedValue, SharedValue } from 'react-native-reanimated';

import type { HeaderDrag } from './useHeaderDrag';

/** What `CollapsibleTabs` shares with its header and its pages. */
export interface CollapsibleFrame {
  /** 0 while the header is shown, negative while it is hidden, positive while it is pulled down. */
  readonly headerOffset: DerivedValue<number>;
  readonly headerHeight: number;
  readonly collapseDistance: number;
  /** Scroll offset of the focused page. */
  readonly scrollY: SharedValue<number>;
  readonly headerDrag: SharedValue<HeaderDrag>;
  /** The pager position, from 0 to the last page's index. It is fractional during a swipe. */
  readonly position: DerivedValue<number>;
  readonly contentStyle: { readonly paddingTop: number; readonly minHeight: number };
}

export const FrameContext = createContext<CollapsibleFrame | null>(null);
export const PageIndexContext = createContext(0);

export function useCollapsibleFrame(): CollapsibleFrame {
  const frame = useContext(FrameContext);
  if (!frame) throw new Error('Only inside CollapsibleTabs');
  return frame;
}
