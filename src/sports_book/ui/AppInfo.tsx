import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { AppConfig } from '@/common/AppConfig';
import { AppTheme } from '@/common/AppTheme';

import { Text } from './Text';

/** The footer that names the version and the build. */
export function AppInfo() {
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={styles.ground}>
      <View style={[styles.band, { paddingBottom: Math.min(bottom, 15) }]}>
        <View style={styles.row}>
          <Text size={10} color="secondaryParagraph">{`App Version ${AppConfig.marketingVersion}`}</Text>
          <Text size={10} color="secondaryParagraph">{`Build (${AppConfig.capabilityNumber})`}</Text>
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  ground: { backgroundColor: AppTheme.colors.purple },
  band: { paddingHorizontal: 20, backgroundColor: AppTheme.colors.whiteOpacity(0.05) },
  row: { height: 30, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});
