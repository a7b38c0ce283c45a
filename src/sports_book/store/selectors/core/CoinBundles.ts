import { AppUtils } from '@/store/AppUtils';
import type { AppState } from '@/store/rootReducer';
import { createSelector } from '@/store/selectors/createSelector';
import { getIsCashMode, getPermissions } from '@/store/selectors/inputs';

import { Miscellaneous } from './miscellaneous';

const allBundles = (state: AppState) => getPermissions(state).play_through_data.data;

type Bundle = ReturnType<typeof allBundles>[number];

const activeQuarnCashBundles = createSelector([allBundles], (bundles) =>
  bundles.filter((bundle) => bundle.price_in_cents > 0 && bundle.amount_quarn_cash > 0),
);
const activeQuarnCoinBundles = createSelector([allBundles], (bundles) =>
  bundles.filter((bundle) => bundle.price_in_cents > 0 && bundle.amount_quarn_cash <= 0),
);

export const CoinBundles = {
  activeQuarnCashBundles,
  activeQuarnCoinBundles,
  /** The chosen bundle as it is offered now: undefined when it no longer is, false when none is chosen. */
  selectedBundleVerifyFactory: (chosen: Bundle | null) => (state: AppState) => {
    if (!chosen) return false;
    const isForCash =
      getIsCashMode(state) && Miscellaneous.isQCCashierEnabled(state) && AppUtils.isQuarnCashBundle(chosen);
    const offered = isForCash ? activeQuarnCashBundles(state) : activeQuarnCoinBundles(state);
    return offered.find((bundle) => bundle.bundle_code === chosen.bundle_code);
  },
  freeBundle: createSelector([allBundles], (bundles) => {
    const bundle = bundles.find(({ price_in_cents }) => price_in_cents === 0) ?? null;
    return { bundle, nextClaimStamp: (bundle?.min_next_obtain_stamp_sec ?? 0) * 1000 };
  }),
};
