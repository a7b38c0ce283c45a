/*
 * Puts together the Shop from a header, a cash or coins page, a purchase sheet and the plaque of
 * the daily bundle. A press on a bundle passes it up to this screen, which stores it and opens the
 * sheet through a ref. Closing or dismissing the sheet clears the stored bundle.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';

import { UIConstants } from '@/common/codes/AppEnumerations';
import type { Data__SB_PlayThroughBundle } from '@/model/wallet/AdapterSBPlayThroughBundle';
import { AppSelectors } from '@/store/selectors/AppSelectors';
import { SportsBookSelectors } from '@/store/selectors/SportsBookSelectors';
import type { ModalHandle } from '@/ui/modals/PortalModal';
import { Screen } from '@/ui/screen/Screen';

import { QuarnCashScreen } from './cash/QuarnCashScreen';
import { CashierHeader } from './CashierHeader';
import { QuarnCoinsScreen } from './coins/QuarnCoinsScreen';
import { FreeCoinsPlaque } from './free_bundle/FreeCoinsPlaque';
import { LoadingBackground } from './payment/LoadingBackground';
import { BundlePurchaseModal } from './purchase/BundlePurchaseModal';
import { useForcedCashMode } from './useForcedCashMode';

/** The Shop tab. */
export function CashierScreen() {
  useForcedCashMode();
  const isAuthenticated = useSelector(AppSelectors.isAuthenticated);
  const isCashMode = UIConstants.isModeCash(useSelector(SportsBookSelectors.getCurrencyMode));
  // While a store purchase is unfinished, the page stays mounted under the cover, so it keeps its
  // state, but is hidden from screen readers.
  const isCovered = useSelector(SportsBookSelectors.getDisableIapUiUnfinishedPurchaseInProgress);
  const [bundle, setBundle] = useState<Data__SB_PlayThroughBundle | null>(null);
  const sheet = useRef<ModalHandle>(null);
  // Cash mode alone is not enough: a visitor gets the coins page in either mode.
  const Page = isAuthenticated && isCashMode ? QuarnCashScreen : QuarnCoinsScreen;

  const openSheet = (chosen: Data__SB_PlayThroughBundle) => {
    setBundle(chosen);
    sheet.current?.show();
  };
  const forgetBundle = () => setBundle(null);
  // Hides the sheet itself, whereas onDismiss only has to clear the bundle.
  const closeSheet = () => {
    sheet.current?.hide();
    forgetBundle();
  };

  return (
    <>
      <CashierHeader testID="CashierHeader" />
      <BundlePurchaseModal
        ref={sheet}
        testID="BundlePurchaseModal"
        bundle={bundle}
        onClose={closeSheet}
        onDismiss={forgetBundle}
      />
      <Screen testID="CashierScreen" withBottomShadow>
        <View aria-hidden={isCovered} style={styles.page}>
          <Page onBundleSelect={openSheet} />
        </View>
        {isCovered && <LoadingBackground testID="LoadingBackground" />}
      </Screen>
      <FreeCoinsPlaque testID="FreeCoinsPlaque" />
    </>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
