import { LinearGradient } from 'expo-linear-gradient';
import { useId } from 'react';
import { processColor, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Svg, { Defs, Path, Stop, LinearGradient as SvgGradient } from 'react-native-svg';

import { AppUtils } from '@/store/AppUtils';

interface Props {
  /** From the border's lower end to the top edge. */
  readonly borderGradientColors: readonly [string, string];
  /** From the top edge downwards; without them there is no band. */
  readonly gradientColors?: readonly string[];
  readonly gradientHeight?: number;
  readonly containerStyle?: StyleProp<ViewStyle>;
}

/** Native SVG gradient stops ignore a colour's alpha, so pass colour and opacity separately. */
function toStop(color: string) {
  const argb = Number(processColor(color));
  const stopColor = `#${(argb & 0xffffff).toString(16).padStart(6, '0')}`;
  return { stopColor, stopOpacity: (argb >>> 24) / 255 };
}

/** A tinted band and a glowing border along the rounded top of a sheet, both fading downwards. */
export function ModalTopGradient({ borderGradientColors, gradientColors = [], gradientHeight = 70, ...props }: Props) {
  const id = useId(); // on the web, SVG ids are global to the page
  const width = AppUtils.deviceWidth;
  const [first, second = first, ...others] = gradientColors;
  // The path follows the centre of a 2-point border.
  const edge = `M1 ${gradientHeight}V20A19 19 0 0 1 20 1H${width - 20}A19 19 0 0 1 ${width - 1} 20V${gradientHeight}`;

  return (
    <View pointerEvents="none" style={[styles.box, { width }, props.containerStyle, { height: gradientHeight }]}>
      {first !== undefined && second !== undefined && (
        <LinearGradient colors={[first, second, ...others]} style={[StyleSheet.absoluteFill, styles.band]} />
      )}
      <View>
        <Svg width={width} height={gradientHeight}>
          <Defs>
            <SvgGradient id={id} gradientUnits="userSpaceOnUse" x1={0} x2={0} y1={gradientHeight} y2={1}>
              {borderGradientColors.map((color, index) => (
                <Stop key={index} offset={index} {...toStop(color)} />
              ))}
            </SvgGradient>
          </Defs>
          <Path d={edge} fill="none" stroke={`url(#${id})`} strokeWidth={2} />
        </Svg>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { position: 'absolute', top: 0, left: 0 },
  band: { borderTopLeftRadius: 20, borderTopRightRadius: 20 },
});
