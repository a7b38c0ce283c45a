import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppTheme } from '@/common/AppTheme';
import type { CurrencyMode } from '@/common/codes/AppEnumerations';
import { RoundButton } from '@/screens/ticket/header/RoundButton';
import { currencyColors } from '@/ui/currency/currencyColors';
import { Text } from '@/ui/text/Text';

interface Props {
  readonly currency: CurrencyMode;
  readonly title: string;
  readonly onPress: () => void;
}

export const PickConfirmationHeader = memo(function PickConfirmationHeader({ currency, title, onPress }: Props) {
  return (
    <View style={[styles.bar, { backgroundColor: AppTheme.colors[currencyColors[currency].accent] }]}>
      <Text accessibilityRole="header" weight="bold" size={16} color="purple">
        {title}
      </Text>
      <RoundButton iconName="cross" label="Close" onPress={onPress} />
    </View>
  );
});

const styles = StyleSheet.create({
  bar: {
    height: 50,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 15,
  },
});
