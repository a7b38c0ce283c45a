/*
 * Wraps the animated scroll view so that its scrolling drives the shared header. The caller's
 * content style comes last and can override the frame's padding, while a view with `scrollEnabled`
 * off gets a fixed content height for nested tabs to fill.
 */
import { type Ref, useImperativeHandle } from 'react';
import type { ScrollView, ScrollViewProps } from 'react-native';
import Animated from 'react-native-reanimated';

import { useTabScroll } from './useTabScroll';

interface Props extends ScrollViewProps {
  readonly ref?: Ref<ScrollView | null>;
}

/** The scroll view for a `CollapsibleTabs` page. With `scrollEnabled` off, it can contain nested tabs. */
export function TabScrollView({ ref, ...props }: Props) {
  const { list, contentStyle, onContentSizeChange } = useTabScroll();
  // Exposes the instance that the hook itself scrolls, since the view accepts only one ref.
  useImperativeHandle<ScrollView | null, null>(ref, () => list.current, [list]);
  return (
    <Animated.ScrollView
      nestedScrollEnabled
      {...props}
      ref={list}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={[
        contentStyle,
        props.scrollEnabled === false && { height: contentStyle.minHeight },
        props.contentContainerStyle,
      ]}
      onContentSizeChange={(width, height) => {
        onContentSizeChange();
        props.onContentSizeChange?.(width, height);
      }}
    />
  );
}
