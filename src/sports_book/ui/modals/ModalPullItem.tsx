import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppTheme } from '@/common/AppTheme';

export const MODAL_PULL_ITEM_HEIGHT = 20;

/** The bar above a sheet that shows it can be dragged. */
export const ModalPullItem = memo(function ModalPullItem() {
  return <View style={styles.bar} />;
});

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    top: -MODAL_PULL_ITEM_HEIGHT,
    alignSelf: 'center',
    width: 50,
    height: 5,
    borderRadius: 10,
    backgroundColor: AppTheme.colors.whiteOpacity(0.8),
  },
});
