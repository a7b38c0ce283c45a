import { StyleSheet, View } from 'react-native';

import { AppTheme } from '@/common/AppTheme';
import { Text } from '@/ui/text/Text';

/** The date above the first message of a day, in the phone's locale. */
export const ItemSeparator = ({ time }: { readonly time: number }) => (
  <View style={styles.row}>
    <View style={styles.line} />
    <Text size={12} color="secondaryParagraph">
      {new Date(time).toLocaleDateString(undefined, { month: 'long', day: 'numeric', year: 'numeric' }).toUpperCase()}
    </Text>
    <View style={styles.line} />
  </View>
);

const styles = StyleSheet.create({
  row: { height: 20, flexDirection: 'row', alignItems: 'center', gap: 10, marginTop: 12 },
  line: { flex: 1, height: StyleSheet.hairlineWidth, backgroundColor: AppTheme.colors.whiteOpacity(0.5) },
});
