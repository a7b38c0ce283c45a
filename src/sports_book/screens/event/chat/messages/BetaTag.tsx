import { StyleSheet, View } from 'react-native';

import { AppTheme } from '@/common/AppTheme';
import { Text } from '@/ui/text/Text';

export const BetaTag = () => (
  <View pointerEvents="none" style={styles.tag}>
    <Text size={12} weight="bold" color="purple">
      BETA
    </Text>
  </View>
);

const styles = StyleSheet.create({
  tag: {
    position: 'absolute',
    top: 10,
    right: 10,
    width: 40,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 6,
    backgroundColor: AppTheme.colors.whiteOpacity(0.3),
  },
});
