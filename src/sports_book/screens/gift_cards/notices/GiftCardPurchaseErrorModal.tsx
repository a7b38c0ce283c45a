/*
 * Shows a failed gift card order and ways to act on it. The order's category goes to the summary
 * and also decides whether phone verification is offered, while the state code is only passed to
 * the summary. Each button closes the notice, and the two gold ones then open another screen.
 */
import { StyleSheet, View } from 'react-native';

import { AppTheme } from '@/common/AppTheme';
import { PhoneVerificationMode } from '@/common/codes/verificationModes';
import { RootNavigation } from '@/common/navigation/RootNavigation';
import type { Data__SB_Unfinished_Order } from '@/model/wallet/AdapterSBUnfinishedOrder';
import { FailedOrderSummary } from '@/screens/gift_cards/order/FailedOrderSummary';
import { OffersPurchaseVisualUtils } from '@/screens/gift_cards/order/OffersPurchaseVisualUtils';
import { AppUtils } from '@/store/AppUtils';
import { Button } from '@/ui/controls/Button';

import { NoticeFrame, type NoticeProps } from './NoticeFrame';

interface Props extends NoticeProps {
  readonly unfinishedOrder: Data__SB_Unfinished_Order;
}

/** On the shortest phones, the order's number would otherwise touch the buttons. */
const topSpace = () => (AppUtils.deviceHeight < 620 ? 0 : 40);

export function GiftCardPurchaseErrorModal({ unfinishedOrder: { id, state_category, state_code }, closeModal }: Props) {
  // Closing comes before navigating, so the notice doesn't stay open over the screen it leads to.
  // The mode tells that screen that the user is already signed in.
  const verifyPhone = () => {
    closeModal();
    RootNavigation.navigate('VerifyPhoneNumberScreen', { mode: PhoneVerificationMode.CONST_0_VERIFY_SIGNED_IN_USER });
  };
  const contactUs = () => {
    closeModal();
    RootNavigation.navigate('ContactUsScreen');
  };
  // Handed to the frame, which has its own Close button besides. Category 30316, for instance,
  // adds phone verification, while 30317 leaves only Contact Us.
  const buttons = (
    <View style={styles.buttons}>
      {OffersPurchaseVisualUtils.shouldRenderAdditionalUI(state_category) && (
        <Button label="Verify Phone Number" color="gold" onPress={verifyPhone} />
      )}
      <Button label="Contact Us" color="gold" onPress={contactUs} />
    </View>
  );

  return (
    <NoticeFrame buttonTitle="Close" onPress={closeModal} aboveButton={buttons}>
      {() => (
        <View style={[styles.summary, { marginTop: AppTheme.STATUS_BAR_HEIGHT + topSpace() }]}>
          <FailedOrderSummary category={state_category} orderId={id} error={state_code} />
        </View>
      )}
    </NoticeFrame>
  );
}

const styles = StyleSheet.create({
  summary: { paddingHorizontal: 15 },
  buttons: { alignSelf: 'stretch', gap: 10 },
});
