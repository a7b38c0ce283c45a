import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Text } from '@/ui/text/Text';

interface Props {
  readonly title: string;
  /** Lays the children out in a wrapping row. */
  readonly row?: boolean;
  /** The children get the whole width of the screen. */
  readonly edgeToEdge?: boolean;
  /** A fixed height, for widgets that fill their parent. */
  readonly height?: number;
  readonly children: ReactNode;
}

/** A widget in some of its states, under a caption. */
export const Specimen = ({ title, row, edgeToEdge, height, children }: Props) => (
  <View style={styles.specimen}>
    <Text size={11} color="secondaryParagraph" style={styles.inset}>
      {title}
    </Text>
    <View style={[styles.content, row && styles.row, !edgeToEdge && styles.inset, { height }]}>{children}</View>
  </View>
);

const styles = StyleSheet.create({
  specimen: { paddingVertical: 12, gap: 10 },
  inset: { paddingHorizontal: 15 },
  content: { gap: 12 },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
});
