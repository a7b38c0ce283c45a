import { StyleSheet } from 'react-native';

import { AppTheme } from '@/common/AppTheme';

const styles = StyleSheet.create({
  outer: { flex: 1, backgroundColor: AppTheme.colors.purple },
  filling: { flex: 1, width: '100%', justifyContent: 'flex-start', alignItems: 'stretch' },
  growing: { justifyContent: 'flex-start', alignItems: 'stretch' },
});

export const presets = {
  fixed: { outer: styles.outer, inner: styles.filling },
  scroll: { outer: styles.outer, inner: styles.growing },
};

/** Extra space to keep above the keyboard. */
export const offsets = {
  none: 0,
  small: 30,
  medium: 50,
  big: 70,
  get huge() {
    return 120 + AppTheme.STATUS_BAR_HEIGHT;
  },
};

export const isNonScrolling = (preset?: keyof typeof presets) => preset !== 'scroll';
