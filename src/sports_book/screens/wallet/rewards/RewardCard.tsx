import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View, type ViewStyle } from 'react-native';

import { AppTheme } from '@/common/AppTheme';
import { Icon } from '@/ui/icons/Icon';

const STRIP_WIDTH = 36;
const ICON_SIZES = { info: 16, 'chevron-right': 16, return: 14 };

interface Props {
  readonly iconName: keyof typeof ICON_SIZES;
  /** Without it, the card has no strip. */
  readonly onPress?: () => void;
  readonly style?: ViewStyle;
  readonly children: ReactNode;
}

/** The frame of a card's face, with a strip at its right edge whose icon shows what a press does. */
export const RewardCard = ({ iconName, onPress, style, children }: Props) => (
  <Pressable role="button" disabled={!onPress} style={[styles.card, style]} onPress={() => onPress?.()}>
    <View style={styles.content}>{children}</View>
    {onPress && (
      <View style={styles.strip}>
        <Icon iconName={iconName} size={ICON_SIZES[iconName]} color="white" />
      </View>
    )}
  </Pressable>
);

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    borderRadius: 10,
    backgroundColor: AppTheme.colors.gameCardBackground,
    overflow: 'hidden',
  },
  content: { flex: 1, justifyContent: 'center' },
  strip: {
    width: STRIP_WIDTH,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: AppTheme.colors.whiteOpacity(0.15),
  },
});
