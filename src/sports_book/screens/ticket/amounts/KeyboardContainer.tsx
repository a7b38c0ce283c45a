import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppTheme } from '@/common/AppTheme';

export function KeyboardContainer({ children }: { readonly children: ReactNode }) {
  return <View style={styles.panel}>{children}</View>;
}

export const keyboardStyles = StyleSheet.create({ row: { flexDirection: 'row', justifyContent: 'space-between' } });

const styles = StyleSheet.create({
  panel: {
    height: AppTheme.TICKET_KEYBOARD_HEIGHT,
    justifyContent: 'space-between',
    padding: 8,
    borderRadius: 10,
    backgroundColor: AppTheme.colors.brightGrayOpacity(0.42),
  },
});
