/*
 * Paints a rectangle as wide as a card with a radial gradient from the currency's strong colour to
 * purple.
 */
import { useId } from 'react';
import Svg, { Defs, RadialGradient, Rect, Stop } from 'react-native-svg';

import { AppTheme } from '@/common/AppTheme';
import { useCurrencyColors } from '@/ui/currency/useCurrencyColors';
import { cardWidth } from '@/ui/layout/CardContainer';

/** A glow in the currency's colour at the top of the card. */
export function SpecialOfferGlow({ height }: { readonly height: number }) {
  // Ties the gradient to the fill below, and keeps several glows on one screen from sharing an id.
  const id = useId();
  // This is a key of AppTheme.colors, not a colour value.
  const { strong } = useCurrencyColors();
  return (
    <Svg width={cardWidth} height={height}>
      <Defs>
        <RadialGradient id={id} gradientUnits="userSpaceOnUse" cx={cardWidth / 2} cy={-60} r={height + 50}>
          <Stop offset={0} stopColor={AppTheme.colors[strong]} />
          <Stop offset={1} stopColor={AppTheme.colors.purple} />
        </RadialGradient>
      </Defs>
      <Rect width={cardWidth} height={height} fill={`url(#${id})`} />
    </Svg>
  );
}
