import { UIConstants } from '@/common/codes/AppEnumerations';

/** The theme colour names for each currency mode. */
export const currencyColors = {
  [UIConstants.CONST__331__CASH]: { accent: 'tertiary', strong: 'greenGradient', light: 'greenGradientLight' },
  [UIConstants.CONST__333__QUARN_COINS]: { accent: 'gold', strong: 'goldGradient', light: 'goldGradientLight' },
} as const;
