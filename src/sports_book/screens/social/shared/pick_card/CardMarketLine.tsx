/*
 * Puts a market name and its note in brackets side by side on one row. Both texts may shrink, so a
 * long name gives up width to the note instead of pushing it out.
 */
import { StyleSheet, View } from 'react-native';

import type { ThemeColor } from '@/common/AppTheme';
import { cardSelectionStyles } from '@/ui/picks/pickSelectionStyles';

import { CardLine } from './CardLine';

interface Props {
  readonly name: string;
  /**
   * An empty string leaves out the whole second text, brackets included.
   */
  readonly note: string;
  readonly color: ThemeColor;
}

/** A market with its note. They are sibling texts, because a nested text cannot be slanted. */
export const CardMarketLine = ({ name, note, color }: Props) => (
  <View style={styles.row}>
    <CardLine size={12} color={color} style={styles.text}>
      {name}
    </CardLine>
    {!!note && (
      <CardLine size={12} color={color} opacity={0.7} style={[styles.text, cardSelectionStyles.marketNote]}>
        ({note})
      </CardLine>
    )}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 3 },
  text: { ...cardSelectionStyles.regularText, flexShrink: 1 },
});
