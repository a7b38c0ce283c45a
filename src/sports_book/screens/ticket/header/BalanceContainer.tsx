import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';

import { SharedAmountsFormatters } from '@/common/AmountFormatters';
import { AppTheme } from '@/common/AppTheme';
import { UIConstants } from '@/common/codes/AppEnumerations';
import { CurrencySwitch } from '@/screens/shop/shared/CurrencySwitch';
import { AppSelectors } from '@/store/selectors/AppSelectors';
import { CoreSelectors } from '@/store/selectors/CoreSelectors';
import { SportsBookSelectors } from '@/store/selectors/SportsBookSelectors';
import { Text } from '@/ui/text/Text';

function BalanceText() {
  const mode = useSelector(SportsBookSelectors.getCurrencyMode);
  const balance = useSelector(SportsBookSelectors.getBalanceInSelectedCurrency);
  const isExceeded = useSelector(SportsBookSelectors.getIsCartBalanceExceededByPickType);
  const isRestricted = useSelector(CoreSelectors.Miscellaneous.isPlayableTotalBalanceRestricted);
  const isCash = UIConstants.isModeCash(mode);
  return (
    <Text color="purple" numberOfLines={1} style={styles.text}>
      {isCash && isRestricted ? 'Pending:' : 'Balance:'}
      <Text weight="bold" color={isExceeded ? 'primary' : 'purple'}>
        {` ${SharedAmountsFormatters.formatByCurrency(balance, mode)} `}
      </Text>
      {isCash ? 'Quarn Cash' : 'Quarn Coins'}
    </Text>
  );
}

export const BalanceContainer = memo(function BalanceContainer() {
  const isSignedIn = useSelector(AppSelectors.isAuthenticated);
  return (
    <View style={styles.line}>
      {isSignedIn && <BalanceText />}
      <CurrencySwitch />
    </View>
  );
});

const styles = StyleSheet.create({
  line: {
    height: 40,
    paddingLeft: 15,
    paddingRight: 13,
    borderBottomWidth: 1,
    borderColor: AppTheme.colors.lineColor,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
  },
  text: { flex: 1 },
});
