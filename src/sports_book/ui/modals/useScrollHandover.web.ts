import { useEffect } from 'react';
import type { AnimatedRef } from 'react-native-reanimated';

const scrollerOf = (list: { getScrollableNode(): HTMLElement } | null) => list?.getScrollableNode();

/**
 * A browser handles every vertical drag on a scroll view itself. While the list is at the top, `touch-action` lets the
 * browser only scroll down, so that dragging down moves the sheet. It is set on the content because the gesture library
 * overwrites it on the scroll view. Returns no animated props, because lists on the web do not support them.
 */
export function useScrollHandover(list: AnimatedRef<never>): undefined {
  useEffect(
    () =>
      list.observe(() => {
        const scroller = scrollerOf(list.current);
        const content = scroller?.firstElementChild;
        if (!scroller || !(content instanceof HTMLElement)) return;
        const update = () => {
          content.style.touchAction = scroller.scrollTop > 0 ? 'pan-y' : 'pan-down';
        };
        update();
        scroller.addEventListener('scroll', update);
        return () => scroller.removeEventListener('scroll', update);
      }),
    [list],
  );
}
