import { View } from 'react-native';

import { AppTheme } from '@/common/AppTheme';
import type { CurrencyMode } from '@/common/codes/AppEnumerations';
import { gradientConfigOf, type ScalableGradient } from '@/ui/text/gradientConfig';
import { GradientParagraph } from '@/ui/text/GradientParagraph';

import type { IconName } from './IconName';
import { QuarnIconsUtils } from './QuarnIconsUtils';

type Props = { readonly iconName: IconName; readonly size: number; readonly testID?: string } & (
  | { readonly currencyMode: CurrencyMode; readonly gradient?: undefined }
  | { readonly currencyMode?: CurrencyMode; readonly gradient: ScalableGradient }
);

/** A glyph filled with the given gradient, or with the currency's gradient by default. */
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
