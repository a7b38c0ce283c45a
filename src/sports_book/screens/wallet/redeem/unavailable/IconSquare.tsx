import { StyleSheet, View } from 'react-native';

import { AppTheme } from '@/common/AppTheme';
import { Icon } from '@/ui/icons/Icon';
import type { IconName } from '@/ui/icons/IconName';

export const IconSquare = ({ iconName, size }: { readonly iconName: IconName; readonly size: number }) => (
  <View style={[styles.square, { width: size, height: size, borderRadius: size / 4 }]}>
    <Icon iconName={iconName} size={size / 2} />
  </View>
);

const styles = StyleSheet.create({
  square: { alignItems: 'center', justifyContent: 'center', backgroundColor: AppTheme.colors.purple },
});
