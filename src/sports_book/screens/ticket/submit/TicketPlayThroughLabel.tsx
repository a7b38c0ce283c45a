/*
 * Tells the user how much counts toward the play-through requirement. getShownCredit decides
 * whether there is anything to say, and only then runs getCredit, which passes the cart, the
 * parlay payout and the playable cash to the rule in PlacePickUtils. The label renders the result,
 * or an empty frame for null.
 */
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';

import { CashAmountFormatters } from '@/common/AmountFormatters';
import { AppTheme } from '@/common/AppTheme';
import { UIConstants } from '@/common/codes/AppEnumerations';
import type { AppState } from '@/store/rootReducer';
import { PlacePickUtils } from '@/store/rules/PlacePickUtils';
import { CoreSelectors } from '@/store/selectors/CoreSelectors';
import { createSelector } from '@/store/selectors/createSelector';
import { SportsBookSelectors } from '@/store/selectors/SportsBookSelectors';
import { Text } from '@/ui/text/Text';

const { playableQuarnCash, playableTotalQuarnCashBalance } = CoreSelectors.Balances;

/**
 * The rule receives the three inputs as arguments in this order.
 */
const getCredit = createSelector(
  [SportsBookSelectors.getShoppingCart, SportsBookSelectors.getParlayCartTotalPayout, playableQuarnCash],
  PlacePickUtils.countPlayThroughAmountOnSubmit,
);

/**
 * Null hides the text, while a credit of 0 is still shown.
 */
const getShownCredit = (state: AppState) =>
  UIConstants.isModeCash(SportsBookSelectors.getCurrencyMode(state)) &&
  playableTotalQuarnCashBalance(state) > 0 &&
  playableQuarnCash(state) > 0
    ? getCredit(state)
    : null;

/** Keeps its height when it is empty, so that the button above it never moves. */
export function TicketPlayThroughLabel() {
  const credit = useSelector(getShownCredit);
  return (
    <View style={styles.frame}>
      {credit !== null && (
        <Text size={12} color="purple" numberOfLines={1}>
          <Text size={12} weight="bold" color="purple">
            {CashAmountFormatters.toQuarnCash(credit)}{' '}
          </Text>
          counts toward your play-through requirement
        </Text>
      )}
    </View>
  );
}

/**
 * With its margins the frame takes up 55 where isIphoneX is true (10 + 15 + 30) and 45 elsewhere
 * (10 + 15 + 20).
 */
const styles = StyleSheet.create({
  frame: {
    height: 15,
    marginTop: 10,
    marginBottom: AppTheme.isIphoneX ? 30 : 20,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
