import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';

import { AppTheme } from '@/common/AppTheme';
import type { StatisticsCard as Card } from '@/model/social/userStats';
import { Text } from '@/ui/text/Text';

import { DataItems } from './DataItems';

const { colors } = AppTheme;

export const StatisticsCard = ({ card }: { readonly card: Card }) => (
  <View style={styles.card}>
    <View style={styles.top}>
      <View style={styles.iconBox}>
        {!!card.url && <Image source={{ uri: card.url }} contentFit="contain" style={styles.icon} />}
      </View>
      <View style={styles.names}>
        <Text weight="bold" numberOfLines={1}>
          {card.name}
        </Text>
        {!!card.description && (
          <Text size={10} color="secondaryParagraph" numberOfLines={2}>
            {card.description}
          </Text>
        )}
      </View>
      <DataItems items={card.data} size="small" />
    </View>
    {card.type === 'statistics_detailed' && <Details card={card} />}
  </View>
);

function Details({ card }: { readonly card: Extract<Card, { type: 'statistics_detailed' }> }) {
  const { details, market_details } = card;
  if (details.length === 0 && market_details.length === 0) return null;
  return (
    <View style={styles.lower}>
      {details.length > 0 && (
        <View style={styles.details}>
          {details.map(({ url, value, label }, index) => (
            <View key={index} accessible style={styles.detail}>
              <Image source={{ uri: url }} contentFit="contain" style={styles.detailIcon} />
              <Text size={12} weight="bold">
                {value}
              </Text>
              <Text size={12}>{label}</Text>
            </View>
          ))}
        </View>
      )}
      {market_details.length > 0 && (
        <View style={styles.markets}>
          {market_details.map(({ value, label }, index) => (
            <View key={index} accessible style={styles.market}>
              <Text size={12}>{label}</Text>
              <Text size={12} weight="bold">
                {value}
              </Text>
            </View>
          ))}
        </View>
      )}
    </View>
  );
}

const inlay = { borderRadius: 16, backgroundColor: colors.whiteOpacity(0.1) };

const styles = StyleSheet.create({
  card: { borderRadius: 16, backgroundColor: colors.gameCardBackground },
  top: { height: 48, flexDirection: 'row', alignItems: 'center', gap: 10, paddingLeft: 4, paddingRight: 15 },
  iconBox: { ...inlay, width: 40, height: 40, alignItems: 'center', justifyContent: 'center' },
  icon: { width: 16, height: 16 },
  names: { flex: 1 },
  lower: { gap: 10, padding: 10, borderTopWidth: 1, borderColor: colors.whiteOpacity(0.05) },
  details: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-evenly', gap: 5 },
  detail: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  detailIcon: { width: 14, height: 14 },
  markets: { ...inlay, flexDirection: 'row', gap: 10, padding: 10 },
  market: { flex: 1, alignItems: 'center', gap: 5 },
});
