import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import type { ScreenProps } from '@/common/navigation/routes';
import { Screen } from '@/ui/screen/Screen';
import { Text } from '@/ui/text/Text';

import { AmountFooter } from './AmountFooter';
import { isAmountOffered } from './cardAmounts';
import { OffersGiftCardPurchaseContainer } from './OffersGiftCardPurchaseContainer';
import { PurchaseAmountCard } from './PurchaseAmountCard';

const NOTHING_CHOSEN = -1;

/** For a brand that sells cards of fixed values only. */
export function OffersAvailableGiftCardsScreen({ route }: ScreenProps<'OffersAvailableGiftCardsScreen'>) {
  const { store } = route.params;
  const [chosen, setChosen] = useState(NOTHING_CHOSEN);

  return (
    <OffersGiftCardPurchaseContainer store={store} purchaseAmount={chosen}>
      {(onReview) => (
        <Screen withTopShadow>
          <Text size={18} style={styles.question}>
            How much is your purchase ?
          </Text>
          <Text size={16} color="secondaryParagraph" style={styles.hint}>
            {'Only the following gift card amounts\nare available.'}
          </Text>
          <ScrollView role="radiogroup" showsVerticalScrollIndicator={false} style={styles.list}>
            {store.cvc_denominations.map((amount, index) => (
              <PurchaseAmountCard
                key={index}
                amount={amount}
                isSelected={amount === chosen}
                onPress={() => setChosen(amount)}
              />
            ))}
          </ScrollView>
          <AmountFooter store={store} label="CONFIRM" disabled={!isAmountOffered(store, chosen)} onReview={onReview} />
        </Screen>
      )}
    </OffersGiftCardPurchaseContainer>
  );
}

const styles = StyleSheet.create({
  question: { marginTop: 40, textAlign: 'center' },
  hint: { marginTop: 10, textAlign: 'center' },
  list: { flex: 1, marginVertical: 10 },
});
