import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';

import { CoreSelectors } from '@/store/selectors/CoreSelectors';
import { useCurrencyColors } from '@/ui/currency/useCurrencyColors';
import { gradientConfigOf } from '@/ui/text/gradientConfig';
import { GradientParagraph } from '@/ui/text/GradientParagraph';

const FULL_SIZE = 28;
/** In em: slightly more than the average character width of a balance. */
const LETTER_WIDTH = 0.345;

interface Props {
  /** Takes only the width of its text, for a row with room to spare. */
  readonly isCompact?: boolean;
  readonly testID?: string;
}

/** The balance in the selected currency. In a row it fills the free width and is right-aligned. */
export function Balance({ isCompact, testID }: Props) {
  const label = useSelector(CoreSelectors.Balances.currencyTotalBalanceLabel);
  const gradient = useCurrencyColors().textGradient;
  const [width, setWidth] = useState(0);
  // Shrinks the font to fit, because a balance that is too long would lose its first digits.
  const size = width ? Math.min(FULL_SIZE, Math.floor(width / (label.length * LETTER_WIDTH))) : FULL_SIZE;

  return (
    <View
      testID={testID}
      style={!isCompact && styles.filling}
      onLayout={isCompact ? undefined : ({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
    >
      <GradientParagraph
        text={label}
        fontFamily="TungstenSemiBold"
        size={size}
        heightMultiplier={1}
        textAlign="right"
        gradientConfig={gradientConfigOf(gradient, 1, size / 2, size - 2)}
      />
    </View>
  );
}

const styles = StyleSheet.create({ filling: { flex: 1 } });
