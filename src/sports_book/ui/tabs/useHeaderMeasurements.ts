import { useCollapsibleFrame } from './CollapsibleFrame';

/** What the parts of a collapsing header animate by: its offset (on the interface thread) and its measured height. */
export function useHeaderMeasurements() {
  const { headerOffset, headerHeight } = useCollapsibleFrame();
  return { top: headerOffset, height: headerHeight };
}
