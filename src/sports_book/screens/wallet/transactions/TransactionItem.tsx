/*
 * Decides which of the possible rows an entry gets and hands the result to TransactionCard.
 * Unfinished orders are recognised first, then transactions that carry a gift card, and the rest
 * are looked up by type in presentationOf. The order of these checks matters, because each one
 * relies on the earlier ones having returned.
 */
import { memo } from 'react';
import { StyleSheet } from 'react-native';

import { UnfinishedOrderStateCategory } from '@/common/codes/AppEnumerations';
import { TransactionType as Type } from '@/common/codes/ServerEnumerations';
import { RootNavigation } from '@/common/navigation/RootNavigation';
import type { Data__Slide_GiftCardBrand } from '@/model/wallet/AdapterSlideGiftCardBrand';
import { StoreImage } from '@/screens/gift_cards/shared/StoreImage';
import type { UnfinishedTransaction, VisualTransaction } from '@/store/app_utils/transactions';
import { Text } from '@/ui/text/Text';

import { giftCardLine } from './amountLines';
import { chevron, type Presentation, presentationOf } from './presentationOf';
import { TransactionCard } from './TransactionCard';

/** Orders and transactions are numbered separately. */
export const transactionKeyOf = (entry: VisualTransaction) =>
  `${'brand' in entry ? 'order' : 'transaction'}.${entry.id}`;

/**
 * The key remounts the image when the address changes, so a list row that is reused for another
 * entry does not keep the state of the previous picture.
 */
const imageOf = ({ b_icon_url }: Data__Slide_GiftCardBrand) => (
  <StoreImage key={b_icon_url} type="medium" uri={b_icon_url} style={styles.brand} />
);

/**
 * Every state other than in progress is presented as an error. Only then does the status code go
 * along to the next screen.
 */
function orderStatusOf({ id, state, statusCode }: UnfinishedTransaction): Pick<Presentation, 'amountLine' | 'onPress'> {
  const order = { orderId: id, stateCategory: state };
  if (state === UnfinishedOrderStateCategory.CODE_30301_IN_PROGRESS) {
    return {
      amountLine: 'Pending Order...',
      onPress: () => RootNavigation.navigate('OffersPurchaseStateScreen', { ...order, state: 'pending' }),
    };
  }
  return {
    amountLine: (
      <Text size="inherit" color="primary">
        Unsuccessful Due to Error.
      </Text>
    ),
    onPress: () =>
      RootNavigation.navigate('OffersPurchaseStateScreen', { ...order, state: 'error', error: statusCode }),
  };
}

interface Props {
  readonly transaction: VisualTransaction;
  /**
   * Only the last return passes this on, so orders and gift cards show no "Cancel" button even
   * when it is true.
   */
  readonly isCancelButtonVisible?: boolean;
}

/**
 * The shallow comparison of memo skips a row whose transaction is the same object. When shownAt
 * swaps the type it returns a new copy, and such a row renders again.
 */
export const TransactionItem = memo(function TransactionItem({ transaction, isCancelButtonVisible }: Props) {
  // The key doubles as the test id, which keeps an order and a transaction with the same number
  // apart.
  const common = { testID: transactionKeyOf(transaction), timestamp: transaction.created_timestamp_utc };

  // The brand property is what separates orders from transactions. Past this block TypeScript
  // knows that the entry is a transaction, which the reads of user_gift_card and presentationOf
  // need.
  if ('brand' in transaction) {
    const { brand } = transaction;
    const status = orderStatusOf(transaction);
    return <TransactionCard {...common} {...status} brandImage={imageOf(brand)} title={brand.b_name} icon={chevron} />;
  }

  // Checked before the type, so the row of a bought card does not depend on the type at all.
  const giftCard = transaction.user_gift_card;
  if (giftCard) {
    return (
      <TransactionCard
        {...common}
        brandImage={imageOf(giftCard.brand)}
        title={giftCard.brand_name}
        amountLine={giftCardLine(giftCard.amount_paid_via_credit_card + giftCard.amount_paid_via_points)}
        icon={chevron}
        onPress={() => RootNavigation.navigate('TransactionReceiptScreen', { transaction })}
      />
    );
  }

  // The order itself, or the card that it bought, has the row.
  if (transaction.type === Type.CONST_4061_CREATE_SLIDE_GIFT_CARD_ORDER) return null;
  return <TransactionCard {...common} {...presentationOf(transaction)} isCancelButtonVisible={isCancelButtonVisible} />;
});

const styles = StyleSheet.create({ brand: { marginRight: 10 } });
