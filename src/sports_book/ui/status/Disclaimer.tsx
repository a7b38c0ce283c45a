import { memo, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppTheme } from '@/common/AppTheme';
import { Icon } from '@/ui/icons/Icon';
import { Text } from '@/ui/text/Text';

interface Props {
  /** A string, or nested `Text` elements. */
  readonly disclaimer: ReactNode;
  /** A theme colour name or a colour value. */
  readonly backgroundColor?: string;
}

const themeColors: Readonly<Record<string, unknown>> = AppTheme.colors;

export const Disclaimer = memo(function Disclaimer({ disclaimer, backgroundColor = 'orange' }: Props) {
  const named = themeColors[backgroundColor];
  return (
    <View style={[styles.box, { backgroundColor: typeof named === 'string' ? named : backgroundColor }]}>
      <Icon iconName="info" size={17} />
      <Text style={styles.text}>{disclaimer}</Text>
    </View>
  );
});

const styles = StyleSheet.create({
  box: {
    width: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingHorizontal: 10,
    paddingVertical: 7,
    borderRadius: 5,
  },
  text: { flex: 1 },
});
