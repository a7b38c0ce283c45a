import { LinearGradient } from 'expo-linear-gradient';
import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, type TextInput, TouchableOpacity, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { AppTheme } from '@/common/AppTheme';
import { Constants } from '@/common/config/Constants';
import { MAX_MESSAGE_LENGTH } from '@/model/social/chatMessages';
import type { ChatRoom } from '@/server/social/ChatRoom';
import { StyledTextInput } from '@/ui/controls/StyledTextInput';
import { useNewestState } from '@/ui/hooks/useNewestState';
import { useObservable } from '@/ui/hooks/useObservable';
import { Icon } from '@/ui/icons/Icon';
import { LoadingSpinner } from '@/ui/status/LoadingSpinner';
import { Text } from '@/ui/text/Text';

export const MESSAGE_INPUT_HEIGHT = 80;
/** On a phone without a bottom inset, and above the keyboard. */
export const SPACE_BELOW_FIELD = 10;

export interface ChatMessageInputHandle {
  /** Resolves to whether the message was published. It is dropped while another one is being sent. */
  handleMessageSend(text: string): Promise<boolean>;
  handleSetText(text: string): void;
  handleFocusTextInput(): void;
}

interface Props {
  readonly ref: Ref<ChatMessageInputHandle>;
  readonly room: ChatRoom;
  readonly eventFkey: string;
  readonly isEditingMessage: boolean;
  readonly onSubmitEditedMessage: (text: string) => void;
  readonly onSend: () => void;
}

const placeholderOf = (typists: number) =>
  typists === 0 ? 'Message' : `${typists} ${typists === 1 ? 'person' : 'people'} typing...`;

/** The bar in which the user writes. The text and the typists are its own state, so they re-render nothing else. */
export function ChatMessageInput({ ref, room, eventFkey, isEditingMessage, onSubmitEditedMessage, onSend }: Props) {
  const field = useRef<TextInput>(null);
  const [text, setText, getText] = useNewestState('');
  const [hasSpinner, setHasSpinner] = useState(false);
  /** Two presses can arrive before the spinner has replaced the button. */
  const isSending = useRef(false);
  const typists = useObservable(room.typing.typists);
  const insets = useSafeAreaInsets();

  async function handleMessageSend(message: string) {
    if (isSending.current) return false;
    isSending.current = true;
    setHasSpinner(true);
    const textBefore = getText();
    const isSent = await room.send(message, eventFkey);
    isSending.current = false;
    setHasSpinner(false);
    if (isSent) {
      onSend();
      // Whatever the user has typed in the meantime stays.
      setText((current) => (current === textBefore ? '' : current));
    }
    return isSent;
  }

  useImperativeHandle(ref, () => ({
    handleMessageSend,
    handleSetText: setText,
    handleFocusTextInput: () => field.current?.focus(),
  }));

  function onChangeText(next: string) {
    if (next) room.typing.startTypingIndicator();
    else room.typing.stopTypingIndicator();
    setText(next);
  }

  function onSendPress() {
    const message = getText();
    if (!message.trim()) return;
    if (isEditingMessage) onSubmitEditedMessage(message);
    else void handleMessageSend(message);
  }

  return (
    <View style={[styles.bar, { paddingBottom: insets.bottom || SPACE_BELOW_FIELD }]}>
      <View style={styles.row}>
        <View style={styles.fieldBox}>
          {/* Gives the field its height, because a browser's text area does not grow with its text. */}
          <Text aria-hidden size={16} color="transparentText" numberOfLines={4} style={styles.text}>
            {`${text} `}
          </Text>
          <StyledTextInput
            ref={field}
            aria-label="Message"
            multiline
            autoComplete="off"
            maxLength={MAX_MESSAGE_LENGTH}
            size={16}
            value={text}
            placeholder={placeholderOf(typists)}
            placeholderTextColor={AppTheme.colors.secondaryParagraph}
            style={[StyleSheet.absoluteFill, styles.text]}
            onChangeText={onChangeText}
          />
        </View>
        <View style={styles.control}>
          {hasSpinner ? <LoadingSpinner size="tiny" /> : <SendButton isDisabled={!text} onPress={onSendPress} />}
        </View>
      </View>
    </View>
  );
}

const SendButton = ({ isDisabled, onPress }: { readonly isDisabled: boolean; readonly onPress: () => void }) => (
  <TouchableOpacity
    accessibilityRole="button"
    aria-label="Send"
    disabled={isDisabled}
    hitSlop={Constants.hitSlops.small}
    onPress={onPress}
  >
    <LinearGradient colors={AppTheme.buttonGradients.purple.colors} style={[styles.send, isDisabled && styles.faded]}>
      <Icon iconName="send" size={15} />
    </LinearGradient>
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  bar: { maxHeight: 150, paddingTop: 8, paddingHorizontal: 10, borderTopWidth: 1, borderColor: AppTheme.colors.indigo },
  row: {
    minHeight: 50,
    flexDirection: 'row',
    paddingLeft: 16,
    borderRadius: 25,
    backgroundColor: AppTheme.colors.spaceCadet,
  },
  fieldBox: { flex: 1, alignSelf: 'center', marginVertical: 10 },
  text: { padding: 0, paddingTop: 0, lineHeight: 21, textAlignVertical: 'top' },
  control: { width: 50, height: 50, alignSelf: 'flex-end', alignItems: 'center', justifyContent: 'center' },
  send: { width: 30, height: 30, alignItems: 'center', justifyContent: 'center', borderRadius: 15 },
  faded: { opacity: 0.5 },
});
