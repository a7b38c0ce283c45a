import { memo } from 'react';
import { StyleSheet } from 'react-native';

import { Text } from '@/ui/text/Text';

interface Props {
  /** A line or a total, such as "O 218.5". */
  readonly rawParam: string;
  readonly isOptionSelected: boolean;
}

export const CardCellRawParamLabel = memo(function CardCellRawParamLabel({ rawParam, isOptionSelected }: Props) {
  return (
    <Text color={isOptionSelected ? 'purple' : 'white'} numberOfLines={2} style={styles.text}>
      {rawParam}
    </Text>
  );
});

// Slightly tighter letter spacing keeps the widest total on one line in a grid cell.
const styles = StyleSheet.create({ text: { textAlign: 'center', letterSpacing: -0.4 } });
