import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { AppTheme, type ThemeColor } from '@/common/AppTheme';
import { AppUtils } from '@/store/AppUtils';

import { GradientDivider } from './GradientDivider';

const MARGIN = 15;
const BORDER = 1;

/** Computed once, because the app never rotates to landscape. */
export const cardWidth = AppUtils.deviceWidth - 2 * MARGIN;

interface Props {
  readonly children?: ReactNode;
  readonly height?: number | 'auto';
  readonly width?: number;
  readonly backgroundColor?: ThemeColor;
  /** Graphics rendered behind the content, at the card's size. Requires a numeric `height`. */
  readonly canvasChildren?: ReactNode;
  /** Distances from the card's top. Requires `height`. */
  readonly dividersOffsets?: readonly number[];
  readonly containerStyle?: StyleProp<ViewStyle>;
  readonly contentContainerStyle?: StyleProp<ViewStyle>;
  readonly testID?: string;
}

/** A rounded card. Its border is a gradient that shows around the content's box. */
export function CardContainer({ height, width = cardWidth, backgroundColor = 'purple', ...props }: Props) {
  const isFixed = typeof height === 'number';
  const content = {
    width: width - 2 * BORDER,
    height: isFixed ? height - 2 * BORDER : undefined,
    backgroundColor: AppTheme.colors[backgroundColor],
  };

  return (
    <View testID={props.testID} style={[styles.frame, { width, height }, props.containerStyle]}>
      <LinearGradient colors={AppTheme.cardGradientsColors.border} style={StyleSheet.absoluteFill} />
      <View style={[styles.content, content, props.contentContainerStyle]}>
        {isFixed && !!props.canvasChildren && (
          <View pointerEvents="none" style={[StyleSheet.absoluteFill, styles.canvas]}>
            <View style={{ width, height }}>{props.canvasChildren}</View>
          </View>
        )}
        {props.children}
      </View>
      {height !== undefined &&
        props.dividersOffsets?.map((offset) => <GradientDivider key={offset} width={width} offset={offset} />)}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { marginHorizontal: MARGIN, marginBottom: MARGIN, borderRadius: 16, overflow: 'hidden' },
  content: { margin: BORDER, borderRadius: 16 },
  canvas: { borderRadius: 16, overflow: 'hidden' },
});
