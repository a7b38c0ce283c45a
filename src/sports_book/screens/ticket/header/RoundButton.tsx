import { Pressable, StyleSheet } from 'react-native';

import { AppTheme } from '@/common/AppTheme';
import { Icon } from '@/ui/icons/Icon';
import type { IconName } from '@/ui/icons/IconName';

interface Props {
  readonly iconName: IconName;
  /** The accessibility label. */
  readonly label: string;
  readonly onPress: () => void;
}

/** The button at the right end of a sheet's top bar that dismisses the sheet. */
export const RoundButton = ({ iconName, label, onPress }: Props) => (
  <Pressable role="button" aria-label={label} hitSlop={10} onPress={() => onPress()} style={styles.button}>
    <Icon iconName={iconName} size={17} color="purple" />
  </Pressable>
);

const styles = StyleSheet.create({
  button: {
    width: 28,
    height: 28,
    borderRadius: 14,
    backgroundColor: AppTheme.colors.whiteOpacity(0.2),
    alignItems: 'center',
    justifyContent: 'center',
  },
});
