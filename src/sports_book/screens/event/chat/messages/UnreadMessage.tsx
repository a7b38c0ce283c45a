import { StyleSheet, TouchableOpacity } from 'react-native';
import Animated, { Easing, useAnimatedStyle, withTiming } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useSelector } from 'react-redux';

import { AppTheme } from '@/common/AppTheme';
import { MESSAGE_INPUT_HEIGHT, SPACE_BELOW_FIELD } from '@/screens/event/chat/composer/ChatMessageInput';
import { SportsBookSelectors } from '@/store/selectors/SportsBookSelectors';
import { useKeyboardHeight } from '@/ui/hooks/useKeyboardHeight';
import { Icon } from '@/ui/icons/Icon';
import { Text } from '@/ui/text/Text';

const FADE = { duration: 200 };
const LIFT = { duration: 700, easing: Easing.out(Easing.exp) };
/** The minimized ticket would cover the button's usual place. */
const BESIDE_TICKET = -80;

interface Props {
  readonly unreadMessages: number;
  readonly onPress: () => void;
}

/** Counts the messages that arrived while the user was reading older ones. A press scrolls down to them. */
export function UnreadMessage({ unreadMessages, onPress }: Props) {
  const { bottom: inset } = useSafeAreaInsets();
  const keyboardHeight = useKeyboardHeight();
  const shift = useSelector(SportsBookSelectors.getCartItemsCount) > 0 ? BESIDE_TICKET : 0;
  const isShown = unreadMessages > 0;
  const lift = MESSAGE_INPUT_HEIGHT + 15 + (keyboardHeight > 0 ? keyboardHeight - SPACE_BELOW_FIELD : inset);
  const motion = useAnimatedStyle(() => ({
    opacity: withTiming(isShown ? 1 : 0, FADE),
    transform: [{ translateX: shift }, { translateY: withTiming(-lift, LIFT) }],
  }));

  return (
    <Animated.View aria-hidden={!isShown} pointerEvents={isShown ? 'auto' : 'none'} style={[styles.place, motion]}>
      <TouchableOpacity
        accessibilityRole="button"
        aria-label={`Unread messages: ${unreadMessages}`}
        disabled={!isShown}
        style={styles.button}
        onPress={onPress}
      >
        <Text weight="bold">{unreadMessages}</Text>
        <Icon iconName="chevron-down" size={12} />
      </TouchableOpacity>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  place: { position: 'absolute', right: 25, bottom: 0, zIndex: 1 },
  button: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 20,
    backgroundColor: AppTheme.colors.bluebonnet,
  },
});
