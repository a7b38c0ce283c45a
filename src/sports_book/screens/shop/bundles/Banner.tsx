/*
 * Picks a banner by the skin number in the page's configuration, and shows nothing if the title or
 * description is missing or the skin is unknown.
 */
import { useSelector } from 'react-redux';

import { UIConstants } from '@/common/codes/AppEnumerations';
import { AppSelectors } from '@/store/selectors/AppSelectors';
import { CoreSelectors } from '@/store/selectors/CoreSelectors';
import { SportsBookSelectors } from '@/store/selectors/SportsBookSelectors';

import { DoubleBonusBanner } from './DoubleBonusBanner';
import { FreeQCBanner } from './FreeQCBanner';

const DOUBLE_BONUS_SKIN = 10002;
const FREE_CASH_SKIN = 30001;

/**
 * Built once at module level, so each render uses the same selector. The coins page is configured
 * under the key "social".
 */
const configSelectors = {
  cash: CoreSelectors.Miscellaneous.cashierBannerConfigFactory('cash'),
  coins: CoreSelectors.Miscellaneous.cashierBannerConfigFactory('social'),
};

/** The banner that the server has configured for a page of the Shop, if any. */
export function Banner({ screen }: { readonly screen: keyof typeof configSelectors }) {
  const { skinId, title, description, url } = useSelector(configSelectors[screen]);
  const isAuthenticated = useSelector(AppSelectors.isAuthenticated);
  const isCashMode = UIConstants.isModeCash(useSelector(SportsBookSelectors.getCurrencyMode));

  if (!title || !description) return null;
  if (skinId === FREE_CASH_SKIN) return <FreeQCBanner title={title} description={description} url={url} />;
  // The double bonus has extra conditions on the coins page: the player must be signed in and in
  // coins mode. The cash page shows it without them.
  if (skinId !== DOUBLE_BONUS_SKIN || (screen === 'coins' && (isCashMode || !isAuthenticated))) return null;
  return <DoubleBonusBanner title={title} description={description} isCashMode={isCashMode} />;
}
