import { memo, useId } from 'react';
import { type StyleProp, StyleSheet, Text as NativeText, View, type ViewStyle } from 'react-native';
import Svg, { Defs, LinearGradient, Stop, Text as SvgText } from 'react-native-svg';

import { type CanvasFont, canvasFontFamilies } from './canvasFontFamilies';
import type { GradientConfig } from './gradientConfig';

/** In em. */
const metrics: Readonly<Record<CanvasFont, { readonly ascent: number; readonly descent: number }>> = {
  AvanttMedium: { ascent: 0.95, descent: 0.25 },
  AvanttBold: { ascent: 0.95, descent: 0.25 },
  TungstenSemiBold: { ascent: 0.927, descent: 0.273 },
  TungstenBold: { ascent: 0.927, descent: 0.273 },
  QuarnIcons: { ascent: 0.85, descent: 0.15 },
};

const anchors = {
  left: { textAnchor: 'start', x: undefined },
  center: { textAnchor: 'middle', x: '50%' },
  right: { textAnchor: 'end', x: '100%' },
} as const;

const STROKE = 1;

interface Props {
  /** Wraps only at "\n" and is never truncated, so leave enough room for it. */
  readonly text: string;
  readonly size: number;
  readonly gradientConfig: GradientConfig;
  /** Defaults to the measured width. */
  readonly width?: number;
  readonly fontFamily?: CanvasFont;
  readonly textAlign?: keyof typeof anchors;
  /** The line height as a multiple of `size`. */
  readonly heightMultiplier?: number;
  /** 0 fills the letters, 1 outlines them. */
  readonly paintStyle?: 0 | 1;
  readonly strokeWidth?: number;
  /** Offsets the paragraph from its layout position. */
  readonly x?: number;
  readonly y?: number;
  readonly style?: StyleProp<ViewStyle>;
  readonly testID?: string;
}

/**
 * Text filled with a gradient. An invisible `Text` sizes the container, so layout stays native, and the gradient text
 * is rendered on top of it.
 */
export const GradientParagraph = memo(function GradientParagraph(props: Props) {
  const { text, size, width, fontFamily = 'AvanttMedium', textAlign = 'center', strokeWidth = 1.5 } = props;
  const { start, end, colors, pos } = props.gradientConfig;
  const id = useId(); // on the web, SVG ids are global to the page
  if (!text) return null;

  const family = canvasFontFamilies[fontFamily];
  const { ascent, descent } = metrics[fontFamily];
  const lineHeight = (props.heightMultiplier ?? ascent + descent) * size;
  const baseline = (lineHeight + (ascent - descent) * size) / 2;
  const lines = text.split('\n');
  const isOutlined = props.paintStyle === STROKE;
  const paint = `url(#${id})`;
  // Outlines, and letters with a small line height, overflow the container.
  const overhang = Math.ceil((isOutlined ? strokeWidth : 0) + Math.max(0, size - lineHeight)) + 1;
  const edge = -overhang;
  const { textAnchor, x = overhang } = anchors[textAlign];

  return (
    <View
      testID={props.testID}
      accessible
      accessibilityRole="text"
      accessibilityLabel={text}
      style={[{ width, left: props.x, top: props.y }, props.style]}
    >
      {lines.map((line, index) => (
        <NativeText
          key={index}
          allowFontScaling={false}
          numberOfLines={1}
          style={[styles.unseen, { fontFamily: family, fontSize: size, lineHeight, height: lineHeight, textAlign }]}
        >
          {line}
        </NativeText>
      ))}
      <View
        aria-hidden
        pointerEvents="none"
        style={[styles.painted, { top: edge, bottom: edge, left: edge, right: textAlign === 'right' ? 0 : edge }]}
      >
        <Svg width="100%" height="100%">
          <Defs>
            <LinearGradient
              id={id}
              gradientUnits="userSpaceOnUse"
              x1={overhang + start.x}
              y1={overhang + start.y}
              x2={overhang + end.x}
              y2={overhang + end.y}
            >
              {colors.map((color, index) => (
                <Stop key={index} offset={pos?.[index] ?? index / Math.max(1, colors.length - 1)} stopColor={color} />
              ))}
            </LinearGradient>
          </Defs>
          {lines.map((line, index) => (
            <SvgText
              key={index}
              x={x}
              y={overhang + index * lineHeight + baseline}
              textAnchor={textAnchor}
              fontFamily={family}
              fontSize={size}
              fill={isOutlined ? 'none' : paint}
              stroke={isOutlined ? paint : 'none'}
              strokeWidth={strokeWidth}
              strokeLinejoin="round"
            >
              {line}
            </SvgText>
          ))}
        </Svg>
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  unseen: { includeFontPadding: false, opacity: 0 },
  painted: { position: 'absolute' },
});
