import type { ReactElement } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { impact } from '@/common/device/haptics';
import { Text } from '@/ui/text/Text';

import { RadioButton } from './RadioButton';

export interface RadioOption<Value> {
  readonly title: string;
  readonly value: Value;
  readonly desc: string;
  /** Rendered after the title. */
  readonly ExtraComponent?: ReactElement;
}

interface Props<Value> {
  readonly data: readonly RadioOption<Value>[];
  /** No option is selected if none has this value. */
  readonly selectedItem?: Value;
  readonly onSelect: (value: Value) => void;
}

export function RadioSelect<Value>({ data, selectedItem, onSelect }: Props<Value>) {
  return (
    <View role="radiogroup">
      {data.map(({ value, ...option }) => (
        <RadioItem key={option.title} {...option} isSelected={value === selectedItem} onPress={() => onSelect(value)} />
      ))}
    </View>
  );
}

interface ItemProps extends Omit<RadioOption<unknown>, 'value'> {
  readonly isSelected: boolean;
  readonly onPress: () => void;
}

function RadioItem({ title, desc, ExtraComponent, isSelected, onPress }: ItemProps) {
  const handlePress = () => {
    impact('light');
    onPress();
  };
  return (
    <TouchableOpacity
      accessibilityRole="radio"
      accessibilityLabel={`${title}. ${desc}`}
      aria-checked={isSelected}
      onPress={handlePress}
      style={styles.item}
    >
      <RadioButton isSelected={isSelected} />
      <View pointerEvents="none" style={styles.texts}>
        <View style={styles.titleLine}>
          <Text size={20} weight="bold">
            {title}
          </Text>
          {ExtraComponent}
        </View>
        <Text color="secondaryParagraph" style={styles.description}>
          {desc}
        </Text>
      </View>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  item: { flexDirection: 'row', gap: 15, paddingVertical: 15 },
  texts: { flex: 1, gap: 2 },
  titleLine: { height: 33, flexDirection: 'row', alignItems: 'center', gap: 8 },
  description: { lineHeight: 20 },
});
