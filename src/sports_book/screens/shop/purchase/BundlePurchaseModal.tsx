import { type Ref } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppTheme } from '@/common/AppTheme';
import type { Data__SB_PlayThroughBundle } from '@/model/wallet/AdapterSBPlayThroughBundle';
import { PurchaseButton } from '@/screens/shop/payment/PurchaseButton';
import { useLastPresent } from '@/ui/hooks/useLastPresent';
import { ModalBase } from '@/ui/modals/ModalBase';
import type { ModalHandle } from '@/ui/modals/PortalModal';

import { QuarnCashBundle } from './QuarnCashBundle';
import { QuarnCoinBundle } from './QuarnCoinBundle';
import { BONUS_PAGE, usePurchaseChoice } from './usePurchaseChoice';

interface Props {
  readonly ref: Ref<ModalHandle>;
  readonly bundle: Data__SB_PlayThroughBundle | null;
  /** Called when a purchase starts. It must hide the sheet and forget the bundle. */
  readonly onClose: () => void;
  /** Called once the sheet has left the screen, whatever closed it. */
  readonly onDismiss: () => void;
  readonly testID: string;
}

export function BundlePurchaseModal({ ref, bundle, onClose, onDismiss, testID }: Props) {
  // The body keeps showing the last bundle while the sheet closes. The button does not get it, so it cannot buy twice.
  const shown = useLastPresent(bundle);
  const choice = usePurchaseChoice(shown);
  const Body = choice.isCashFlow ? QuarnCashBundle : QuarnCoinBundle;

  const onClosed = () => {
    onDismiss();
    choice.reset();
  };

  return (
    <ModalBase
      ref={ref}
      testID={testID}
      fullHeight={choice.isCashFlow}
      page={choice.currentPageIndex}
      mustBeRead
      containerStyle={styles.sheet}
      onClose={onClosed}
      FooterComponent={
        <View style={styles.footer}>
          <PurchaseButton
            testID={`${testID}.PurchaseButton`}
            bundle={bundle}
            bundleBonus={choice.selectedBundleBonus}
            selectedPurchaseOption={choice.selectedPurchaseOption}
            shouldShowContinue={choice.isCashFlow && choice.currentPageIndex === BONUS_PAGE}
            onContinuePress={choice.onContinuePress}
            getNewestChoice={choice.getNewest}
            onClose={onClose}
          />
        </View>
      }
    >
      {shown && <Body bundle={shown} choice={choice} />}
    </ModalBase>
  );
}

const styles = StyleSheet.create({
  sheet: { backgroundColor: AppTheme.colors.purple },
  footer: { paddingTop: 10, paddingHorizontal: 15 },
});
