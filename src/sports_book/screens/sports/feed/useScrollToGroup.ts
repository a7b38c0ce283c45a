import type { FlashListRef } from '@shopify/flash-list';
import { type RefObject, useState } from 'react';

/** Brings a group's header to the top of the list. `lastHeaderIndex` is -1 in a list without groups. */
export function useScrollToGroup<Row>(list: RefObject<FlashListRef<Row> | null>, lastHeaderIndex: number) {
  const [footerHeight, setFooterHeight] = useState(0);

  /** The last group can reach the top only if the footer fills the rest of the window. */
  const measureFooter = () => {
    const header = lastHeaderIndex < 0 ? undefined : list.current?.getLayout(lastHeaderIndex);
    if (!list.current || !header) return setFooterHeight(0);
    const groupHeight = list.current.getChildContainerDimensions().height - header.y;
    setFooterHeight(Math.max(0, Math.ceil(list.current.getWindowSize().height - groupHeight)));
  };

  const scrollToGroup = async (index: number) => {
    await list.current?.scrollToIndex({ index, animated: true });
    // `scrollToIndex` measures the rows on its way, but stops where the footer would come into view.
    const header = list.current?.getLayout(index);
    if (header) list.current?.scrollToOffset({ offset: header.y, skipFirstItemOffset: false, animated: true });
  };

  return { footerHeight, measureFooter, scrollToGroup };
}
