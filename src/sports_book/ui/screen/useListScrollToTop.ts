import { useScrollToTop } from '@react-navigation/native';
import { type RefObject, useRef } from 'react';

interface List {
  scrollToOffset(options: { offset: number; animated: boolean }): void;
}

/** Scrolls a list to its top when the tab of its screen is pressed again. Gives the same action for other uses. */
export function useListScrollToTop(list: RefObject<List | null>) {
  const scrollToTop = () => list.current?.scrollToOffset({ offset: 0, animated: true });
  useScrollToTop(useRef({ scrollToTop }));
  return scrollToTop;
}
