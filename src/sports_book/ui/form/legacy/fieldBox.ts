import { StyleSheet } from 'react-native';

import { AppTheme } from '@/common/AppTheme';
import { AppUtils } from '@/store/AppUtils';

const { colors } = AppTheme;

/** The white box of a light field. */
export const fieldBox = (isInvalid: boolean) => [
  styles.box,
  { width: AppUtils.deviceWidth - 30, borderColor: isInvalid ? colors.primary : colors.lineColor },
];

/** The position of the field's validation mark. */
export const markPosition = { position: 'absolute', top: 8, right: 10, zIndex: 1 } as const;

const styles = StyleSheet.create({
  box: {
    height: 42,
    alignSelf: 'center',
    borderWidth: 1,
    borderRadius: 5,
    backgroundColor: colors.white,
    boxShadow: `0 3px 6px ${colors.blackOpacity(0.16)}`,
  },
});
