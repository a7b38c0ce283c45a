import { View } from 'react-native';

import { AppTheme } from '@/common/AppTheme';
import type { CurrencyMode } from '@/common/codes/AppEnumerations';
import { gradientConfigOf, type ScalableGradient } from '@/ui/text/gradientConfig';
import { GradientParagraph } from '@/ui/text/GradientParagraph';

import { QuarnIconsUtils } from './QuarnIconsUtils';

type Props = { readonly iconName: string; readonly size: number; readonly testID?: string } & (
  | { readonly currencyMode: CurrencyMode; readonly gradient?: undefined }
  | { readonly currencyMode?: CurrencyMode; readonly gradient: ScalableGradient }
);

/** A glyph painted with the given gradient, or else with that of the currency. */
export function GradientIcon({ iconName, size, currencyMode, gradient, testID }: Props) {
  const paint = gradient === undefined ? AppTheme.textGradients[currencyMode] : gradient;
  return (
    <View testID={testID} aria-hidden style={{ width: size, height: size }}>
      <GradientParagraph
        text={QuarnIconsUtils.getIconGlyph(iconName)}
        fontFamily="QuarnIcons"
        size={size}
        width={size}
        gradientConfig={gradientConfigOf(paint, 1, size)}
      />
    </View>
  );
}
