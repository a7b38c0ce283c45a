/*
 * Lays out one fact of a diagnostics panel: a bold label with an optional accessory beside it,
 * then the value, then an optional detail line.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Text } from '@/ui/text/Text';

interface Props {
  readonly label: string;
  readonly value: string | number;
  /** A second line, left out when empty. */
  readonly detail?: string;
  /** Shown beside the label. */
  readonly accessory?: ReactNode;
}

/**
 * The detail is turned into a boolean first, because a bare empty string must not end up directly
 * inside a `View`.
 */
export const Row = ({ label, value, detail, accessory }: Props) => (
  <View style={styles.row}>
    <View style={styles.heading}>
      <Text size={18} weight="bold" style={styles.label}>
        {label}
      </Text>
      {accessory}
    </View>
    <Text size={16} color="secondaryParagraph" style={styles.value}>
      {value}
    </Text>
    {!!detail && (
      <Text size={16} color="secondaryParagraph">
        {detail}
      </Text>
    )}
  </View>
);

/**
 * The value's minimum height holds its line open while the text is still empty, and `flexShrink`
 * lets a long label wrap beside its accessory.
 */
const styles = StyleSheet.create({
  row: { gap: 2, marginTop: 10, marginHorizontal: 5 },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  label: { flexShrink: 1 },
  value: { minHeight: 20 },
});
