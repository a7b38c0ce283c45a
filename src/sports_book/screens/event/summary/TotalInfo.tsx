/*
 * Shows the total picks and the total coins staked as two cards side by side. `TotalInfo` supplies
 * title, value and icon, and `Total` gives both the same layout.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { BaseUIAmountsFormatters } from '@/common/AmountFormatters';
import { AppUtils } from '@/store/AppUtils';
import { Icon } from '@/ui/icons/Icon';
import { ImageIcons } from '@/ui/icons/ImageIcons';
import { CardContainer } from '@/ui/layout/CardContainer';
import { Text } from '@/ui/text/Text';

/**
 * Half of the width less 45, for two outer margins and a middle gap of 15 each. A device width of
 * 390 gives 172.5 per card.
 */
const CARD_WIDTH = AppUtils.deviceWidth / 2 - 22.5;

interface Props {
  readonly totalPicks: number;
  readonly totalCoinsStaked: number;
}

export const TotalInfo = ({ totalPicks, totalCoinsStaked }: Props) => (
  <View style={styles.row}>
    <Total title="Total Picks" value={totalPicks} icon={<Icon iconName="user-solid" size={16} />} />
    <Total
      title="Total Coins Staked"
      value={totalCoinsStaked}
      icon={<ImageIcons.tokenCoinIcon width={16} height={16} />}
    />
  </View>
);

interface TotalProps {
  readonly title: string;
  readonly value: number;
  readonly icon: ReactNode;
}

/**
 * The height is a third of the width, 57.5 in that example, so long texts shrink to stay on one
 * line.
 */
const Total = ({ title, value, icon }: TotalProps) => (
  <CardContainer
    width={CARD_WIDTH}
    height={CARD_WIDTH / 3}
    containerStyle={styles.card}
    contentContainerStyle={styles.content}
  >
    <Text size={16} weight="bold" numberOfLines={1} adjustsFontSizeToFit style={styles.title}>
      {title}
    </Text>
    <View style={styles.value}>
      {icon}
      <Text size={16} weight="bold" numberOfLines={1} adjustsFontSizeToFit style={styles.number}>
        {BaseUIAmountsFormatters.withThousandsSeparators(value)}
      </Text>
    </View>
  </CardContainer>
);

/**
 * `space-between` leaves the middle gap, and the card's margin must stay 0 for the sum in
 * CARD_WIDTH to hold.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', marginHorizontal: 15, marginVertical: 10 },
  card: { marginHorizontal: 0 },
  content: { justifyContent: 'center', paddingHorizontal: 10 },
  title: { textAlign: 'center' },
  value: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 5 },
  number: { flexShrink: 1 },
});
