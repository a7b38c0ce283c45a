import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';

import { ChatPickModal, type FocusedPick } from '@/screens/event/chat/sheets/ChatPickModal';
import { MessageActionsModal } from '@/screens/event/chat/sheets/MessageActionsModal';
import type { ChatHistory } from '@/server/social/ChatHistory';
import { AppUtils } from '@/store/AppUtils';
import { useObservable } from '@/ui/hooks/useObservable';
import { useStableHandler } from '@/ui/hooks/useStableHandler';
import type { ModalHandle } from '@/ui/modals/PortalModal';
import { useSpaceForTicketChip } from '@/ui/screen/useSpaceForTicketChip';
import { ListEmpty } from '@/ui/status/ListEmpty';
import { LoadingSpinner } from '@/ui/status/LoadingSpinner';

import { BetaTag } from './BetaTag';
import { type ChatRow, chatRowsOf } from './chatRows';
import { Message } from './Message';
import { UnreadMessage } from './UnreadMessage';
import { useUnreadMessages } from './useUnreadMessages';

export interface ChatMessageListHandle {
  /** Clears the counter and scrolls to the newest message. */
  handleUnreadMessages(): void;
}

interface Props {
  readonly ref: Ref<ChatMessageListHandle>;
  readonly history: ChatHistory;
  readonly onSetEditableText: (timetoken: string, text: string) => void;
}

const KEEP_POSITION = { minIndexForVisible: 1, autoscrollToTopThreshold: 200 };

const MESSAGE_MARGIN = 14;

const keyOf = ({ envelope }: ChatRow) => String(envelope.timetoken);

const ListMessageLoader = () => <LoadingSpinner size="tiny" style={styles.loader} />;

/** The messages, newest at the bottom, and the two sheets that a message opens. */
export function ChatMessageList({ ref, history, onSetEditableText }: Props) {
  const list = useRef<FlatList<ChatRow>>(null);
  const actionSheet = useRef<ModalHandle>(null);
  const pickSheet = useRef<ModalHandle>(null);
  const [focusedTimetoken, setFocusedTimetoken] = useState('');
  const [focusedPick, setFocusedPick] = useState<FocusedPick | null>(null);

  const messages = useObservable(history.messages);
  const paginationEnd = useObservable(history.paginationEnd);
  const rows = chatRowsOf(messages);
  const isEmpty = paginationEnd && rows.length === 0;
  useEffect(() => void history.fetchFirstPage(), [history]);

  // The list is inverted, so this is its end.
  const paddingTop = MESSAGE_MARGIN + useSpaceForTicketChip();
  const scrollToNewest = useStableHandler(() => list.current?.scrollToOffset({ offset: 0, animated: true }));
  const { unreadMessages, onScroll, handleUnreadMessages } = useUnreadMessages(messages, scrollToNewest);
  useImperativeHandle(ref, () => ({ handleUnreadMessages }));

  const onMessageAction = useStableHandler((timetoken: string) => {
    setFocusedTimetoken(timetoken);
    actionSheet.current?.show();
  });
  const onPickPreviewPress = useStableHandler((pick: FocusedPick) => {
    setFocusedPick(pick);
    pickSheet.current?.show();
  });

  return (
    <>
      <View style={styles.area}>
        <FlatList
          ref={list}
          testID="ChatMessageList"
          inverted
          data={rows}
          keyExtractor={keyOf}
          renderItem={({ item }) => (
            <Message {...item} onMessageAction={onMessageAction} onPickPreviewPress={onPickPreviewPress} />
          )}
          ListFooterComponent={paginationEnd ? null : ListMessageLoader}
          contentContainerStyle={[styles.content, { paddingTop }]}
          maintainVisibleContentPosition={isEmpty ? undefined : KEEP_POSITION}
          maxToRenderPerBatch={10}
          updateCellsBatchingPeriod={20}
          windowSize={AppUtils.isPlatformAndroid ? 5 : 2}
          keyboardShouldPersistTaps="handled"
          keyboardDismissMode="on-drag"
          showsVerticalScrollIndicator={false}
          onEndReachedThreshold={0.1}
          onEndReached={() => void history.fetchHistory()}
          onScroll={onScroll}
        />
        {isEmpty && <ListEmpty type="chatMessages" containerStyle={styles.empty} />}
        <BetaTag />
      </View>
      <UnreadMessage unreadMessages={unreadMessages} onPress={handleUnreadMessages} />
      <MessageActionsModal
        ref={actionSheet}
        focusedActionMessage={messages.findLast(({ timetoken }) => String(timetoken) === focusedTimetoken)}
        onEditMessage={onSetEditableText}
        onHide={() => actionSheet.current?.hide()}
        onClose={() => setFocusedTimetoken('')}
      />
      <ChatPickModal
        ref={pickSheet}
        focusedPick={focusedPick}
        onHide={() => pickSheet.current?.hide()}
        onClose={() => setFocusedPick(null)}
      />
    </>
  );
}

const styles = StyleSheet.create({
  area: { flex: 1, overflow: 'hidden' },
  content: { paddingBottom: MESSAGE_MARGIN },
  loader: { alignSelf: 'center', marginVertical: 10 },
  // Touches reach the list, which closes the keyboard.
  empty: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
});
