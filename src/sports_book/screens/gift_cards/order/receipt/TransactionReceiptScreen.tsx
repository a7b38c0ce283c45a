import { StyleSheet, View } from 'react-native';

import type { ScreenProps } from '@/common/navigation/routes';
import { DateFormatters } from '@/common/time/DateFormatters';
import { BrandHeading } from '@/screens/gift_cards/order/BrandHeading';
import { OffersBackHandlingHeader } from '@/screens/gift_cards/order/OffersBackHandlingHeader';
import { Screen } from '@/ui/screen/Screen';
import { Text } from '@/ui/text/Text';

import { GiftCardDetails } from './GiftCardDetails';
import { TransactionCard } from './TransactionCard';

/** The route's parameter holds the card's number and PIN, so it must never be logged. */
export function TransactionReceiptScreen({ route }: ScreenProps<'TransactionReceiptScreen'>) {
  const { id, created_timestamp_utc, user_gift_card: card } = route.params.transaction;
  return (
    <>
      <OffersBackHandlingHeader title="Transaction Receipt" />
      <Screen testID="TransactionReceiptScreen" preset="scroll" withTopShadow applyBottomInset>
        <View style={styles.content}>
          {card && <BrandHeading name={card.brand_name} iconUrl={card.brand.b_icon_url} />}
          <Text size={16} color="secondaryParagraph" style={styles.date}>
            {`${DateFormatters.formatDateTime(created_timestamp_utc)}\nTransaction #${id}`}
          </Text>
          {card && <TransactionCard giftCardPrice={card.amount_denomination} />}
          {card && <GiftCardDetails card={card} />}
        </View>
      </Screen>
    </>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: 15, paddingVertical: 10 },
  date: { marginTop: 6, marginBottom: 20, lineHeight: 21, textAlign: 'center' },
});
