import { memo, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { useSelector } from 'react-redux';

import { AppTheme } from '@/common/AppTheme';
import { onBackButton } from '@/common/device/onBackButton';
import { SportsBookSelectors } from '@/store/selectors/SportsBookSelectors';
import { useNewLayer } from '@/ui/hooks/useNewLayer';
import { useReaderFocus } from '@/ui/hooks/useReaderFocus';

import { TicketDisclaimers } from './footer/TicketDisclaimers';
import { TicketFooter } from './footer/TicketFooter';
import { BalanceContainer } from './header/BalanceContainer';
import { TicketHeader } from './header/TicketHeader';
import { SelectionsList } from './legs/SelectionsList';
import { TicketLoadingContainer } from './quote/TicketLoadingContainer';
import { TicketPlayThroughLabel } from './submit/TicketPlayThroughLabel';
import { TicketSubmitButton } from './submit/TicketSubmitButton';
import { TicketType } from './TicketType';
import { useTicketDisplayModeStyle } from './useTicketDisplayModeStyle';
import { useTicketHeight } from './useTicketHeight';
import { useTicketTypeAsState } from './useTicketTypeAsState';

const { colors } = AppTheme;

/** A quick pick waits for the height of its leg, and its buttons come up last. */
const SHOW_DELAY_MILLIS = 250;

interface Props {
  readonly ticketTypeSharedValue: SharedValue<TicketType>;
  readonly onResetTicket: () => void;
  readonly onQuickPickTicket: () => void;
  readonly onMinimizeTicket: () => void;
  readonly onInsufficientBalance: () => void;
  readonly onSubmit: () => void;
}

/** The ticket panel. Its content stays mounted while it is closed, so that the legs keep following the feed. */
export const Ticket = memo(function Ticket(props: Props) {
  const { ticketTypeSharedValue, onResetTicket, onQuickPickTicket, onMinimizeTicket } = props;
  const legCount = useSelector(SportsBookSelectors.getCartItemsCount);
  const ticketType = useTicketTypeAsState(ticketTypeSharedValue);
  const { isShown, displayModeStyle } = useTicketDisplayModeStyle();
  const { height, onListContentSizeChange } = useTicketHeight(ticketTypeSharedValue);
  const heightStyle = useAnimatedStyle(() => ({ height: height.get() }));
  const isModal = isShown && ticketType === TicketType.FULL_HEIGHT;
  const isOnScreen = isModal || (isShown && ticketType === TicketType.QUICK_PICK);
  // "SUBMIT" can come up under the finger that opened the ticket, and a coin ticket already has a stake.
  const { touches } = useNewLayer(isOnScreen, { delayMillis: SHOW_DELAY_MILLIS });

  useEffect(() => {
    const type = ticketTypeSharedValue.get();
    if (legCount === 0) onResetTicket();
    else if (legCount === 1 && type === TicketType.HIDDEN) onQuickPickTicket();
    else if (legCount > 1 && (type === TicketType.HIDDEN || type === TicketType.QUICK_PICK)) onMinimizeTicket();
  }, [legCount, ticketTypeSharedValue, onResetTicket, onQuickPickTicket, onMinimizeTicket]);

  useEffect(() => {
    if (!isModal) return undefined;
    return onBackButton(() => {
      onMinimizeTicket();
      return true;
    });
  }, [isModal, onMinimizeTicket]);

  return (
    <Animated.View
      ref={useReaderFocus(isModal)}
      testID="Ticket"
      role={isModal ? 'dialog' : undefined}
      aria-label={isModal ? 'Ticket' : undefined}
      aria-modal={isModal}
      aria-hidden={!isOnScreen}
      {...touches}
      style={[
        styles.panel,
        styles.roundedTop,
        ticketType === TicketType.QUICK_PICK && styles.shadow,
        heightStyle,
        displayModeStyle,
      ]}
    >
      <View style={[styles.content, styles.roundedTop]}>
        <TicketHeader ticketTypeSharedValue={ticketTypeSharedValue} onPress={onMinimizeTicket} />
        <TicketLoadingContainer ticketTypeSharedValue={ticketTypeSharedValue}>
          {({ message, isFatalError, isTransientError, onRetry }) => (
            <>
              <BalanceContainer />
              <SelectionsList onListContentSizeChange={onListContentSizeChange} />
              <TicketDisclaimers message={message} isError={isFatalError || isTransientError} isOnScreen={isOnScreen} />
              <TicketFooter ticketTypeSharedValue={ticketTypeSharedValue} />
              <TicketSubmitButton
                isFatalErrorOnSGPCoeffRequest={isFatalError}
                isTransientErrorOnSGPCoeffRequest={isTransientError}
                onRetryLoadSGPCoeff={onRetry}
                onMinimizeTicket={onMinimizeTicket}
                onInsufficientBalance={props.onInsufficientBalance}
                onSubmit={props.onSubmit}
              />
              <TicketPlayThroughLabel />
            </>
          )}
        </TicketLoadingContainer>
      </View>
    </Animated.View>
  );
});

const styles = StyleSheet.create({
  panel: { position: 'absolute', left: 0, right: 0, bottom: 0 },
  roundedTop: { borderTopLeftRadius: 15, borderTopRightRadius: 15 },
  shadow: { boxShadow: `0 -6px 28px ${colors.blackOpacity(0.45)}` },
  content: { flex: 1, overflow: 'hidden', backgroundColor: colors.white },
});
