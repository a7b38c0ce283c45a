import { useIsFocused } from '@react-navigation/native';
import { type ReactNode, useEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';

import type { Data__Slide_GiftCardBrand } from '@/model/wallet/AdapterSlideGiftCardBrand';
import { MixPanelGeneral } from '@/server/analytics/MixPanelGeneral';
import { useAnnouncement } from '@/ui/hooks/useAnnouncement';
import { useHardwareBackHandling } from '@/ui/hooks/useHardwareBackHandling';
import { useObservable } from '@/ui/hooks/useObservable';
import { useOneAtATime } from '@/ui/hooks/useOneAtATime';
import { useStableHandler } from '@/ui/hooks/useStableHandler';
import type { ModalHandle } from '@/ui/modals/PortalModal';
import { Screen } from '@/ui/screen/Screen';
import { LoadingSpinner } from '@/ui/status/LoadingSpinner';
import { Text } from '@/ui/text/Text';

import { ConfirmGiftCardPurchaseModal } from './ConfirmGiftCardPurchaseModal';
import { OffersPurchaseHeader } from './OffersPurchaseHeader';
import { OrderController } from './OrderController';

const CONFIRMING = 'Confirming your transaction...';

interface Props {
  readonly store: Data__Slide_GiftCardBrand;
  readonly purchaseAmount: number;
  /** Renders the screen's body, given the action that opens the "Review and Pay" sheet. */
  readonly children: (onReview: () => void) => ReactNode;
}

/** The frame of both amount screens: the brand's header, the payment sheet and the wait for the outcome. */
export function OffersGiftCardPurchaseContainer({ store, purchaseAmount, children }: Props) {
  const [controller] = useState(() => new OrderController());
  useEffect(() => controller.open(), [controller]);
  const isConfirming = useObservable(controller.isConfirming);
  useHardwareBackHandling(undefined, isConfirming);
  useAnnouncement(isConfirming ? CONFIRMING : '');

  // The sheet is in the overlay layer, where it would offer "Pay Now" on top of a receipt.
  const isFocused = useIsFocused();
  const sheet = useRef<ModalHandle>(null);
  const handlePurchaseSubmit = useOneAtATime(() => controller.pay(store, purchaseAmount));

  const handleReview = useStableHandler(() => {
    MixPanelGeneral.trackOffersReviewPress();
    sheet.current?.show();
  });

  return (
    <>
      {isFocused && !isConfirming && (
        <ConfirmGiftCardPurchaseModal ref={sheet} enteredAmount={purchaseAmount} onPay={handlePurchaseSubmit} />
      )}
      <OffersPurchaseHeader name={store.b_name} imageUri={store.b_icon_url} disabled={isConfirming} />
      {isConfirming ? (
        <Screen style={styles.confirming}>
          <LoadingSpinner size="extraLarge" />
          <Text size={18} color="secondaryParagraph">
            {CONFIRMING}
          </Text>
        </Screen>
      ) : (
        children(handleReview)
      )}
    </>
  );
}

const styles = StyleSheet.create({ confirming: { alignItems: 'center', gap: 20, marginTop: '40%' } });
