import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { AppTheme } from '@/common/AppTheme';
import type { EmojiMapping } from '@/model/social/feed';

import { ReactionItem } from './ReactionItem';

interface Props {
  readonly type: 'pick' | 'chat';
  readonly reactions: EmojiMapping | null;
  readonly itemAlignment?: 'left' | 'right';
  readonly containerStyle?: StyleProp<ViewStyle>;
  readonly isReactionDisabled?: boolean;
  readonly onReactionPress?: (emoji: string) => void;
}

/** A wrapping row of emojis with their counts. */
export function Reactions({ type, reactions, itemAlignment = 'right', containerStyle, ...props }: Props) {
  const isChat = type === 'chat';
  const onPress = props.isReactionDisabled ? undefined : props.onReactionPress;

  return (
    <View style={[styles.row, isChat && styles.chatRow, itemAlignment === 'right' && styles.right, containerStyle]}>
      {Object.entries(reactions ?? {}).map(([emoji, { count, is_mine }]) => (
        <ReactionItem
          key={emoji}
          reaction={emoji}
          count={count}
          isOwn={is_mine}
          textColor={isChat ? undefined : 'purple'}
          containerStyle={isChat ? [styles.chatItem, !is_mine && styles.othersChatItem] : styles.pickItem}
          onPress={onPress && (() => onPress(emoji))}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 4 },
  right: { alignSelf: 'flex-end', justifyContent: 'flex-end' },
  chatRow: { maxWidth: 135 },
  chatItem: { maxWidth: 40 },
  othersChatItem: { backgroundColor: AppTheme.colors.whiteOpacity(0.1) },
  pickItem: { paddingHorizontal: 6, backgroundColor: AppTheme.colors.blackOpacity(0.03) },
});
