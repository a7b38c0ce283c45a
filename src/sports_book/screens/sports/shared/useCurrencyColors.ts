import { useSelector } from 'react-redux';

import { UIConstants } from '@/common/AppEnumerations';
import { SportsBookSelectors } from '@/store/selectors/SportsBookSelectors';

export const currencyColors = {
  [UIConstants.CONST__331__CASH]: { accent: 'tertiary', strong: 'greenGradient', light: 'greenGradientLight' },
  [UIConstants.CONST__333__QUARN_COINS]: { accent: 'gold', strong: 'goldGradient', light: 'goldGradientLight' },
} as const;

/** The names of the theme's colours for the chosen currency. */
export const useCurrencyColors = () => currencyColors[useSelector(SportsBookSelectors.getCurrencyMode)];
