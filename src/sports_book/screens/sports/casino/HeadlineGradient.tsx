/*
 * Draws the same text twice in one place, a filled paragraph under a stroked copy, and scales the
 * pair to fit the window. The lines are laid out in a very wide box to find their natural width;
 * the layout callback stores it, and the next render derives the scale and the box height from it.
 */
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { AppTheme } from '@/common/AppTheme';
import { gradientConfigOf } from '@/ui/text/gradientConfig';
import { GradientParagraph } from '@/ui/text/GradientParagraph';

type CasinoGradient = keyof typeof AppTheme.casinoGradients;

interface Props {
  readonly text: string;
  readonly gradientName: CasinoGradient;
  readonly strokeGradientName: CasinoGradient;
}

const MARGIN = 15;
const HEIGHT = 120;

const type = { size: 50, fontFamily: 'TungstenSemiBold', heightMultiplier: 0.95 } as const;
const paintOf = (name: CasinoGradient) => gradientConfigOf(AppTheme.casinoGradients[name], 1, 25, 48);

/** Two lines, filled with one gradient and outlined with another. They shrink if the longer one is wider than the page. */
export function HeadlineGradient({ text, gradientName, strokeGradientName }: Props) {
  const room = useWindowDimensions().width - 2 * MARGIN;
  // Zero until the first layout. Dividing by it gives Infinity, so the first render uses a scale
  // of 1.
  const [width, setWidth] = useState(0);
  const scale = Math.min(1, room / width);

  return (
    <View style={[styles.box, { height: HEIGHT * scale }]}>
      <View style={styles.unlimited}>
        <View
          testID="HeadlineGradient"
          onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
          style={[styles.lines, { transform: [{ scale }] }]}
        >
          <GradientParagraph {...type} text={text} gradientConfig={paintOf(gradientName)} />
          <View aria-hidden style={StyleSheet.absoluteFill}>
            <GradientParagraph
              {...type}
              text={text}
              paintStyle={1}
              strokeWidth={0.8}
              gradientConfig={paintOf(strokeGradientName)}
            />
          </View>
        </View>
      </View>
    </View>
  );
}

/**
 * Scaling from the top keeps the lines at the upper edge of the shortened box.
 */
const styles = StyleSheet.create({
  box: { alignItems: 'center', marginTop: 20 },
  // Wider than any headline, so that the lines get the width that they need.
  unlimited: { width: 4000, alignItems: 'center' },
  lines: { transformOrigin: 'top' },
});
