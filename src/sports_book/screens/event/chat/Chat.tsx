import { useIsFocused } from '@react-navigation/native';
import { useLayoutEffect, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { KeyboardAvoidingView } from 'react-native-keyboard-controller';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { toSharedPickText } from '@/model/social/sharedPicks';
import type { ChatRoom } from '@/server/social/ChatRoom';
import { PubNubManager } from '@/server/social/PubNubManager';
import { useNewestState } from '@/ui/hooks/useNewestState';

import { useChatRoom } from './ChatContainer';
import { ChatMessageInput, type ChatMessageInputHandle, SPACE_BELOW_FIELD } from './composer/ChatMessageInput';
import { EditMessagePlaque } from './composer/EditMessagePlaque';
import { PickIdPlaque } from './composer/PickIdPlaque';
import { useCopiedPick } from './composer/useCopiedPick';
import { useTicketLift } from './composer/useTicketLift';
import { ChatMessageList, type ChatMessageListHandle } from './messages/ChatMessageList';
import { ChatGuidelinesModal } from './sheets/ChatGuidelinesModal';

interface Props {
  readonly channelId: string;
  readonly eventFkey: string;
}

/** An event's chat. It must be inside the `ChatContainer` of the same channel. */
export function Chat({ channelId, eventFkey }: Props) {
  const room = useChatRoom();
  // The key keeps a draft, an edit or an open sheet from carrying over into another game's chat.
  return room?.channel === channelId && <ChatBody key={channelId} room={room} eventFkey={eventFkey} />;
}

function ChatBody({ room, eventFkey }: { readonly room: ChatRoom; readonly eventFkey: string }) {
  const list = useRef<ChatMessageListHandle>(null);
  const input = useRef<ChatMessageInputHandle>(null);
  /** The timetoken of the message that is being edited. */
  const [editTarget, setEditTarget, getEditTarget] = useNewestState('');
  const [copiedPick, forgetCopiedPick] = useCopiedPick();
  const { bottom: inset } = useSafeAreaInsets();
  const isFocused = useIsFocused();

  useTicketLift(!!copiedPick || !!editTarget);
  // On every focus, because a screen that covered this one may have shown another chat.
  useLayoutEffect(() => {
    if (isFocused) PubNubManager.handleSetLastFocusedChatChannel(room.channel);
  }, [isFocused, room]);

  async function sendCopiedPick() {
    if (copiedPick && (await input.current?.handleMessageSend(toSharedPickText(copiedPick)))) forgetCopiedPick();
  }

  function startEditing(timetoken: string, text: string) {
    input.current?.handleSetText(text);
    setEditTarget(timetoken);
    input.current?.handleFocusTextInput();
  }

  function stopEditing() {
    setEditTarget('');
    input.current?.handleSetText('');
  }

  function submitEdit(text: string) {
    // A busy phone may hand over "Cancel editing", a new text and "Send" at once.
    if (!getEditTarget()) return;
    void PubNubManager.handleEditMessage(editTarget, text);
    stopEditing();
  }

  return (
    <>
      <ChatGuidelinesModal />
      <KeyboardAvoidingView
        testID="Chat"
        behavior="padding"
        automaticOffset
        // The keyboard covers the inset below the field.
        keyboardVerticalOffset={inset && SPACE_BELOW_FIELD - inset}
        style={styles.column}
      >
        <ChatMessageList ref={list} history={room.history} onSetEditableText={startEditing} />
        <PickIdPlaque
          pickId={copiedPick?.id}
          isVisible={!!copiedPick && !editTarget}
          onSubmit={() => void sendCopiedPick()}
          onClose={forgetCopiedPick}
        />
        <EditMessagePlaque isVisible={!!editTarget} onClose={stopEditing} />
        <ChatMessageInput
          ref={input}
          room={room}
          eventFkey={eventFkey}
          isEditingMessage={!!editTarget}
          onSubmitEditedMessage={submitEdit}
          onSend={() => list.current?.handleUnreadMessages()}
        />
      </KeyboardAvoidingView>
    </>
  );
}

const styles = StyleSheet.create({ column: { flex: 1 } });
