import { StyleSheet, View } from 'react-native';

import { AppTheme } from '@/common/AppTheme';
import { gradientConfigOf } from '@/ui/text/gradientConfig';
import { GradientParagraph } from '@/ui/text/GradientParagraph';

type CasinoGradient = keyof typeof AppTheme.casinoGradients;

interface Props {
  readonly text: string;
  readonly gradientName: CasinoGradient;
  readonly strokeGradientName: CasinoGradient;
}

const type = { size: 50, fontFamily: 'TungstenSemiBold', heightMultiplier: 0.95 } as const;
const paintOf = (name: CasinoGradient) => gradientConfigOf(AppTheme.casinoGradients[name], 1, 25, 48);

/** Two lines, filled with one gradient and outlined with another. */
export const HeadlineGradient = ({ text, gradientName, strokeGradientName }: Props) => (
  <View style={styles.box}>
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
);

const styles = StyleSheet.create({ box: { alignSelf: 'stretch', height: 120, marginTop: 20 } });
