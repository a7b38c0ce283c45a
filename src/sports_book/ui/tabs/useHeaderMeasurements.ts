import { useCollapsibleFrame } from './CollapsibleFrame';

/** The values for animating the parts of a collapsing header: its offset (on the UI thread) and its measured height. */
export function useHeaderMeasurements() {
  const { headerOffset, headerHeight } = useCollapsibleFrame();
  return { top: headerOffset, height: headerHeight };
}
