import { useSelector } from 'react-redux';

import { AppTheme } from '@/common/AppTheme';
import { SportsBookSelectors } from '@/store/selectors/SportsBookSelectors';

import { currencyColors } from './currencyColors';

/** The colours of the selected currency, and its text gradient. */
export function useCurrencyColors() {
  const mode = useSelector(SportsBookSelectors.getCurrencyMode);
  return { ...currencyColors[mode], textGradient: AppTheme.textGradients[mode] };
}
