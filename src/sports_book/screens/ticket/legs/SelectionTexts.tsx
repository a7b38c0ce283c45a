import { memo } from 'react';
import { StyleSheet } from 'react-native';

import { CardLine } from '@/screens/social/shared/pick_card/CardLine';
import { Text } from '@/ui/text/Text';

export const SelectionMarketName = memo(function SelectionMarketName({ marketName }: { readonly marketName: string }) {
  return (
    <CardLine size={12} color="secondaryParagraph" style={styles.line}>
      {marketName.toUpperCase()}
    </CardLine>
  );
});

interface TeamNamesProps {
  readonly name: string;
  /** For a row of fixed height; elsewhere the text wraps. */
  readonly numberOfLines?: number;
}

export const TeamNames = memo(function TeamNames({ name, numberOfLines }: TeamNamesProps) {
  return (
    <Text size={12} color="secondaryParagraph" numberOfLines={numberOfLines} style={styles.line}>
      {name}
    </Text>
  );
});

const styles = StyleSheet.create({ line: { lineHeight: 14 } });
