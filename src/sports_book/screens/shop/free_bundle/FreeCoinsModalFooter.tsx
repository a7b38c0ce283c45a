import { StyleSheet, View } from 'react-native';

import { CashAmountFormatters, CoinsAmountFormatters } from '@/common/AmountFormatters';
import type { ThemeColor } from '@/common/AppTheme';
import type { Data__SB_PlayThroughBundle } from '@/model/wallet/AdapterSBPlayThroughBundle';
import { ImageIcons } from '@/ui/icons/ImageIcons';
import { Text } from '@/ui/text/Text';

import { FreeCoinsCountdown } from './FreeCoinsCountdown';

export interface FreeCoinsState {
  readonly freeBundle: Data__SB_PlayThroughBundle | null;
  /** True until the bundle can be claimed again. */
  readonly isTicking: boolean;
  readonly timeFormat: string;
}

export function FreeCoinsModalFooter({ freeBundle, isTicking, timeFormat }: FreeCoinsState) {
  if (isTicking) {
    return (
      <View style={styles.waiting}>
        <View style={styles.waitingTexts}>
          <Text accessibilityRole="header" size={16} weight="bold">
            More Free Coins
          </Text>
          <Text>Will be available soon</Text>
        </View>
        <FreeCoinsCountdown timeFormat={timeFormat} />
      </View>
    );
  }
  return (
    <View style={styles.offer}>
      <Text accessibilityRole="header" size={20}>
        Claim Your Coins Daily!
      </Text>
      {freeBundle && <Amounts coins={freeBundle.amount_social_coins} cash={freeBundle.amount_quarn_cash} />}
    </View>
  );
}

const Amounts = ({ coins, cash }: { readonly coins: number; readonly cash: number }) => (
  <View style={styles.amounts}>
    <Amount figure={CoinsAmountFormatters.toGoldCoins(coins)} currency="Quarn Coins" color="gold" align="flex-end" />
    <ImageIcons.highStakeCoinsIcon width={42} height={42} />
    {cash > 0 && (
      <>
        <Text size={18} weight="bold">
          +
        </Text>
        <ImageIcons.quarn_cash_vertical_Icon width={42} height={42} style={styles.note} />
        <Amount
          figure={CashAmountFormatters.toQuarnCash(cash)}
          currency="Quarn Cash"
          color="tertiary"
          align="flex-start"
        />
      </>
    )}
  </View>
);

interface AmountProps {
  readonly figure: string;
  readonly currency: string;
  readonly color: ThemeColor;
  readonly align: 'flex-start' | 'flex-end';
}

const Amount = ({ figure, currency, color, align }: AmountProps) => (
  <View accessible style={{ alignItems: align }}>
    <Text size={16} weight="bold" color={color}>
      {figure}
    </Text>
    <Text weight="bold" color={color}>
      {currency}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  waiting: { height: 70, flexDirection: 'row', alignItems: 'center', paddingHorizontal: 15 },
  waitingTexts: { flex: 1, gap: 3 },
  offer: { alignItems: 'center', gap: 15 },
  amounts: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  // The upright note fills only the middle of its square picture.
  note: { marginHorizontal: -6 },
});
