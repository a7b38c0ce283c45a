import { type ReactElement, type ReactNode, type Ref, useImperativeHandle, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated, {
  useAnimatedReaction,
  useAnimatedRef,
  useAnimatedStyle,
  useDerivedValue,
  useScrollOffset,
  useSharedValue,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { Constants } from '@/common/config/Constants';
import { useStableHandler } from '@/ui/hooks/useStableHandler';

import { FrameContext, PageIndexContext } from './CollapsibleFrame';
import { CollapsibleTabBar, type TabBarLook } from './CollapsibleTabBar';
import { TAB_BAR_HEIGHT } from './TopTabs';
import { useHeaderDrag } from './useHeaderDrag';

export interface CollapsibleTabsHandle {
  jumpToTab(name: string): void;
  getFocusedTab(): string;
}

interface TabProps {
  readonly name: string;
  readonly children: ReactNode;
}

/** One page; its name is also its label. Its content scrolls in a `TabScrollView` or a `TabFlashList`. */
export function Tab({ children }: TabProps) {
  return children;
}

interface Props extends TabBarLook {
  readonly ref?: Ref<CollapsibleTabsHandle>;
  readonly header?: ReactNode;
  /** How much of the header never scrolls away. */
  readonly minHeaderHeight?: number;
  readonly allowHeaderOverscroll?: boolean;
  /** Lets the header show above the frame's top edge, such as under the status bar. */
  readonly allowHeaderOverflow?: boolean;
  /** Mounts a page only when it first becomes visible. */
  readonly lazy?: boolean;
  readonly onTabChange?: (name: string) => void;
  readonly children: readonly (ReactElement<TabProps> | false | null)[];
}

/** Swipeable pages under one header, which collapses as the focused page scrolls. */
export function CollapsibleTabs({ ref, header, children, onTabChange, allowHeaderOverflow, ...props }: Props) {
  const { minHeaderHeight = 0, allowHeaderOverscroll = false, lazy = Constants.topTabsLazyLoading, ...look } = props;
  const pages = children.filter((child) => !!child);
  const tabNames = pages.map((page) => page.props.name);
  const [index, setIndex] = useState(0);
  const [built, setBuilt] = useState<readonly string[]>(tabNames.slice(0, 1));
  const window = useWindowDimensions();
  const [{ width, height }, setSize] = useState({ width: window.width, height: window.height });
  const [headerHeight, setHeaderHeight] = useState(0);
  const pager = useAnimatedRef<Animated.ScrollView>();
  const pagerX = useScrollOffset(pager);
  const position = useDerivedValue(() => pagerX.get() / width);
  const scrollY = useSharedValue(0);
  const collapseDistance = Math.max(0, headerHeight - minHeaderHeight);
  const { headerDrag, gesture } = useHeaderDrag(collapseDistance > 0);
  // The focused page may have been removed.
  const focusedTab = tabNames[index] ?? tabNames.at(-1) ?? '';

  const headerOffset = useDerivedValue(() => {
    const offset = -Math.min(scrollY.get(), collapseDistance);
    return allowHeaderOverscroll ? offset : Math.min(offset, 0);
  });
  const headerStyle = useAnimatedStyle(() => ({ transform: [{ translateY: headerOffset.get() }] }));

  // Both pages that are visible during a swipe must be mounted.
  const onPagerMove = useStableHandler((at: number) => {
    const unbuilt = tabNames.filter((name, page) => Math.abs(page - at) < 1 && !built.includes(name));
    if (unbuilt.length) setBuilt((old) => [...old, ...unbuilt]);
    const name = tabNames[Math.round(at)];
    if (!name || name === focusedTab) return;
    setIndex(Math.round(at));
    onTabChange?.(name);
  });
  // Notify the JS thread only when a page becomes visible, gains focus or settles.
  useAnimatedReaction(
    () => {
      const nearest = Math.round(position.get());
      const rest = position.get() - nearest;
      return Math.abs(rest) < 0.005 ? nearest : nearest + Math.sign(rest) / 4;
    },
    (at, before) => {
      if (at !== before) scheduleOnRN(onPagerMove, at);
    },
  );

  // Animating past a page would needlessly mount it and run its requests.
  const jumpToTab = (name: string) => {
    const page = tabNames.indexOf(name);
    if (page >= 0) pager.current?.scrollTo({ x: page * width, animated: Math.abs(page - index) <= 1 });
  };
  useImperativeHandle(ref, () => ({ jumpToTab, getFocusedTab: () => focusedTab }));

  // The minimum height lets the header stay collapsed on a short page.
  const contentStyle = { paddingTop: headerHeight + TAB_BAR_HEIGHT, minHeight: height + collapseDistance };
  const frame = { headerOffset, headerHeight, collapseDistance, scrollY, headerDrag, position, contentStyle };
  return (
    <FrameContext.Provider value={frame}>
      <View
        style={[styles.frame, !allowHeaderOverflow && styles.clipped]}
        onLayout={({ nativeEvent: { layout } }) => {
          // A browser reports 0 while another bottom tab is shown.
          if (layout.width > 0) setSize({ width: layout.width, height: layout.height });
        }}
      >
        <Animated.ScrollView
          ref={pager}
          horizontal
          pagingEnabled
          nestedScrollEnabled
          bounces={false}
          keyboardShouldPersistTaps="handled"
          showsHorizontalScrollIndicator={false}
        >
          {pages.map((page, pageIndex) => {
            const { name } = page.props;
            return (
              <View key={name} aria-hidden={name !== focusedTab} style={{ width, height }}>
                <PageIndexContext.Provider value={pageIndex}>
                  {(!lazy || built.includes(name)) && page}
                </PageIndexContext.Provider>
              </View>
            );
          })}
        </Animated.ScrollView>
        <GestureDetector gesture={gesture} touchAction="pan-x">
          <Animated.View pointerEvents="box-none" style={[styles.top, headerStyle]}>
            <View
              pointerEvents="box-none"
              onLayout={({ nativeEvent: { layout } }) => layout.width > 0 && setHeaderHeight(layout.height)}
            >
              {header}
            </View>
            <CollapsibleTabBar {...look} tabNames={tabNames} focusedTab={focusedTab} onTabPress={jumpToTab} />
          </Animated.View>
        </GestureDetector>
      </View>
    </FrameContext.Provider>
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1 },
  clipped: { overflow: 'hidden' },
  top: { position: 'absolute', top: 0, left: 0, right: 0 },
});
