import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppTheme, type ThemeColor } from '@/common/AppTheme';
import { Text } from '@/ui/text/Text';

const sizes = { small: { side: 16, text: 12 }, large: { side: 22, text: 16 } } as const;

interface Props {
  readonly color?: ThemeColor;
  readonly size?: keyof typeof sizes;
}

export const ExclamationMark = memo(function ExclamationMark({ color = 'primary', size = 'large' }: Props) {
  const { side, text } = sizes[size];
  return (
    <View style={[styles.disc, { width: side, height: side, backgroundColor: AppTheme.colors[color] }]}>
      <Text weight="bold" size={text}>
        !
      </Text>
    </View>
  );
});

const styles = StyleSheet.create({ disc: { alignItems: 'center', justifyContent: 'center', borderRadius: 11 } });
