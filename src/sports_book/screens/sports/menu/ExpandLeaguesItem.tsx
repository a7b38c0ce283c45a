/*
 * The row that shows or hides a sport's minor leagues. The parent owns the state, and this row
 * only picks its label from it and reports presses.
 */
import { StyleSheet, TouchableOpacity } from 'react-native';

import { useCurrencyColors } from '@/ui/currency/useCurrencyColors';
import { gradientConfigOf } from '@/ui/text/gradientConfig';
import { GradientParagraph } from '@/ui/text/GradientParagraph';

import { PADDING_HORIZONTAL } from './menuStyles';

interface Props {
  readonly isExpanded: boolean;
  readonly onPress: () => void;
}

export function ExpandLeaguesItem({ isExpanded, onPress }: Props) {
  const gradient = useCurrencyColors().textGradient;
  const label = isExpanded ? 'Show Less' : 'Show More';
  return (
    <TouchableOpacity accessibilityRole="button" aria-label={label} style={styles.row} onPress={onPress}>
      <GradientParagraph
        text={label}
        size={15}
        textAlign="left"
        gradientConfig={gradientConfigOf(gradient, 1, 8, 15)}
      />
    </TouchableOpacity>
  );
}

/**
 * `FoldingRows` reserves one `ROW_HEIGHT` for this row and clips what overflows, so a height above
 * that would cut off its bottom.
 */
const styles = StyleSheet.create({
  row: { height: 32, justifyContent: 'center', alignItems: 'flex-start', paddingHorizontal: PADDING_HORIZONTAL },
});
