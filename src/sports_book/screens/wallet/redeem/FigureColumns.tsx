import { StyleSheet, View } from 'react-native';

import { AppTheme } from '@/common/AppTheme';
import { Text } from '@/ui/text/Text';

interface Figure {
  readonly caption: string;
  readonly value: string;
  readonly isStressed?: boolean;
}

/** Large values under small captions, in columns of equal width. For a white background. */
export const FigureColumns = ({ figures }: { readonly figures: readonly Figure[] }) => (
  <View style={styles.row}>
    {figures.map(({ caption, value, isStressed }, index) => (
      <View key={caption} accessible style={[styles.column, index > 0 && styles.divided]}>
        <Text size={12} weight={isStressed ? 'bold' : 'regular'} color="secondaryParagraph" style={styles.caption}>
          {caption}
        </Text>
        <Text size={22} weight="bold" color="purple" numberOfLines={1} adjustsFontSizeToFit style={styles.value}>
          {value}
        </Text>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { height: 80, flexDirection: 'row' },
  column: { flex: 1, justifyContent: 'center', gap: 5 },
  divided: { borderLeftWidth: 1, borderColor: AppTheme.colors.lineColor },
  caption: { textAlign: 'center' },
  value: { marginHorizontal: 4, textAlign: 'center' },
});
