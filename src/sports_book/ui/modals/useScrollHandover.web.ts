import { useEffect } from 'react';
import type { AnimatedRef } from 'react-native-reanimated';

const scrollerOf = (list: { getScrollableNode(): HTMLElement } | null) => list?.getScrollableNode();

/**
 * A browser takes every vertical drag on a scroller for itself. While the list stands at its top, leave it only the
 * drags that scroll down, so that dragging down moves the sheet. Told to the content: the gesture library sets the
 * scroller's own style. There are no animated props here: a browser's lists cannot take them.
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
