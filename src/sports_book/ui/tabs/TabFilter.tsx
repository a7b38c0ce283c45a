/*
 * Shows a row of pills and keeps the selected one in view, while the selection itself stays with
 * the parent. A press travels from `Pill` as an index to `TabFilter`, which looks up the item and
 * passes it to `onPress`; the row changes once a new `selectedValue` comes back. Scrolling has two
 * triggers: the first layout of the selected pill jumps without animation, and a pill that becomes
 * selected later reports itself from an effect and is scrolled to smoothly. The handlers given to
 * `Pill` must keep their identity, or its memo would fail on each render.
 */
import { isEqual } from 'es-toolkit/predicate';
import { memo, useEffect, useRef } from 'react';
import { type LayoutChangeEvent, ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native';

import { AppTheme, type ThemeColor } from '@/common/AppTheme';
import { AppUtilsCore } from '@/common/AppUtilsCore';
import { Constants } from '@/common/config/Constants';
import { useStableHandler } from '@/ui/hooks/useStableHandler';
import { Icon } from '@/ui/icons/Icon';
import { Text } from '@/ui/text/Text';

import { TabIcon, type TabIconConfig } from './TabIcon';
import type { TabExtra } from './TopTabs';

/**
 * `value` identifies the pill: it is compared with the selected value and is also the React key,
 * so it must be unique within the data.
 */
export interface TabFilterItem<Value extends string | number = string | number> {
  readonly value: Value;
  readonly label: string;
  readonly iconConfig?: TabIconConfig;
  /** Rendered after the label. */
  readonly ItemExtraComponent?: TabExtra;
}

interface Look {
  readonly isGlowingTabBar?: boolean;
  /** The border colour of unselected pills. */
  readonly borderColor?: ThemeColor;
  /**
   * Prefix for the ids of the pills: with "Sport", the third pill gets "Sport.Tab.2.container" and
   * its text "Sport.Tab.2.label".
   */
  readonly testID?: string;
}

interface Props<Item> extends Look {
  readonly data: readonly Item[];
  /**
   * Matched by `value` alone, so it need not be an object from `data`. Null or undefined leaves
   * all pills unselected.
   */
  readonly selectedValue: Pick<TabFilterItem, 'value'> | null | undefined;
  /** Not called for a press on the selected pill. */
  readonly onPress: (item: Item) => void;
}

/** A horizontally scrolling row of pills that centres each newly selected one. */
export function TabFilter<Item extends TabFilterItem>({ data, selectedValue, onPress, testID, ...look }: Props<Item>) {
  const strip = useRef<ScrollView>(null);
  const row = useRef<View>(null);
  // The device width stands in until the strip's own layout event arrives. A ref is enough,
  // because only the scroll calculations read it and a change needs no render.
  const stripWidth = useRef(AppUtilsCore.deviceWidth);
  const isFirstLayout = useRef(true);

  // Puts the middle of the pill at the middle of the strip. With a strip of 400 and a pill 100
  // wide at 300, x is 300 + (100 - 400) / 2 = 150, so the pill's middle at 350 shows at 200. Near
  // the start the result is negative and becomes 0.
  const centre = (x: number, width: number, animated: boolean) =>
    strip.current?.scrollTo({ x: Math.max(0, x + (width - stripWidth.current) / 2), animated });

  // The pill that is selected at first may lie beyond the edge.
  const onSelectedLayout = useStableHandler(({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    if (isFirstLayout.current && layout.x + layout.width > stripWidth.current) centre(layout.x, layout.width, false);
    // Cleared even when no scroll was needed, so a later layout of a selected pill cannot make the
    // row jump.
    isFirstLayout.current = false;
  });

  // Not tied to the press, because a link elsewhere on the screen can select a pill too.
  const onSelected = useStableHandler((pill: View | null) => {
    // Measuring against the row gives x in content coordinates, as `scrollTo` expects, however far
    // the strip is scrolled already.
    if (row.current) pill?.measureLayout(row.current, (x, _y, width) => centre(x, width, true));
  });

  const onPillPress = useStableHandler((index: number) => {
    // The index is resolved against the current data, so a pill that skipped a render still
    // delivers the newest item. It may find nothing if the data has shrunk.
    const item = data[index];
    if (item && item.value !== selectedValue?.value) onPress(item);
  });

  // This return must stay below the hooks, which have to run in the same order on every render,
  // with or without data.
  if (data.length === 0) return null;
  return (
    <ScrollView
      ref={strip}
      horizontal
      nestedScrollEnabled
      showsHorizontalScrollIndicator={false}
      style={styles.strip}
      onLayout={(event) => (stripWidth.current = event.nativeEvent.layout.width)}
    >
      <View ref={row} role="tablist" collapsable={false} style={styles.row}>
        {data.map((item, index) => (
          <Pill
            {...look}
            key={item.value}
            testID={testID && `${testID}.Tab.${index}`}
            item={item}
            index={index}
            isSelected={item.value === selectedValue?.value}
            onPress={onPillPress}
            onSelected={onSelected}
            onSelectedLayout={onSelectedLayout}
          />
        ))}
      </View>
    </ScrollView>
  );
}

interface PillProps extends Look {
  readonly item: TabFilterItem;
  readonly index: number;
  readonly isSelected: boolean;
  /**
   * Takes an index so that one function can serve all pills. `isEqual` compares functions by
   * reference, and a closure made for each pill would defeat it.
   */
  readonly onPress: (index: number) => void;
  readonly onSelected: (pill: View | null) => void;
  readonly onSelectedLayout: (event: LayoutChangeEvent) => void;
}

/** Compared by value, because screens recreate their items on every feed update. */
const Pill = memo(function Pill({
  item,
  index,
  isSelected,
  onPress,
  onSelected,
  onSelectedLayout,
  ...look
}: PillProps) {
  const { isGlowingTabBar = false, borderColor = 'secondaryParagraph', testID } = look;
  const { value, label, iconConfig, ItemExtraComponent } = item;
  const pill = useRef<View>(null);
  // Starts with the initial selection, so a pill that mounts selected does not call `onSelected`
  // and the first scroll is left to `onSelectedLayout`. Afterwards only a change from unselected
  // to selected triggers the call.
  const wasSelected = useRef(isSelected);
  useEffect(() => {
    if (isSelected && !wasSelected.current) onSelected(pill.current);
    wasSelected.current = isSelected;
  }, [isSelected, onSelected]);

  // The favorites pill shows a star in a round shape instead of its label, so it needs a spoken
  // name of its own.
  const isFavorites = value === Constants.favoriteTabCode;
  const color = isSelected ? 'white' : 'secondaryParagraph';
  const border = { borderColor: AppTheme.colors[isSelected ? 'white' : borderColor] };

  return (
    <TouchableOpacity
      ref={pill}
      testID={testID && `${testID}.container`}
      accessibilityRole="tab"
      aria-label={isFavorites ? 'Favorites' : label}
      aria-selected={isSelected}
      activeOpacity={0.5}
      style={[styles.pill, border, iconConfig && styles.withIcon, isFavorites && styles.round]}
      onPress={() => onPress(index)}
      onLayout={isSelected ? onSelectedLayout : undefined}
    >
      {iconConfig && <TabIcon iconConfig={iconConfig} isGlowingTabBar={isGlowingTabBar} isSelected={isSelected} />}
      {isFavorites ? (
        <Icon iconName="star-outline" size={20} color={color} />
      ) : (
        <Text testID={testID && `${testID}.label`} color={color}>
          {label}
        </Text>
      )}
      {ItemExtraComponent && <ItemExtraComponent isSelected={isSelected} />}
    </TouchableOpacity>
  );
}, isEqual);

const styles = StyleSheet.create({
  strip: {
    flexGrow: 0,
    flexShrink: 0,
    height: AppTheme.TAB_FILTER_HEIGHT,
    backgroundColor: AppTheme.colors.purple,
    zIndex: 1,
  },
  row: { flexDirection: 'row', alignItems: 'center', paddingRight: 15 },
  pill: {
    height: 36,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    marginLeft: 10,
    paddingLeft: 10,
    paddingRight: 10,
    borderWidth: 2,
    borderRadius: 18,
  },
  withIcon: { paddingLeft: 5 },
  round: { width: 36, paddingLeft: 0, paddingRight: 0 },
});
