import { Pressable, StyleSheet, View } from 'react-native';
import Animated, { interpolate, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { AppTheme } from '@/common/AppTheme';
import { AppUtilsCore } from '@/common/AppUtilsCore';
import { impact } from '@/common/device/haptics';
import { DateFormatters } from '@/common/time/DateFormatters';
import {
  type ChatEnvelope,
  cutText,
  getMessageEditedText,
  MAX_MESSAGE_LENGTH,
  toRenderMessage,
} from '@/model/social/chatMessages';
import type { EmojiMapping } from '@/model/social/feed';
import { Reactions } from '@/screens/social/shared/reactions/Reactions';
import { PubNubManager } from '@/server/social/PubNubManager';
import { Text } from '@/ui/text/Text';

import { sentAt } from './chatRows';
import { PickPreview } from './PickPreview';

const LONG_PRESS_MILLIS = 150;
/** More than any list of picks needs, but a text of line breaks would bury the chat. */
const MOST_LINES = 50;
const MOST_REACTIONS = 30;
/** Emojis and other symbols. One emoji can have eleven characters, such as a family with skin tones. */
const SYMBOLS = /^[^\p{L}\p{N}\s]{1,11}$/u;
const screenReaderActions = [{ name: 'longpress', label: 'Message actions' }];

interface Props {
  readonly envelope: ChatEnvelope;
  readonly text: string;
  readonly isOwn: boolean;
  readonly pointsAtAvatar: boolean;
  readonly onMessageAction: (timetoken: string) => void;
  readonly onPickPress: (pick: object) => void;
}

/** Any client can add any text as a reaction, and so could put its own words into another player's bubble. */
function reactionsOf({ actions }: ChatEnvelope): EmojiMapping | null {
  const summary = Object.entries(actions?.reaction ?? {})
    .filter(([emoji]) => SYMBOLS.test(emoji))
    .slice(0, MOST_REACTIONS)
    .map(([emoji, users = []]) => {
      const is_mine = users.some(({ uuid }) => PubNubManager.isOwnItem(uuid));
      return [emoji, { count: users.length, is_mine }] as const;
    });
  return summary.length > 0 ? Object.fromEntries(summary) : null;
}

/** A message's text or shared pick, above its reactions and its time. */
export function Bubble({ envelope, text, isOwn, pointsAtAvatar, onMessageAction, onPickPress }: Props) {
  const timetoken = String(envelope.timetoken);
  const pick = AppUtilsCore.isJson(text);
  const editedText = getMessageEditedText(envelope);
  const shownText = cutText(toRenderMessage(text, editedText), MAX_MESSAGE_LENGTH);
  const reactions = reactionsOf(envelope);

  const press = useSharedValue(0);
  const squeeze = useAnimatedStyle(() => ({
    transform: [{ scale: interpolate(press.get(), [0, 1, 2], [1, 0.8, 1]) }],
  }));
  const openActions = () => {
    onMessageAction(timetoken);
    impact('light');
  };
  const onLongPress = () => {
    press.set(0);
    press.set(
      withTiming(2, { duration: 200 }, (isFinished) => {
        if (isFinished) scheduleOnRN(openActions);
      }),
    );
  };
  // The user's own pick has no actions: it can be neither edited nor reported.
  const hasActions = !(pick && isOwn);
  const longPress = hasActions && { delayLongPress: LONG_PRESS_MILLIS, onLongPress };
  const screenReader = hasActions && { accessibilityActions: screenReaderActions, onAccessibilityAction: openActions };

  return (
    <Animated.View style={[styles.frame, squeeze]}>
      <Pressable
        {...longPress}
        accessible={false}
        style={[styles.bubble, isOwn && styles.own, pointsAtAvatar && styles.pointingLeft]}
      >
        {pick ? (
          <PickPreview {...longPress} {...screenReader} pick={pick} isOwn={isOwn} onPress={() => onPickPress(pick)} />
        ) : (
          <Text
            {...screenReader}
            accessibilityLabel={isOwn ? `You: ${shownText}` : undefined}
            size={16}
            numberOfLines={MOST_LINES}
            style={styles.text}
          >
            {shownText}
          </Text>
        )}
        <View style={styles.footer}>
          {reactions && (
            <Reactions
              type="chat"
              reactions={reactions}
              itemAlignment={isOwn ? 'right' : 'left'}
              isReactionDisabled={isOwn}
              onReactionPress={(emoji) => void PubNubManager.handleToggleReaction(emoji, timetoken)}
            />
          )}
          <Text size={9} color="secondaryParagraph" style={styles.time}>
            {DateFormatters.formatTimeAtSuffixOnly(sentAt(envelope)) + (editedText ? ' (Edited)' : '')}
          </Text>
        </View>
      </Pressable>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  frame: { flexShrink: 1 },
  bubble: {
    gap: 4,
    paddingTop: 8,
    paddingBottom: 7,
    paddingHorizontal: 12,
    borderRadius: 16,
    backgroundColor: AppTheme.colors.spaceCadet,
    overflow: 'hidden',
  },
  own: { borderBottomRightRadius: 4, backgroundColor: AppTheme.colors.gameCardProposal },
  pointingLeft: { borderBottomLeftRadius: 4 },
  text: { lineHeight: 21, userSelect: 'none' },
  footer: { flexDirection: 'row', alignItems: 'flex-end', gap: 12 },
  time: { marginLeft: 'auto' },
});
