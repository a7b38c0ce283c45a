import { useState } from 'react';

import type { ScreenProps } from '@/common/navigation/routes';
import { Screen } from '@/ui/screen/Screen';

import { AmountFooter } from './AmountFooter';
import { amountAfterKey, isAmountOffered, limitMessageOf } from './cardAmounts';
import { Keyboard } from './keypad/Keyboard';
import { PurchaseInput } from './keypad/PurchaseInput';
import { Tooltip } from './keypad/Tooltip';
import { OffersGiftCardPurchaseContainer } from './OffersGiftCardPurchaseContainer';

/** For a brand that sells a card of any value within its limits. */
export function OffersPurchaseScreen({ route }: ScreenProps<'OffersPurchaseScreen'>) {
  const { store } = route.params;
  const [amount, setAmount] = useState(0);
  const isValid = isAmountOffered(store, amount);

  return (
    <OffersGiftCardPurchaseContainer store={store} purchaseAmount={amount}>
      {(onReview) => (
        <Screen withTopShadow>
          <PurchaseInput amount={amount} isChargeAmountVisible={isValid} />
          <Keyboard onChange={(key) => setAmount((typed) => amountAfterKey(typed, key))} />
          <AmountFooter
            store={store}
            label="REVIEW"
            disabled={!isValid}
            message={limitMessageOf(store, amount)}
            onReview={onReview}
          />
          <Tooltip />
        </Screen>
      )}
    </OffersGiftCardPurchaseContainer>
  );
}
