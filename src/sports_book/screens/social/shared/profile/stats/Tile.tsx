import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';

import { AppTheme } from '@/common/AppTheme';
import type { DefaultCard } from '@/model/social/userStats';
import { AppUtils } from '@/store/AppUtils';
import { Text } from '@/ui/text/Text';

import { DataItems } from './DataItems';

/** Two tiles, the gap between them and the side margins fill the screen. */
const HALF_WIDTH = Math.floor((AppUtils.deviceWidth - 40) / 2);

type CardOf<Type> = Extract<DefaultCard, { type: Type }>;

/** A card of a vertical or horizontal section. */
export function Tile({ card }: { readonly card: DefaultCard }) {
  if (card.type === 'game') return <GameCard card={card} />;
  if (card.type === 'favorite') return <FavoriteCard card={card} />;
  return (
    <View style={[styles.tile, styles.row, styles.info]}>
      <DataItems items={card.data} size="large" />
    </View>
  );
}

const GameCard = ({ card }: { readonly card: CardOf<'game'> }) => (
  <View style={[styles.tile, styles.game]}>
    <Image source={{ uri: card.url }} contentFit="contain" style={styles.gamePicture} />
    <Text size={16} weight="bold" numberOfLines={1} style={styles.gameName}>
      {card.name}
    </Text>
    <View style={styles.row}>
      <DataItems items={card.data} size="small" scoreStyle={styles.growing} />
    </View>
  </View>
);

function FavoriteCard({ card }: { readonly card: CardOf<'favorite'> }) {
  const isRight = card.align === 'right';
  const alignment = { textAlign: isRight ? 'right' : 'left' } as const;
  return (
    <View style={[styles.tile, styles.favorite]}>
      <Image
        source={{ uri: card.url }}
        contentFit="contain"
        contentPosition={isRight ? 'left' : 'right'}
        style={[styles.favoritePicture, isRight ? { left: 0 } : { right: 0 }]}
      />
      <Text size={16} weight="bold" style={alignment}>
        {card.name}
      </Text>
      <Text weight="bold" style={alignment}>
        {card.value}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  tile: {
    paddingHorizontal: AppTheme.isNarrow ? 10 : 15,
    borderRadius: 16,
    overflow: 'hidden',
    backgroundColor: AppTheme.colors.gameCardBackground,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  growing: { flexGrow: 1 },
  info: { width: HALF_WIDTH, height: 66 },
  game: { width: 172, height: 115, justifyContent: 'center' },
  gamePicture: { width: 40, height: 40, alignSelf: 'center' },
  gameName: { marginBottom: 5, textAlign: 'center' },
  favorite: { width: HALF_WIDTH, height: 110, justifyContent: 'space-between', paddingVertical: 10 },
  favoritePicture: { position: 'absolute', top: 0, bottom: 0, width: 0.7 * HALF_WIDTH },
});
