import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';

import { AppTheme, type ThemeColor } from '@/common/AppTheme';
import { Text } from '@/ui/text/Text';

export const REACTION_ITEM_HEIGHT = 20;

interface Props {
  readonly reaction: string;
  readonly count?: number;
  readonly isOwn?: boolean;
  readonly textColor?: ThemeColor;
  readonly containerStyle?: StyleProp<ViewStyle>;
  /** Without it, the pill is not a button. */
  readonly onPress?: () => void;
  readonly accessibilityLabel?: string;
}

/** An emoji and its count in a pill. */
export function ReactionItem({ reaction, count, isOwn, textColor, containerStyle, onPress, ...props }: Props) {
  const color = textColor ?? (isOwn ? 'purple' : 'white');
  const style = [styles.pill, isOwn && styles.own, containerStyle];
  const content = (
    <>
      <Text size={13} color={color}>
        {reaction}
      </Text>
      {count !== undefined && (
        <Text size={12} weight="bold" color={color}>
          {count}
        </Text>
      )}
    </>
  );

  return onPress ? (
    <TouchableOpacity {...props} accessibilityRole="button" style={style} onPress={() => onPress()}>
      {content}
    </TouchableOpacity>
  ) : (
    <View {...props} accessible style={style}>
      {content}
    </View>
  );
}

const styles = StyleSheet.create({
  pill: {
    height: REACTION_ITEM_HEIGHT,
    minWidth: 40,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 2,
    borderRadius: REACTION_ITEM_HEIGHT / 2,
    backgroundColor: AppTheme.colors.whiteOpacity(0.2),
  },
  own: { backgroundColor: AppTheme.colors.gold },
});
