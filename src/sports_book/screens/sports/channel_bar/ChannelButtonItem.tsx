/*
 * Draws one channel as a tab with an icon, a name and an optional count. Selection becomes an
 * animated progress from 0 to 1 that drives opacity and size together, while the glow flag and the
 * accessibility state follow the prop directly. It keeps no selection of its own and reports a
 * press by id, so the same button serves channels and sub-channels.
 */
import { memo } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import Animated, { useAnimatedStyle, useDerivedValue, withTiming } from 'react-native-reanimated';

import { AppTheme } from '@/common/AppTheme';
import type { Data__SB_Channel } from '@/model/config/AdapterSBChannel';
import { ChannelUtils } from '@/store/rules/ChannelUtils';
import { IconGlow } from '@/ui/icons/IconGlow';
import { Text } from '@/ui/text/Text';

import { channelBarStyles, RESTING_OPACITY } from './channelBarStyles';

/**
 * Both the height and the least width, so a single digit sits in a circle and a longer number in a
 * pill.
 */
const BADGE_SIZE = 15;

interface Props {
  readonly channel: Data__SB_Channel;
  /** The badge is hidden when there are no games. */
  readonly gamesCount?: number;
  readonly isGamesCountLight?: boolean;
  readonly isSelected: boolean;
  /**
   * Receives the id, so that one function can serve a whole row. It should keep its identity
   * between renders, or `memo` has no effect.
   */
  readonly onPress: (id: number) => void;
}

export const ChannelButtonItem = memo(function ChannelButtonItem(props: Props) {
  // A missing count becomes 0, and the comparison below then yields false rather than a bare
  // number, which cannot be rendered outside a `Text`.
  const { channel, gamesCount = 0, isGamesCountLight, isSelected, onPress } = props;
  const progress = useDerivedValue(() => withTiming(isSelected ? 1 : 0, { duration: 200 }));
  // At rest the opacity is 0.6 and the scale 1; halfway they are 0.8 and 1.035; when selected, 1
  // and 1.07.
  const emphasis = useAnimatedStyle(() => ({
    opacity: RESTING_OPACITY + (1 - RESTING_OPACITY) * progress.get(),
    transform: [{ scale: 1 + 0.07 * progress.get() }],
  }));

  return (
    <TouchableOpacity
      testID={`channel.${channel.id}`}
      accessibilityRole="tab"
      aria-selected={isSelected}
      style={channelBarStyles.button}
      onPress={() => onPress(channel.id)}
    >
      <Animated.View style={[channelBarStyles.face, emphasis]}>
        <IconGlow
          iconName={ChannelUtils.extractChannelIconName(channel.skin_id)}
          size={22}
          glowColor="cyan"
          isGlowVisible={isSelected}
        />
        <Text size={12} numberOfLines={1} style={channelBarStyles.label}>
          {channel.visualName}
        </Text>
      </Animated.View>
      {gamesCount > 0 && (
        <View style={[styles.badge, isGamesCountLight && styles.light]}>
          <Text size={10} weight="bold" color={isGamesCountLight ? 'purple' : 'white'}>
            {gamesCount}
          </Text>
        </View>
      )}
    </TouchableOpacity>
  );
});

/**
 * The badge is positioned absolutely, so its coming and going does not shift the icon or the name.
 */
const styles = StyleSheet.create({
  // With a long number, the badge grows away from the icon.
  badge: {
    position: 'absolute',
    top: -2,
    left: 27,
    minWidth: BADGE_SIZE,
    height: BADGE_SIZE,
    paddingHorizontal: 3,
    borderRadius: BADGE_SIZE / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: AppTheme.colors.primary,
  },
  light: { backgroundColor: AppTheme.colors.white },
});
