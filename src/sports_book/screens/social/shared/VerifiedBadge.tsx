import { useSelector } from 'react-redux';

import type { ThemeColor } from '@/common/AppTheme';
import { SportsBookSelectors } from '@/store/selectors/SportsBookSelectors';
import { Icon } from '@/ui/Icon';
import { UIPickUtils } from '@/ui/UIPickUtils';

interface Props {
  readonly size?: number;
  /** In place of the colour of the chosen currency. */
  readonly customColor?: ThemeColor;
}

/** Marks an influencer. */
export function VerifiedBadge({ size = 20, customColor }: Props) {
  const currencyMode = useSelector(SportsBookSelectors.getCurrencyMode);
  return <Icon iconName="verified" size={size} color={customColor ?? UIPickUtils.getCurrencyColor(currencyMode)} />;
}
