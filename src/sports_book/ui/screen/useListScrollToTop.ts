import { useScrollToTop } from '@react-navigation/native';
import { type RefObject, useRef } from 'react';

interface List {
  scrollToOffset(options: { offset: number; animated: boolean }): void;
}

/** Scrolls a list to the top when its screen's tab is pressed again. Also returns the scroll-to-top function. */
export function useListScrollToTop(list: RefObject<List | null>) {
  const scrollToTop = () => list.current?.scrollToOffset({ offset: 0, animated: true });
  useScrollToTop(useRef({ scrollToTop }));
  return scrollToTop;
}
