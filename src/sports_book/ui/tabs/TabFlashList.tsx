/*
 * Wraps `FlashList` so that its scrolling drives the shared header. The ref, padding and size
 * callback from `useTabScroll` are placed after the caller's props and therefore win over them.
 */
import { FlashList, type FlashListProps, type FlashListRef } from '@shopify/flash-list';
import { type Ref, useImperativeHandle } from 'react';
import { StyleSheet } from 'react-native';

import { useTabScroll } from './useTabScroll';

interface Props<Item> extends FlashListProps<Item> {
  readonly ref?: Ref<FlashListRef<Item> | null>;
}

/**
 * The `FlashList` for a `CollapsibleTabs` page. Its top padding is reserved for the header; add space with a list
 * header.
 */
export function TabFlashList<Item>({ ref, ...props }: Props<Item>) {
  const { list, contentStyle, onContentSizeChange } = useTabScroll();
  // The hook needs the list's ref for itself, so the caller's ref is filled with the same
  // instance.
  useImperativeHandle<FlashListRef<Item> | null, null>(ref, () => list.current, [list]);
  return (
    <FlashList
      nestedScrollEnabled
      progressViewOffset={contentStyle.paddingTop}
      {...props}
      ref={list}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={StyleSheet.flatten([props.contentContainerStyle, contentStyle])}
      onContentSizeChange={(width, height) => {
        // Runs before the caller's callback, which this prop would otherwise replace.
        onContentSizeChange();
        props.onContentSizeChange?.(width, height);
      }}
    />
  );
}
