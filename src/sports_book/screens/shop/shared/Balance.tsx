import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';

import { CoreSelectors } from '@/store/selectors/CoreSelectors';
import { useCurrencyColors } from '@/ui/currency/useCurrencyColors';
import { gradientConfigOf } from '@/ui/text/gradientConfig';
import { GradientParagraph } from '@/ui/text/GradientParagraph';

const FULL_SIZE = 28;
/** In em: a little more than the letters of a balance take on average. */
const LETTER_WIDTH = 0.345;

/** The balance in the chosen currency. In a row it takes the free width, and stands at the right end of it. */
export function Balance({ testID }: { readonly testID?: string }) {
  const label = useSelector(CoreSelectors.Balances.currencyTotalBalanceLabel);
  const gradient = useCurrencyColors().textGradient;
  const [width, setWidth] = useState(0);
  // Too long for its place, it would lose its first digits.
  const size = width ? Math.min(FULL_SIZE, Math.floor(width / (label.length * LETTER_WIDTH))) : FULL_SIZE;

  return (
    <View testID={testID} style={styles.balance} onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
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

const styles = StyleSheet.create({ balance: { flex: 1 } });
