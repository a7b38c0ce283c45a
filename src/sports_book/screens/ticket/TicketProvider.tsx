import { type ReactNode, useMemo, useRef, useState } from 'react';
import { Keyboard } from 'react-native';
import { useDerivedValue, useSharedValue } from 'react-native-reanimated';

import { useOnLogout } from '@/common/async/useOnLogout';
import { MemoryStorage } from '@/common/storage/MemoryStorage';
import type { Data__SB_ShoppingCart } from '@/store/records/ShoppingCart';
import type { AppState } from '@/store/rootReducer';
import { SportsBookSelectors } from '@/store/selectors/SportsBookSelectors';
import { useStableHandler } from '@/ui/hooks/useStableHandler';
import { LazyOverlay } from '@/ui/modals/LazyOverlay';
import type { ModalHandle } from '@/ui/modals/PortalModal';

import { IsTicketModal } from './BehindTicket';
import { PickConfirmation } from './confirmation/PickConfirmation';
import { type MinimizedTicketMeta, TicketContext } from './shared/useTicketContext';
import { InsufficientBalanceModal } from './submit/InsufficientBalanceModal';
import { type PlacedTicket, submitTicket } from './submit/submitTicket';
import { Ticket } from './Ticket';
import { TicketMinimized } from './TicketMinimized';
import { TicketType } from './TicketType';
import { useIsTicketShown } from './useIsTicketShown';
import { useTicketTypeAsState } from './useTicketTypeAsState';

const hasLegs = (state: AppState) => SportsBookSelectors.getCartItemsCount(state) > 0;

/** Renders the ticket, its chip and the confirmation above every screen. They mount with the first leg, and stay. */
export function TicketProvider({ children }: { readonly children: ReactNode }) {
  const ticketType = useSharedValue(TicketType.HIDDEN);
  const isChipVisible = useDerivedValue((): number => (ticketType.get() === TicketType.MINIMIZED ? 1 : 0));
  const isFullHeight = useTicketTypeAsState(ticketType) === TicketType.FULL_HEIGHT;
  const isShown = useIsTicketShown();
  const isConfirmationVisible = useSharedValue(0);
  const [submittedCart, setSubmittedCart] = useState<Data__SB_ShoppingCart | null>(null);
  const [submittedPicks, setSubmittedPicks] = useState<PlacedTicket['picks']>([]);
  const insufficientBalance = useRef<ModalHandle>(null);

  const minimizedTicketMeta = useSharedValue<MinimizedTicketMeta | null>(null);
  const context = useMemo(
    () => ({
      minimizedTicketMeta,
      handleSetMinimizedTicketMeta: (meta: MinimizedTicketMeta | null) => minimizedTicketMeta.set(meta),
    }),
    [minimizedTicketMeta],
  );

  const resetTicket = useStableHandler(() => ticketType.set(TicketType.HIDDEN));
  const showQuickPick = useStableHandler(() => ticketType.set(TicketType.QUICK_PICK));
  const minimizeTicket = useStableHandler(() => {
    ticketType.set(TicketType.MINIMIZED);
    // A busy phone may hand over this press together with the next one, which was meant for a tab but still goes to
    // "SUBMIT", because that covers the tab bar.
    const hold = MemoryStorage.takeBlockingHold();
    setTimeout(hold.release);
  });
  const openTicket = () => {
    Keyboard.dismiss();
    ticketType.set(TicketType.FULL_HEIGHT);
  };

  const submit = async () => {
    const placed = await submitTicket();
    if (!placed) return;
    setSubmittedCart(placed.cart);
    setSubmittedPicks(placed.picks);
    isConfirmationVisible.set(1);
  };
  const hideConfirmation = useStableHandler(() => {
    isConfirmationVisible.set(0);
    setSubmittedCart(null);
  });
  useOnLogout(() => setSubmittedPicks([]));
  const showSubmittedCart = () => {
    if (!submittedCart) return;
    if (Object.keys(submittedCart.items).length === 1) showQuickPick();
    else minimizeTicket();
  };

  return (
    <TicketContext.Provider value={context}>
      <LazyOverlay when={hasLegs}>
        {() => (
          <>
            <InsufficientBalanceModal
              ref={insufficientBalance}
              onHideInsufficientModal={() => insufficientBalance.current?.hide()}
            />
            <Ticket
              ticketTypeSharedValue={ticketType}
              onResetTicket={resetTicket}
              onQuickPickTicket={showQuickPick}
              onMinimizeTicket={minimizeTicket}
              onInsufficientBalance={() => insufficientBalance.current?.show()}
              onSubmit={submit}
            />
            <PickConfirmation
              isVisible={isConfirmationVisible}
              submittedCart={submittedCart}
              submittedPicks={submittedPicks}
              onHideConfirmation={hideConfirmation}
              onShowTicket={showSubmittedCart}
            />
            <TicketMinimized isVisible={isChipVisible} onPress={openTicket} />
          </>
        )}
      </LazyOverlay>
      <IsTicketModal value={isFullHeight && isShown}>{children}</IsTicketModal>
    </TicketContext.Provider>
  );
}
