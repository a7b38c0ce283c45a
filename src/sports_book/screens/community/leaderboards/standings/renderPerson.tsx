/*
 * Turns an item of the standings into a large card, a line of two cards or a plain row, and gives
 * them one shared press handler. The handler records the press for a signed-in user and then opens
 * the pressed player's profile.
 */
import type { ListRenderItem } from '@shopify/flash-list';
import { StyleSheet, View } from 'react-native';

import { RootNavigation } from '@/common/navigation/RootNavigation';
import type { LeaderboardRow } from '@/model/social/leaderboards';
import { SocialUtils } from '@/model/social/SocialUtils';
import { MixPanelGeneral } from '@/server/analytics/MixPanelGeneral';
import { AppStore } from '@/store/AppStore';
import { AppSelectors } from '@/store/selectors/AppSelectors';

import { ListItem } from './ListItem';
import type { StandingsItem } from './listItemsOf';
import { StandingCard } from './StandingCard';

function handleCustomerPress(userFKey: string) {
  // Reads the state at the moment of the press, since a plain function can't use a selector hook.
  // A visitor still navigates, but is not tracked.
  if (AppSelectors.isAuthenticated(AppStore.staticGetState())) {
    MixPanelGeneral.trackLeaderboardProfilePress(SocialUtils.toValidUserId(userFKey));
  }
  RootNavigation.navigate('ActivityFeedProfileScreen', { userFKey });
}

export const renderPerson: ListRenderItem<StandingsItem<LeaderboardRow>> = ({ item }) => {
  switch (item.type) {
    case 'first':
      return <StandingCard cardType="first" item={item.row} onPress={handleCustomerPress} />;
    case 'pair':
      // An odd number of rows leaves one card in the last pair, and it stays on the left. The key
      // is the side, so a reused cell updates its cards rather than mounting new ones.
      return (
        <View style={styles.pair}>
          {item.rows.map((row, side) => (
            <StandingCard key={side} cardType="secondary" item={row} onPress={handleCustomerPress} />
          ))}
        </View>
      );
    case 'row':
      return <ListItem item={item.row} onPress={handleCustomerPress} />;
  }
};

const styles = StyleSheet.create({ pair: { flexDirection: 'row', justifyContent: 'space-between' } });
