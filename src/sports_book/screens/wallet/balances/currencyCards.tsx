/*
 * Draws the wallet's three balance cards. Each one reads its balance from the store, turns it into
 * text with the formatter for its currency, and leaves the drawing to `DebitCard`. None of them
 * takes props, so a list can hold them as plain component types and render them all alike. The
 * Quarn Cash card can also carry two overlays, passed to `DebitCard` as children.
 */
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';

import { BaseUIAmountsFormatters, CashAmountFormatters, CoinsAmountFormatters } from '@/common/AmountFormatters';
import { AppTheme } from '@/common/AppTheme';
import { AppSelectors } from '@/store/selectors/AppSelectors';
import { CoreSelectors } from '@/store/selectors/CoreSelectors';
import { SportsBookSelectors } from '@/store/selectors/SportsBookSelectors';
import { ImageIcons } from '@/ui/icons/ImageIcons';
import { Text } from '@/ui/text/Text';

import { DebitCard } from './DebitCard';

const { colors } = AppTheme;
/**
 * Read once, when the module loads. `CoreSelectors` must be complete by then, so an import cycle
 * between the two modules would fail here and not at the first render.
 */
const { Balances, Miscellaneous, ServerAppUIModes } = CoreSelectors;

export function GoldCoinsDebitCard() {
  const coins = useSelector(SportsBookSelectors.getGoldCoinsBalance);
  return (
    <DebitCard
      face={require('@/assets/pictures/GoldCoinsCardBackground.webp')}
      icon={<ImageIcons.tokenCoinIcon width={25} height={25} />}
      title="Quarn Coins"
      amount={CoinsAmountFormatters.toGoldCoins(coins)}
      headerTint={colors.orange}
    />
  );
}

export function XPDebitCard() {
  const xp = useSelector(SportsBookSelectors.getXPBalance);
  return (
    <DebitCard
      face={require('@/assets/pictures/XPCardBackground.webp')}
      icon={<ImageIcons.xpIcon width={25} height={20} />}
      title="Experience Points"
      amount={BaseUIAmountsFormatters.withThousandsSeparators(xp)}
      headerTint={colors.blackOpacity(0.4)}
    />
  );
}

export function QuarnCashDebitCard() {
  // The large amount is the total. The redeemable and pending parts appear separately only in the
  // `QuarnCashBalances` overlay.
  const cash = useSelector(Balances.totalQuarnCashBalance);
  const isOnlyPendingPlayable = useSelector(Miscellaneous.isPlayableTotalBalanceRestricted);
  const isAuthenticated = useSelector(AppSelectors.isAuthenticated);
  // The disclaimer needs both this mode and a signed-in user. Either one being false hides it.
  const isLightMode = useSelector(ServerAppUIModes.isLightEnabled);
  return (
    <DebitCard
      face={require('@/assets/pictures/QuarnCardBackground.webp')}
      icon={<ImageIcons.quarn_cash_vertical_Icon width={25} height={20} />}
      title="Quarn Cash"
      amount={CashAmountFormatters.toQuarnCash(cash)}
      headerTint={colors.blackOpacity(0.2)}
    >
      {isOnlyPendingPlayable && <QuarnCashBalances />}
      {isAuthenticated && isLightMode && <QuarnCashDisclaimer />}
    </DebitCard>
  );
}

/**
 * Reads its two balances itself, so the card subscribes to them only while this overlay is
 * mounted.
 */
function QuarnCashBalances() {
  const redeemable = useSelector(Balances.redeemableQuarnCash);
  const pending = useSelector(Balances.playableQuarnCash);
  return (
    <View style={styles.balances}>
      <BalanceRow label="Redeemable:" cents={redeemable} />
      <BalanceRow label="Pending:" cents={pending} />
    </View>
  );
}

/**
 * `cents` is the raw amount from the store. It goes through the same formatter as the card's
 * total, so the parts and the total read alike. The space before the amount keeps it apart from
 * the label even when the two fill the whole row.
 */
const BalanceRow = ({ label, cents }: { readonly label: string; readonly cents: number }) => (
  <View style={styles.row}>
    <Text size={12}>{label}</Text>
    <Text size={12} weight="bold">{` ${CashAmountFormatters.toQuarnCash(cents)}`}</Text>
  </View>
);

/**
 * "Important: " is a string in braces because JSX would trim the space at the end of the line, and
 * the next word would touch the colon.
 */
const QuarnCashDisclaimer = () => (
  <View style={styles.disclaimer}>
    <Text size={12} style={styles.disclaimerText}>
      <Text size="inherit" weight="bold" color="primary">
        {'Important: '}
      </Text>
      Due to policy restrictions, redemption of sweepstakes prizes may not be automated. Please, contact support for
      details.
    </Text>
  </View>
);

/**
 * Both overlays are positioned absolutely, so showing or hiding one does not move the card's other
 * content.
 */
const styles = StyleSheet.create({
  balances: {
    position: 'absolute',
    top: 50,
    right: 10,
    minWidth: 160,
    padding: 10,
    borderRadius: 12,
    backgroundColor: colors.blackOpacity(0.5),
  },
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  // Above the stack's info button, which covers the card's lower right corner.
  disclaimer: {
    position: 'absolute',
    bottom: 42,
    left: 10,
    right: 10,
    paddingHorizontal: 5,
    paddingVertical: 2,
    borderRadius: 6,
    backgroundColor: colors.blackOpacity(0.75),
  },
  disclaimerText: { lineHeight: 13, textAlign: 'center' },
});
