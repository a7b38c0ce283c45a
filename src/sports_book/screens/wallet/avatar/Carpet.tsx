import { Image } from 'expo-image';
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { AppTheme } from '@/common/AppTheme';

const { colors } = AppTheme;

/** The lit floor on which the avatars stand, and the light behind them. It moves up with the screen's buttons. */
export function Carpet() {
  const { bottom } = useSafeAreaInsets();
  return (
    <View pointerEvents="none" style={[StyleSheet.absoluteFill, styles.scene, { bottom: 66 + (bottom || 15) }]}>
      <Image source={require('@/assets/pictures/avatar/floor.webp')} style={styles.floor} />
      <LinearGradient
        colors={[colors.purple, colors.purpleOpacity(0.1), colors.purpleOpacity(0)]}
        locations={[0, 0.9, 1]}
        style={styles.fade}
      />
      <Image source={require('@/assets/pictures/avatar/light.webp')} contentFit="fill" style={styles.light} />
    </View>
  );
}

const styles = StyleSheet.create({
  scene: { alignItems: 'center', justifyContent: 'flex-end' },
  floor: { width: '100%', height: 170 },
  fade: { position: 'absolute', left: 0, right: 0, bottom: 110, height: 120 },
  light: { position: 'absolute', top: 0, left: 0, right: 0, bottom: 90 },
});
