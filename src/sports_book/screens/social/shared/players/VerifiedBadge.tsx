import type { ThemeColor } from '@/common/AppTheme';
import { useCurrencyColors } from '@/ui/currency/useCurrencyColors';
import { Icon } from '@/ui/icons/Icon';

interface Props {
  readonly size?: number;
  /** Overrides the colour of the selected currency. */
  readonly customColor?: ThemeColor;
}

/** Marks an influencer. */
export function VerifiedBadge({ size = 20, customColor }: Props) {
  const { accent } = useCurrencyColors();
  return <Icon iconName="verified" size={size} color={customColor ?? accent} />;
}
