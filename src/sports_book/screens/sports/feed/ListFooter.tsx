import { Image } from 'expo-image';
import { memo } from 'react';
import { StyleSheet } from 'react-native';

const watermark: number = require('@/assets/pictures/quarnWatermark.webp');

export const ListFooter = memo(function ListFooter() {
  return <Image source={watermark} contentFit="contain" style={styles.watermark} />;
});

const styles = StyleSheet.create({ watermark: { height: 120, marginTop: 40, marginHorizontal: 15 } });
