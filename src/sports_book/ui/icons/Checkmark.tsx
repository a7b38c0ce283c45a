import { memo } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { AppTheme, type ThemeColor } from '@/common/AppTheme';

import { Icon } from './Icon';

interface Props {
  readonly size?: number;
  readonly background?: ThemeColor;
  readonly containerStyle?: StyleProp<ViewStyle>;
}

export const Checkmark = memo(function Checkmark({ size = 22, background = 'tertiary', containerStyle }: Props) {
  return (
    <View
      style={[styles.disc, { width: size, height: size, backgroundColor: AppTheme.colors[background] }, containerStyle]}
    >
      <Icon iconName="check" size={size * 0.6} />
    </View>
  );
});

const styles = StyleSheet.create({ disc: { borderRadius: 30, alignItems: 'center', justifyContent: 'center' } });
