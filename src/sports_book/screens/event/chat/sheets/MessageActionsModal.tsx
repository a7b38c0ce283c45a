import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';

import { AppTheme } from '@/common/AppTheme';
import { UIConstants } from '@/common/codes/AppEnumerations';
import { type ChatEnvelope, getMessageEditedText, readChatMessage, toRenderMessage } from '@/model/social/chatMessages';
import { AvailableEmojisModal, EMOJI_GRID_INSET } from '@/screens/social/shared/reactions/AvailableEmojisModal';
import { PubNubManager } from '@/server/social/PubNubManager';
import type { ReportOutcome } from '@/server/social/reportMessage';
import { SocialSelectors } from '@/store/selectors/SocialSelectors';
import { useAnnouncement } from '@/ui/hooks/useAnnouncement';
import { ModalBase } from '@/ui/modals/ModalBase';
import { Text } from '@/ui/text/Text';

import { ActionRow } from './ActionRow';
import type { SheetProps } from './SheetProps';

const RESULT_MILLIS = 2000;

const reportResults: Readonly<Record<ReportOutcome, string>> = {
  success: 'Your report was successfully submitted and be reviewed by our support team.',
  duplicate: 'You already have submitted a report to this message.',
  network: 'Network error',
  other: 'Something went wrong during report submit.',
};

interface Props extends SheetProps {
  readonly focusedActionMessage: ChatEnvelope | undefined;
  readonly onEditMessage: (timetoken: string, text: string) => void;
}

/** Offers to edit the user's own message, and to react to or report anybody else's. */
export function MessageActionsModal({ ref, focusedActionMessage, onEditMessage, onHide, onClose }: Props) {
  const [result, setResult] = useState('');
  /** Lets a late answer or timer see that its sheet has closed, and that another message's may be open. */
  const closings = useRef(0);
  useAnnouncement(result);

  async function showResult(report: Promise<ReportOutcome>) {
    const own = closings.current;
    const outcome = await report;
    if (closings.current !== own) return;
    setResult(reportResults[outcome]);
    setTimeout(() => closings.current === own && onHide(), RESULT_MILLIS);
  }

  function onClosed() {
    closings.current += 1;
    setResult('');
    onClose();
  }

  return (
    <ModalBase
      ref={ref}
      disableBackdropPress={!!result}
      disableSwipe={!!result}
      containerStyle={styles.sheet}
      contentContainerStyle={styles.content}
      onClose={onClosed}
    >
      {focusedActionMessage && (
        <Actions
          envelope={focusedActionMessage}
          result={result}
          onEditMessage={onEditMessage}
          onReport={showResult}
          onHide={onHide}
        />
      )}
    </ModalBase>
  );
}

interface ActionsProps extends Pick<Props, 'onEditMessage' | 'onHide'> {
  readonly envelope: ChatEnvelope;
  /** The outcome of a report, or empty. */
  readonly result: string;
  readonly onReport: (outcome: Promise<ReportOutcome>) => void;
}

function Actions({ envelope, result, onEditMessage, onReport, onHide }: ActionsProps) {
  const emojis = useSelector(SocialSelectors.pickReactions);
  const { text, senderName, userFkey } = readChatMessage(envelope);
  const shownText = toRenderMessage(text, getMessageEditedText(envelope));
  const timetoken = String(envelope.timetoken);

  const edit = () => {
    onEditMessage(timetoken, shownText);
    onHide();
  };
  const react = (emoji: string) => {
    void PubNubManager.handleToggleReaction(emoji, timetoken);
    onHide();
  };
  const report = () => onReport(PubNubManager.handleReportMessage(timetoken, shownText, senderName, userFkey));

  if (PubNubManager.isOwnItem(userFkey)) return <ActionRow label="Edit Message" iconName="pen" onPress={edit} />;
  return (
    <>
      <View style={styles.emojis}>
        <AvailableEmojisModal
          reactions={emojis}
          myReaction={PubNubManager.getCurrentOwnReaction(envelope.actions?.reaction, emojis)}
          currencyMode={UIConstants.CONST__333__QUARN_COINS}
          isReactionDisabled={!!result}
          onReaction={react}
        />
      </View>
      {!PubNubManager.isMessageReported(envelope.actions?.flagged) && (
        <ActionRow label="Report" iconName="flag" onPress={report} />
      )}
      <Text size={16} weight="bold" style={styles.result}>
        {result}
      </Text>
    </>
  );
}

const styles = StyleSheet.create({
  sheet: { backgroundColor: AppTheme.colors.purple },
  content: { paddingHorizontal: EMOJI_GRID_INSET },
  emojis: { marginBottom: 20 },
  result: { marginVertical: 10, textAlign: 'center' },
});
