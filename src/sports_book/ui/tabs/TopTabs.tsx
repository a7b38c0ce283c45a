/*
 * Draws a bar of fixed-width tabs with an underline that slides to the selected one. A press hands
 * the whole tab to the parent, and the bar moves only when a new `selectedTab` comes back.
 * `TopTabs` derives the underline's place by adding up the given widths, so nothing is measured.
 * The selected label and the underline read the same currency gradient, which keeps their colours
 * in step.
 */
import { LinearGradient } from 'expo-linear-gradient';
import type { ComponentType } from 'react';
import { ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native';
import Animated, { Easing, useAnimatedStyle, withTiming } from 'react-native-reanimated';

import { AppTheme } from '@/common/AppTheme';
import { useCurrencyColors } from '@/ui/currency/useCurrencyColors';
import { MultiColorSeparator } from '@/ui/layout/MultiColorSeparator';
import { gradientConfigOf } from '@/ui/text/gradientConfig';
import { GradientParagraph } from '@/ui/text/GradientParagraph';
import { Text } from '@/ui/text/Text';

/**
 * `CollapsibleTabs` also adds this to the top padding of its pages, so a bar of another height
 * would cover content or leave a gap.
 */
export const TAB_BAR_HEIGHT = 42;

// Phones ignore `touchAction`. Without it, some browsers take a vertical drag away from `useHeaderDrag`.
const row = { height: TAB_BAR_HEIGHT, minWidth: '100%', touchAction: 'pan-x' } as const;

/**
 * Shared by the underline's width and position, so that both start and finish together.
 */
const slide = { duration: 200, easing: Easing.linear };

export type TabExtra = ComponentType<{ readonly isSelected: boolean }>;

export interface TopTab<Value = string> {
  /**
   * Compared with `selectedTab` by `===`, so an object must be the same reference. Its string form
   * becomes the React key and part of the test id, and must differ between tabs.
   */
  readonly value: Value;
  readonly label: string;
  /**
   * The exact width of the tab, which must leave room for the label. The underline takes its
   * length and offset from it.
   */
  readonly width: number;
  /** A "wallet" tab has a low, bold label and leaves the rest of its height to `ExtraComponent`. */
  readonly variant?: 'standard' | 'wallet';
  readonly ExtraComponent?: TabExtra;
}

interface Props<Value> {
  readonly tabs: readonly TopTab<Value>[];
  readonly selectedTab: Value;
  /** Called for every press, including on the selected tab: the parent controls the selection. */
  readonly onTabPress: (tab: TopTab<Value>) => void;
  readonly size?: 14 | 16;
  readonly testID?: string;
}

/** The selected label and its underline use the colours of the currency mode. */
export function TopTabs<Value>({ tabs, selectedTab, onTabPress, size = 14, testID = '' }: Props<Value>) {
  const index = tabs.findIndex((tab) => tab.value === selectedTab);
  // With widths 80, 100 and 90 and the third tab selected, the offset is 80 + 100 = 180 and the
  // underline is 90 wide. If no tab matches, the index is -1: the offset becomes 0 and the width
  // 0, so the underline shrinks away.
  const offset = tabs.slice(0, Math.max(0, index)).reduce((sum, tab) => sum + tab.width, 0);

  return (
    <View style={styles.bar}>
      <ScrollView horizontal role="tablist" showsHorizontalScrollIndicator={false} contentContainerStyle={row}>
        {tabs.map((tab) => (
          <Tab
            key={String(tab.value)}
            testID={`${testID}Tab.${tab.value}`}
            tab={tab}
            size={size}
            isSelected={tab.value === selectedTab}
            onPress={() => onTabPress(tab)}
          />
        ))}
      </ScrollView>
      <MultiColorSeparator />
      <Indicator offset={offset} width={tabs[index]?.width ?? 0} />
    </View>
  );
}

interface TabProps {
  /**
   * The value type is left open because `Tab` never reads the value; the press handler already
   * holds its tab.
   */
  readonly tab: TopTab<unknown>;
  readonly size: 14 | 16;
  readonly isSelected: boolean;
  readonly onPress: () => void;
  readonly testID: string;
}

function Tab({ tab, size, isSelected, onPress, testID }: TabProps) {
  const { label, width, variant = 'standard', ExtraComponent } = tab;
  const gradient = useCurrencyColors().textGradient;
  // A standard label takes the full 42 of the bar and is centred in it. A wallet label gets 42 -
  // 25 = 17, and the extra component follows below.
  const isStandard = variant === 'standard';

  return (
    <TouchableOpacity
      testID={`${testID}.container`}
      accessibilityRole="tab"
      aria-label={label}
      aria-selected={isSelected}
      style={[styles.tab, { width }]}
      onPress={onPress}
    >
      <View style={[styles.label, { height: isStandard ? TAB_BAR_HEIGHT : TAB_BAR_HEIGHT - 25 }]}>
        {isSelected ? (
          <GradientParagraph
            text={label}
            size={size}
            fontFamily={isStandard ? 'AvanttMedium' : 'AvanttBold'}
            gradientConfig={gradientConfigOf(gradient, 1, size / 2, size - 2)}
          />
        ) : (
          <Text size={size} weight={isStandard ? 'regular' : 'bold'} color="secondaryParagraph" numberOfLines={1}>
            {label}
          </Text>
        )}
      </View>
      {ExtraComponent && <ExtraComponent isSelected={isSelected} />}
    </TouchableOpacity>
  );
}

/**
 * Each new offset or width starts a timed animation from the current place, so a selection made
 * during a slide continues smoothly.
 */
function Indicator({ offset, width }: { readonly offset: number; readonly width: number }) {
  const { colors, positions } = useCurrencyColors().textGradient;
  const place = useAnimatedStyle(() => ({
    width: withTiming(width, slide),
    transform: [{ translateX: withTiming(offset, slide) }],
  }));
  // Copied first, because `reverse` changes an array in place and these colours are shared with
  // the labels. Taking out the first two proves to the type checker that the gradient has at least
  // two colours; with fewer, nothing is painted.
  const [first, second, ...others] = [...colors].reverse();
  return (
    <Animated.View style={[styles.indicator, place]}>
      {first && second && (
        <LinearGradient
          colors={[first, second, ...others]}
          locations={positions}
          start={{ x: 0, y: 0 }}
          end={{ x: 1, y: 0 }}
          style={StyleSheet.absoluteFill}
        />
      )}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  bar: { backgroundColor: AppTheme.colors.purple },
  tab: { alignItems: 'center' },
  label: { justifyContent: 'center' },
  indicator: { position: 'absolute', left: 0, bottom: 0, height: 1 },
});
