import { useId } from 'react';
import Svg, { Circle, Defs, LinearGradient, Stop } from 'react-native-svg';

import { AppTheme } from '@/common/AppTheme';

export const RADIO_SIZE = 28;
export const INNER_CIRCLE_SIZE = 18;
export const RADIO_SIZE_WITH_STROKE = 33;

const centre = { cx: RADIO_SIZE_WITH_STROKE / 2, cy: RADIO_SIZE_WITH_STROKE / 2 };
const { colors } = AppTheme.buttonGradients.gold;

export function RadioButton({ isSelected }: { readonly isSelected: boolean }) {
  const id = useId();
  const gold = `url(#${id})`;
  return (
    <Svg width={RADIO_SIZE_WITH_STROKE} height={RADIO_SIZE_WITH_STROKE}>
      <Defs>
        <LinearGradient id={id} gradientUnits="userSpaceOnUse" x1={0} y1={0} x2={0} y2={RADIO_SIZE_WITH_STROKE}>
          {colors.map((color, index) => (
            <Stop key={index} offset={index / (colors.length - 1)} stopColor={color} />
          ))}
        </LinearGradient>
      </Defs>
      <Circle
        {...centre}
        r={RADIO_SIZE / 2}
        fill="none"
        stroke={isSelected ? gold : AppTheme.colors.whiteOpacity(0.4)}
        strokeWidth={RADIO_SIZE_WITH_STROKE - RADIO_SIZE}
      />
      {isSelected && <Circle {...centre} r={INNER_CIRCLE_SIZE / 2} fill={gold} />}
    </Svg>
  );
}
