import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { type LayoutRectangle, Pressable, ScrollView, StyleSheet, View } from 'react-native';
import Animated, {
  interpolate,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';

import { AppTheme } from '@/common/AppTheme';
import { categoryLabelOf } from '@/screens/gift_cards/catalogue/categoryLabelOf';
import { AppUtils } from '@/store/AppUtils';
import { Text } from '@/ui/text/Text';

const TAB_PADDING = 10;
const SLIDE = { duration: 300 };

interface Props {
  readonly categories: readonly string[];
  readonly selected: string;
  readonly onSelect: (category: string) => void;
}

/** A scrolling row of tabs, each as wide as its label. */
export function OffersTabs({ categories, selected, onSelect }: Props) {
  const strip = useRef<ScrollView>(null);
  /** The index of the selected tab; between two indices while the indicator slides. */
  const position = useSharedValue(0);
  const [layouts, setLayouts] = useState<ReadonlyMap<string, LayoutRectangle>>(new Map());
  const measured = categories.flatMap((name) => layouts.get(name) ?? []);
  const isMeasured = measured.length === categories.length;

  function moveTo(name: string) {
    const index = Math.max(0, categories.indexOf(name));
    position.set(withTiming(index, SLIDE));
    const tab = layouts.get(name);
    if (!tab) return;
    const viewPosition = index === categories.length - 1 ? 0.9 : 0.5;
    strip.current?.scrollTo({ x: Math.max(0, tab.x - viewPosition * (AppUtils.deviceWidth - tab.width)) });
  }

  const onMeasured = useEffectEvent(() => moveTo(selected));
  useEffect(() => {
    if (isMeasured) onMeasured();
  }, [isMeasured]);

  function handlePress(name: string) {
    moveTo(name);
    onSelect(name);
  }

  return (
    <View style={styles.bar}>
      <ScrollView ref={strip} horizontal showsHorizontalScrollIndicator={false}>
        <View role="tablist" style={styles.row}>
          {categories.map((name, index) => (
            <SingleTab
              key={name}
              label={categoryLabelOf(name)}
              index={index}
              isSelected={name === selected}
              position={position}
              onPress={() => handlePress(name)}
              onLayout={(layout) => setLayouts((known) => new Map(known).set(name, layout))}
            />
          ))}
          {isMeasured && <OffersTabIndicator tabs={measured} position={position} />}
        </View>
      </ScrollView>
    </View>
  );
}

interface TabProps {
  readonly label: string;
  readonly index: number;
  readonly isSelected: boolean;
  readonly position: SharedValue<number>;
  readonly onPress: () => void;
  readonly onLayout: (layout: LayoutRectangle) => void;
}

function SingleTab({ label, index, isSelected, position, onPress, onLayout }: TabProps) {
  const fading = useAnimatedStyle(() => ({
    opacity: interpolate(position.get(), [index - 1, index, index + 1], [0.5, 1, 0.5], 'clamp'),
  }));
  return (
    <Pressable
      role="tab"
      aria-label={label}
      aria-selected={isSelected}
      style={styles.tab}
      onPress={onPress}
      onLayout={(event) => onLayout(event.nativeEvent.layout)}
    >
      <Animated.View style={fading}>
        <Text size={16}>{label}</Text>
      </Animated.View>
    </Pressable>
  );
}

interface IndicatorProps {
  readonly tabs: readonly LayoutRectangle[];
  readonly position: SharedValue<number>;
}

/** The bar under the selected label. It is inside the row, so it scrolls with the tabs. */
function OffersTabIndicator({ tabs, position }: IndicatorProps) {
  const place = useAnimatedStyle(() => {
    const index = Math.floor(position.get());
    const from = tabs[index];
    if (!from) return { width: 0, transform: [{ translateX: 0 }] };
    const to = tabs[index + 1] ?? from;
    const progress = position.get() - index;
    return {
      width: interpolate(progress, [0, 1], [from.width, to.width]) - 2 * TAB_PADDING,
      transform: [{ translateX: interpolate(progress, [0, 1], [from.x, to.x]) + TAB_PADDING }],
    };
  });
  return <Animated.View testID="OffersTabIndicator" style={[styles.indicator, place]} />;
}

const styles = StyleSheet.create({
  bar: { height: 60, borderBottomWidth: StyleSheet.hairlineWidth, borderColor: AppTheme.colors.whiteOpacity(0.2) },
  row: { flexDirection: 'row', paddingHorizontal: 10 },
  tab: { justifyContent: 'center', paddingHorizontal: TAB_PADDING },
  indicator: { position: 'absolute', left: 0, bottom: 0, height: 3, backgroundColor: AppTheme.colors.white },
});
