import { StyleSheet, View } from 'react-native';

import { UnfinishedOrderStateCategory } from '@/common/codes/AppEnumerations';
import { RootNavigation } from '@/common/navigation/RootNavigation';
import type { RouteParams, ScreenProps } from '@/common/navigation/routes';
import { openWallet } from '@/screens/gift_cards/openWallet';
import { FailedOrderSummary } from '@/screens/gift_cards/order/FailedOrderSummary';
import { OffersBackHandlingHeader } from '@/screens/gift_cards/order/OffersBackHandlingHeader';
import { OffersPurchaseVisualUtils } from '@/screens/gift_cards/order/OffersPurchaseVisualUtils';
import { OrderSummary } from '@/screens/gift_cards/order/OrderSummary';
import { Button } from '@/ui/controls/Button';
import { Screen } from '@/ui/screen/Screen';

import { VerifyPhoneButton } from './VerifyPhoneButton';

type Status = RouteParams<'OffersPurchaseStateScreen'>;

const IN_PROGRESS = { image: require('@/assets/pictures/default-gift.webp'), title: 'In Progress...' } as const;

function OffersPurchaseErrorState({ stateCategory, orderId = 0, error }: Status) {
  const category = stateCategory ?? UnfinishedOrderStateCategory.CODE_30311_GENERAL_ERROR;
  return (
    <>
      <FailedOrderSummary category={category} orderId={orderId} error={error} />
      {OffersPurchaseVisualUtils.shouldRenderAdditionalUI(category) && <VerifyPhoneButton />}
    </>
  );
}

function OffersPurchasePendingState({ orderId = 0, isPurchaseTimeoutExceeded }: Status) {
  const advice = isPurchaseTimeoutExceeded
    ? 'Please, check the status of your order in the Wallet in a few minutes.'
    : 'Please, check the status of your order in a few minutes or contact Support.';
  return (
    <>
      <OrderSummary
        {...IN_PROGRESS}
        text={`Your order is taking longer then usual to process.\n\n${advice}`}
        reference={`Order ID: ${orderId}`}
      />
      {isPurchaseTimeoutExceeded && <Button label="Wallet" onPress={openWallet} />}
    </>
  );
}

const OffersPurchaseInProgressState = () => (
  <OrderSummary
    {...IN_PROGRESS}
    text={
      'Another order is in progress at the moment.\n\nPlease, try again in a minute. If the problem persists, contact Support.'
    }
  />
);

/** A late outcome replaces the parameters of the open screen, which turns "pending" into "error". */
export const OffersPurchaseStateScreen = ({ route: { params } }: ScreenProps<'OffersPurchaseStateScreen'>) => (
  <>
    <OffersBackHandlingHeader title="Order Status" />
    <Screen preset="scroll" withTopShadow applyBottomInset>
      <View style={styles.content}>
        {params.state === 'error' && <OffersPurchaseErrorState {...params} />}
        {params.state === 'pending' && <OffersPurchasePendingState {...params} />}
        {params.state === 'in-progress' && <OffersPurchaseInProgressState />}
        <Button label="Contact Us" onPress={() => RootNavigation.navigate('ContactUsScreen')} />
      </View>
    </Screen>
  </>
);

const styles = StyleSheet.create({ content: { paddingHorizontal: 15, paddingTop: 40, paddingBottom: 20, gap: 20 } });
