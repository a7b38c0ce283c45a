import { useId } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import Svg, { Defs, G, LinearGradient, Stop, Text as SvgText } from 'react-native-svg';

import { CoinsAmountFormatters } from '@/common/AmountFormatters';
import { AppTheme } from '@/common/AppTheme';
import { UIConstants } from '@/common/codes/AppEnumerations';
import { fonts } from '@/ui/text/Text';

import { coinsText } from './bundleTexts';

const WIDTH = 150;
const OUTLINE = 4;
/** In em: from the top of a line to its baseline, and to its bottom. */
const ASCENT = 0.95;
const LINE_HEIGHT = 1.2;

const gradient = AppTheme.textGradients[UIConstants.CONST__333__QUARN_COINS];

interface Props {
  readonly coinsAmount: number;
  readonly titleSize?: number;
  readonly subtitleSize?: number;
  /** The top of the second line. */
  readonly subtitleOffset?: number;
  readonly style?: StyleProp<ViewStyle>;
}

/** An amount of coins in gold, with a dark outline that keeps it readable over a picture. */
export function CoinsAmount({ coinsAmount, titleSize = 28, subtitleSize = 16, subtitleOffset, style }: Props) {
  const id = useId(); // on the web, SVG ids are global to the page
  const subtitleTop = subtitleOffset ?? titleSize;
  const lines = [
    { text: CoinsAmountFormatters.toGoldCoins(coinsAmount), size: titleSize, top: 0 },
    { text: 'Quarn Coins', size: subtitleSize, top: subtitleTop },
  ].map(({ text, size, top }) => (
    <SvgText
      key={text}
      x={WIDTH / 2}
      y={top + ASCENT * size}
      fontSize={size}
      fontFamily={fonts.body.bold}
      textAnchor="middle"
    >
      {text}
    </SvgText>
  ));
  const [start, end] = [gradient.getStart(0, titleSize), gradient.getEnd(0, titleSize)];

  return (
    <View accessible accessibilityRole="text" accessibilityLabel={coinsText(coinsAmount)} style={style}>
      <View aria-hidden>
        <Svg width={WIDTH} height={subtitleTop + LINE_HEIGHT * subtitleSize + OUTLINE / 2}>
          <Defs>
            <LinearGradient id={id} gradientUnits="userSpaceOnUse" x1={0} x2={0} y1={start.y} y2={end.y}>
              {gradient.colors.map((color, index) => (
                <Stop key={color} offset={gradient.positions[index]} stopColor={color} />
              ))}
            </LinearGradient>
          </Defs>
          <G stroke={AppTheme.colors.purple} strokeWidth={OUTLINE} strokeLinejoin="round">
            {lines}
          </G>
          <G fill={`url(#${id})`}>{lines}</G>
        </Svg>
      </View>
    </View>
  );
}
