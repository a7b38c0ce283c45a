import { UIConstants } from '@/common/codes/AppEnumerations';

/** By currency mode, the names of its colours in the theme. */
export const currencyColors = {
  [UIConstants.CONST__331__CASH]: { accent: 'tertiary', strong: 'greenGradient', light: 'greenGradientLight' },
  [UIConstants.CONST__333__QUARN_COINS]: { accent: 'gold', strong: 'goldGradient', light: 'goldGradientLight' },
} as const;
