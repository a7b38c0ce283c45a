import type { ReactNode } from 'react';
import { ScrollView, type StyleProp, StyleSheet, TouchableOpacity, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';

import type { SelectItem } from '@/common/AppUtilsCore';
import { useKeyboardHeight } from '@/ui/hooks/useKeyboardHeight';

export interface SelectListProps<Value> {
  readonly data: readonly SelectItem<Value>[];
  /** Returns the press handler for this value's row. */
  readonly onItemSelect: (value: Value) => () => void;
}

interface Props<Value> extends SelectListProps<Value> {
  readonly query: string;
  readonly searchField: ReactNode;
  readonly renderLabel: (item: SelectItem<Value>) => ReactNode;
  readonly selectedValue?: Value;
  readonly style: StyleProp<ViewStyle>;
  readonly rowStyle: StyleProp<ViewStyle>;
}

/** Shared by both select lists: a panel that stays above the keyboard, with rows filtered by a search. */
export function SelectPanel<Value>({ data, onItemSelect, query, searchField, renderLabel, ...props }: Props<Value>) {
  const lift = useKeyboardHeight() + 50;
  const lifted = useAnimatedStyle(() => ({ transform: [{ translateY: withTiming(-lift, { duration: 200 }) }] }));
  const matches = data.filter((item) => item.label.toLowerCase().includes(query.toLowerCase()));

  return (
    <Animated.View style={[styles.panel, props.style, lifted]}>
      {searchField}
      <ScrollView showsVerticalScrollIndicator={false} keyboardShouldPersistTaps="always" keyboardDismissMode="none">
        {(matches.length ? matches : data).map((item) => (
          <TouchableOpacity
            key={String(item.value)}
            accessibilityRole="button"
            aria-label={item.label}
            aria-selected={item.value === props.selectedValue}
            style={[styles.row, props.rowStyle]}
            onPress={() => onItemSelect(item.value)()}
          >
            {renderLabel(item)}
          </TouchableOpacity>
        ))}
      </ScrollView>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  panel: { position: 'absolute', left: 15, right: 15, bottom: 0, height: 250, overflow: 'hidden', zIndex: 1 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', paddingHorizontal: 10 },
});
