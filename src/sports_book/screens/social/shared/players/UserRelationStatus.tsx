import { memo } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, TouchableOpacity, type ViewStyle } from 'react-native';

import { AppTheme } from '@/common/AppTheme';
import { SocialUserRelationStatus } from '@/common/codes/SocialEnumerations';
import { Text } from '@/ui/text/Text';

const sizes = {
  small: { pill: { width: 10, height: 10, borderRadius: 3 }, labelSize: 8 },
  medium: { pill: { width: '100%', height: 15, borderRadius: 5 }, labelSize: 8 },
  large: { pill: { width: 60, height: 20, borderRadius: 6 }, labelSize: 10 },
} as const;

const looks: Partial<Record<number, { readonly label: string; readonly backgroundColor: string }>> = {
  [SocialUserRelationStatus.CONST__4232__FOLLOWING]: {
    label: 'Following',
    backgroundColor: AppTheme.colors.neutralBlue,
  },
  [SocialUserRelationStatus.CONST__4233__FRIEND]: { label: 'Friend', backgroundColor: AppTheme.colors.tertiary },
};

interface Props {
  readonly relationStatus?: number;
  readonly size: keyof typeof sizes;
  readonly containerStyle?: StyleProp<ViewStyle>;
  readonly textStyle?: StyleProp<TextStyle>;
  readonly onPress?: () => void;
}

/** A pill for players that the user follows. Renders nothing for other players. */
export const UserRelationStatus = memo(function UserRelationStatus(props: Props) {
  const {
    relationStatus = SocialUserRelationStatus.CONST__4239__NONE,
    size,
    containerStyle,
    textStyle,
    onPress,
  } = props;
  const look = looks[relationStatus];
  if (!look) return null;
  const { label, backgroundColor } = look;
  const { pill, labelSize } = sizes[size];

  return (
    <TouchableOpacity
      accessibilityRole={onPress ? 'button' : 'text'}
      accessibilityLabel={label}
      disabled={!onPress}
      onPress={() => onPress?.()}
      style={[styles.pill, pill, { backgroundColor }, containerStyle]}
    >
      <Text weight="bold" size={labelSize} color="purple" numberOfLines={1} adjustsFontSizeToFit style={textStyle}>
        {size === 'small' ? label.charAt(0) : label}
      </Text>
    </TouchableOpacity>
  );
});

const styles = StyleSheet.create({ pill: { alignItems: 'center', justifyContent: 'center' } });
