import { memo, useState } from 'react';
import { type LayoutChangeEvent, StyleSheet } from 'react-native';

import { Text } from '@/ui/text/Text';

/** One line is 17 high, two are 34. */
const MORE_THAN_ONE_LINE = 25;

interface Props {
  /** A line or a total, such as "O 218.5". */
  readonly rawParam: string;
  readonly isOptionSelected: boolean;
}

/** A text that wraps gets smaller, or it would push the odds out of the cell. */
export const CardCellRawParamLabel = memo(function CardCellRawParamLabel({ rawParam, isOptionSelected }: Props) {
  const [wrappedText, setWrappedText] = useState('');
  const isSmall = wrappedText === rawParam;
  const measure = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    if (layout.height > MORE_THAN_ONE_LINE) setWrappedText(rawParam);
  };
  return (
    <Text
      size={isSmall ? 10 : 14}
      color={isOptionSelected ? 'purple' : 'white'}
      numberOfLines={2}
      onLayout={measure}
      style={[styles.text, isSmall && styles.small]}
    >
      {rawParam}
    </Text>
  );
});

const styles = StyleSheet.create({
  // Slightly tighter letter spacing keeps the widest total on one line in a grid cell.
  text: { textAlign: 'center', letterSpacing: -0.4 },
  small: { lineHeight: 12 },
});
