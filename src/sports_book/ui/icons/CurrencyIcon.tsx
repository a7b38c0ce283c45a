import { useSelector } from 'react-redux';

import { SportsBookSelectors } from '@/store/selectors/SportsBookSelectors';

import { GradientIcon } from './GradientIcon';
import type { IconName } from './IconName';

interface Props {
  readonly iconName: IconName;
  readonly size: number;
  readonly testID?: string;
}

/** A glyph in the colours of the chosen currency. */
export function CurrencyIcon(props: Props) {
  const currencyMode = useSelector(SportsBookSelectors.getCurrencyMode);
  return <GradientIcon {...props} currencyMode={currencyMode} />;
}
