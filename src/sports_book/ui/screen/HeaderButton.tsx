import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';

import { AppTheme } from '@/common/AppTheme';
import { Constants } from '@/common/config/Constants';
import { CurrencyIcon } from '@/ui/icons/CurrencyIcon';
import { Icon } from '@/ui/icons/Icon';
import type { IconName } from '@/ui/icons/IconName';

export const DEFAULT_HEADER_BUTTON_SIZE = 36;
/** How far the solid button is shifted up. */
export const DEFAULT_HEADER_BUTTON_OFFSET = 4;

/** "flat" is the "solid" circle without the upward shift and the border. */
export type HeaderButtonVariant = 'solid' | 'semi-transparent' | 'flat';

const usualLabels: Readonly<Record<string, string>> = {
  'chevron-left': 'Back',
  cross: 'Close',
  magnify: 'Search',
  burger: 'Menu',
  cog: 'Settings',
};

interface Props {
  readonly iconName: IconName;
  readonly variant?: HeaderButtonVariant;
  readonly iconSize?: number;
  /** White, or in the colours of the chosen currency. */
  readonly iconType?: 'solid' | 'currency';
  readonly containerSize?: number;
  /** Without it, the button is only decorative and touches pass through it. */
  readonly onPress?: () => void;
  readonly disabled?: boolean;
  readonly style?: StyleProp<ViewStyle>;
  /** The screen reader label, for an icon that has no default label. */
  readonly accessibilityLabel?: string;
  readonly testID?: string;
}

export function HeaderButton({ iconName, variant = 'solid', iconSize = 16, onPress, testID, ...props }: Props) {
  const side = props.containerSize ?? DEFAULT_HEADER_BUTTON_SIZE;
  const box = [styles.box, { width: side, height: side }];
  const Glyph = props.iconType === 'currency' ? CurrencyIcon : Icon;
  const control = onPress && {
    accessibilityRole: 'button' as const,
    accessibilityLabel: props.accessibilityLabel ?? usualLabels[iconName] ?? iconName,
    onPress: () => onPress(),
  };

  return (
    <TouchableOpacity
      {...control}
      testID={testID && `${testID}.container`}
      accessible={!!control}
      disabled={props.disabled || !control}
      hitSlop={Constants.hitSlops.medium}
      style={[box, props.style, variant === 'solid' && styles.lifted]}
    >
      {variant === 'solid' && <View pointerEvents="none" style={[box, styles.rim]} />}
      <View style={[box, variant === 'semi-transparent' ? styles.translucentDisc : styles.disc]}>
        <Glyph iconName={iconName} size={iconSize} testID={testID && `${testID}.icon`} />
      </View>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center', borderRadius: DEFAULT_HEADER_BUTTON_SIZE },
  lifted: { transform: [{ translateY: -DEFAULT_HEADER_BUTTON_OFFSET }] },
  rim: { position: 'absolute', top: 2, backgroundColor: AppTheme.colors.whiteOpacity(0.15) },
  disc: { backgroundColor: AppTheme.colors.spaceCadet },
  translucentDisc: { backgroundColor: AppTheme.colors.whiteOpacity(0.1) },
});
