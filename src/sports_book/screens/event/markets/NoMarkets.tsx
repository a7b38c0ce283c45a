/*
 * Supplies the two empty states of the market list: a plain one for a class without markets, and a
 * hint for the Favorites tab that explains the stars.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { StyleSheet } from 'react-native';

import { useChannel } from '@/screens/sports/shared/useChannel';
import { ListEmpty } from '@/ui/status/ListEmpty';
import { Text } from '@/ui/text/Text';

export const NoMarkets = () => <ListEmpty type="moreMarkets" containerStyle={styles.panel} />;

export function NoFavorites() {
  const { params } = useRoute<RouteProp<Pick<ReactNavigation.RootParamList, 'MoreMarketsScreen'>>>();
  // While the channel is unknown this is undefined, and the hint reads the same without a league.
  const league = useChannel(params.eventChannelId)?.long_name;
  // The space sits inside a string because JSX drops spaces at the end of a line.
  const hint = (
    <Text size={16} color="secondaryParagraph">
      {'Add your favorite '}
      {!!league && <Text size="inherit" color="inherit" weight="bold">{`${league} `}</Text>}
      markets to this screen by tapping on the stars in the titles.
    </Text>
  );
  return <ListEmpty type="favourites" forceSetTitle={hint} containerStyle={styles.panel} />;
}

const styles = StyleSheet.create({ panel: { paddingVertical: '25%' } });
