import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';

import { AppTheme } from '@/common/AppTheme';
import { CoreSelectors } from '@/store/selectors/CoreSelectors';
import { SportsBookSelectors } from '@/store/selectors/SportsBookSelectors';
import { gradientConfigOf } from '@/ui/gradientConfig';
import { GradientParagraph } from '@/ui/GradientParagraph';

/** The balance in the chosen currency. In a row it takes the free width, and stands at the right end of it. */
export function Balance({ testID }: { readonly testID?: string }) {
  const label = useSelector(CoreSelectors.Balances.currencyTotalBalanceLabel);
  const gradient = AppTheme.textGradients[useSelector(SportsBookSelectors.getCurrencyMode)];
  return (
    <GradientParagraph
      testID={testID}
      text={label}
      fontFamily="TungstenSemiBold"
      size={28}
      heightMultiplier={1}
      textAlign="right"
      gradientConfig={gradientConfigOf(gradient, 1, 14, 26)}
      style={styles.balance}
    />
  );
}

const styles = StyleSheet.create({ balance: { flex: 1 } });
