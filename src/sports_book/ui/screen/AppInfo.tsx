import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { AppTheme } from '@/common/AppTheme';
import { AppConfig } from '@/common/config/AppConfig';
import { Text } from '@/ui/text/Text';

const ROW_HEIGHT = 30;

export const appInfoHeight = (bottomInset: number) => ROW_HEIGHT + Math.min(bottomInset, 15);

/** The footer that names the version and the build. */
export function AppInfo() {
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={styles.ground}>
      <View style={[styles.band, { height: appInfoHeight(bottom) }]}>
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
  row: { height: ROW_HEIGHT, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});
