import type { ReactNode } from 'react';
import { StyleSheet, TouchableOpacity } from 'react-native';

import { AppTheme } from '@/common/AppTheme';
import { useCurrencyColors } from '@/ui/currency/useCurrencyColors';

import { RoundButton } from './RoundButton';

interface Props {
  readonly onPress: () => void;
  readonly children: ReactNode;
}

/** The ticket's top bar in the currency's colour. A press anywhere on it does what its chevron does. */
export function HeaderWrapper({ onPress, children }: Props) {
  const color = useCurrencyColors().accent;
  return (
    <TouchableOpacity
      accessible={false}
      activeOpacity={0.8}
      onPress={onPress}
      style={[styles.bar, { backgroundColor: AppTheme.colors[color] }]}
    >
      {children}
      <RoundButton iconName="chevron-down" label="Minimize ticket" onPress={onPress} />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  bar: { height: 50, paddingRight: 15, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});
