import { memo } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import type { CurrencyMode } from '@/common/AppEnumerations';
import { AppTheme } from '@/common/AppTheme';
import { Icon } from '@/ui/Icon';
import { Text } from '@/ui/Text';
import { UIPickUtils } from '@/ui/UIPickUtils';

interface Props {
  readonly currency: CurrencyMode;
  readonly picksCount: number;
  readonly onPress: () => void;
}

export const PickConfirmationHeader = memo(function PickConfirmationHeader({ currency, picksCount, onPress }: Props) {
  return (
    <View style={[styles.bar, { backgroundColor: AppTheme.colors[UIPickUtils.getCurrencyColor(currency)] }]}>
      <Text accessibilityRole="header" weight="bold" size={16} color="purple">
        {picksCount === 1 ? 'Pick Submitted' : 'Picks Submitted'}
      </Text>
      <TouchableOpacity
        testID="pickConfirmation.close"
        accessibilityRole="button"
        accessibilityLabel="Close"
        hitSlop={10}
        onPress={() => onPress()}
        style={styles.close}
      >
        <Icon iconName="cross" size={17} color="purple" />
      </TouchableOpacity>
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
  close: {
    width: 28,
    height: 28,
    borderRadius: 14,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: AppTheme.colors.whiteOpacity(0.2),
  },
});
