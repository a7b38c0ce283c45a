import { memo } from 'react';

import { type CurrencyMode, UIConstants } from '@/common/codes/AppEnumerations';
import { ImageIcons } from '@/ui/icons/ImageIcons';

interface Props {
  readonly currencyMode: CurrencyMode;
  readonly size: number;
}

export const CurrencyPicture = memo(function CurrencyPicture({ currencyMode, size }: Props) {
  const Picture = UIConstants.isModeCash(currencyMode) ? ImageIcons.quarn_cash_vertical_Icon : ImageIcons.tokenCoinIcon;
  return <Picture width={size} height={size} />;
});
