import { StyleSheet, View } from 'react-native';

import { AppTheme } from '@/common/AppTheme';
import { LoadingSpinner } from '@/ui/status/LoadingSpinner';
import { Text } from '@/ui/text/Text';

/** Covers the shop and takes its touches while the server counts a store purchase as open. */
export const LoadingBackground = ({ testID }: { readonly testID?: string }) => (
  <View testID={testID} accessibilityViewIsModal style={[StyleSheet.absoluteFill, styles.cover]}>
    <Text size={16} style={styles.label}>
      Refreshing Data...
    </Text>
    <LoadingSpinner size="extraLarge" style={styles.spinner} />
  </View>
);

const styles = StyleSheet.create({
  cover: { zIndex: 1, alignItems: 'center', backgroundColor: AppTheme.colors.purpleOpacity(0.85) },
  label: { position: 'absolute', top: '20%' },
  spinner: { position: 'absolute', top: '30%' },
});
