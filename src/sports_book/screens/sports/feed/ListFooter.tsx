import { Image } from 'expo-image';
import { StyleSheet } from 'react-native';

import { AppUtils } from '@/store/AppUtils';

const watermark: number = require('@/assets/pictures/quarnWatermark.webp');

/** Not wrapped in `memo`: the list accepts only a plain function component here, and would render nothing. */
export const ListFooter = () => <Image source={watermark} contentFit="contain" style={styles.watermark} />;

const styles = StyleSheet.create({ watermark: { width: AppUtils.deviceWidth, height: 120, marginTop: 40 } });
