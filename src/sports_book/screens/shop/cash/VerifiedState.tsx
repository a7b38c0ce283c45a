/*
 * Lists the active cash bundles from the store in a wrapping grid, between a banner and the
 * sweepstakes rules. A press on a card goes through `select`, which passes the bundle to the
 * caller only if the user is signed in and no restricting mode is on.
 */
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';

import { AppUIModesManager } from '@/common/AppUIModesManager';
import { RootNavigation } from '@/common/navigation/RootNavigation';
import type { Data__SB_PlayThroughBundle } from '@/model/wallet/AdapterSBPlayThroughBundle';
import { Banner } from '@/screens/shop/bundles/Banner';
import { AppUIShowModalDialogAction } from '@/store/actions/appUI';
import { AppSelectors } from '@/store/selectors/AppSelectors';
import { CoreSelectors } from '@/store/selectors/CoreSelectors';

import { PageWithRules } from './PageWithRules';
import { GRID_GAP, VerifiedBundle } from './VerifiedBundle';

interface Props {
  readonly onSelectAndConfirmBundlePurchase: (bundle: Data__SB_PlayThroughBundle) => void;
}

/** The grid of cash bundles. */
export function VerifiedState({ onSelectAndConfirmBundlePurchase }: Props) {
  const bundles = useSelector(CoreSelectors.CoinBundles.activeQuarnCashBundles);
  const isAuthenticated = useSelector(AppSelectors.isAuthenticated);

  // The sign-in test comes first, so a signed-out user is sent to sign up even while a mode is on.
  // The modes are read at the moment of the press, not when the grid is drawn.
  const select = (bundle: Data__SB_PlayThroughBundle) => {
    if (!isAuthenticated) RootNavigation.navigate('SignUpScreen');
    else if (AppUIModesManager.isTemporaryMode || AppUIModesManager.isPermanentMode)
      AppUIShowModalDialogAction.dispatchShowRestrictionInfoDialog();
    else onSelectAndConfirmBundlePurchase(bundle);
  };

  return (
    <PageWithRules>
      <Banner screen="cash" />
      <View style={styles.grid}>
        {bundles.map((bundle) => (
          <VerifiedBundle key={bundle.bundle_code} playThroughBundle={bundle} onPress={() => select(bundle)} />
        ))}
      </View>
    </PageWithRules>
  );
}

/**
 * The column gap and the side padding must both stay `GRID_GAP`, since VerifiedBundle subtracts
 * three of them to fit two cards in a row.
 */
const styles = StyleSheet.create({
  grid: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    columnGap: GRID_GAP,
    rowGap: 15,
    paddingHorizontal: GRID_GAP,
    paddingVertical: 15,
  },
});
