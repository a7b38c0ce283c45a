import type { ReactNode } from 'react';
import { Pressable, StyleSheet, TouchableOpacity } from 'react-native';
import { useSelector } from 'react-redux';

import { UIConstants } from '@/common/AppEnumerations';
import { AppTheme } from '@/common/AppTheme';
import { SportsBookSelectors } from '@/store/selectors/SportsBookSelectors';
import { Icon } from '@/ui/Icon';

const { colors } = AppTheme;

interface Props {
  readonly onPress: () => void;
  readonly children: ReactNode;
}

/** The ticket's top bar in the currency's colour. A press anywhere on it does what its chevron does. */
export function HeaderWrapper({ onPress, children }: Props) {
  const isCash = UIConstants.isModeCash(useSelector(SportsBookSelectors.getCurrencyMode));
  return (
    <TouchableOpacity
      accessible={false}
      activeOpacity={0.8}
      onPress={onPress}
      style={[styles.bar, { backgroundColor: isCash ? colors.tertiary : colors.gold }]}
    >
      {children}
      <Pressable role="button" aria-label="Minimize ticket" onPress={onPress} style={styles.chevron}>
        <Icon iconName="chevron-down" size={17} color="purple" />
      </Pressable>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  bar: { height: 50, paddingRight: 15, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  chevron: {
    width: 28,
    height: 28,
    borderRadius: 14,
    backgroundColor: colors.whiteOpacity(0.2),
    alignItems: 'center',
    justifyContent: 'center',
  },
});
