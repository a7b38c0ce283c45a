import { memo } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { Text } from '@/ui/text/Text';

import { cardSizes } from './cardSizes';

export const COLUMN_HEADER_WIDTH = 52;

interface Props {
  readonly label: string;
  readonly containerStyle?: StyleProp<ViewStyle>;
}

export const CardColumnHeader = memo(function CardColumnHeader({ label, containerStyle }: Props) {
  return (
    <View style={[styles.box, containerStyle]}>
      <Text size={12} numberOfLines={1} adjustsFontSizeToFit>
        {label}
      </Text>
    </View>
  );
});

const styles = StyleSheet.create({
  box: {
    width: COLUMN_HEADER_WIDTH,
    marginTop: 8,
    marginRight: cardSizes.cellGap,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
