import { Image } from 'expo-image';
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';

import { AppTheme } from '@/common/AppTheme';

const { purple, purpleOpacity } = AppTheme.colors;
const cashBand: number = require('@/assets/pictures/cashBand.webp');

export const CashBackground = () => (
  <View style={styles.band}>
    <Image source={cashBand} contentPosition="bottom" style={StyleSheet.absoluteFill} />
    <LinearGradient
      colors={[purpleOpacity(0.75), purpleOpacity(0.8), purple]}
      locations={[0.1, 0.2, 0.8]}
      start={{ x: 0, y: 0 }}
      end={{ x: 1, y: 0 }}
      style={StyleSheet.absoluteFill}
    />
  </View>
);

const styles = StyleSheet.create({ band: { position: 'absolute', top: 0, left: 0, right: 0, height: 260 } });
