/*
 * Builds the scrolling row of main channels from the store, sorted by their dashboard position.
 * Each button subscribes by itself to the selection and to its own count, so a new count need not
 * redraw the whole list. The extra league and the search button form the list's footer and scroll
 * along with it.
 */
import { FlatList, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';

import { Constants } from '@/common/config/Constants';
import type { Data__SB_Channel } from '@/model/config/AdapterSBChannel';
import { useSportsChannels } from '@/screens/sports/shared/useSportsChannels';
import type { AppState } from '@/store/rootReducer';
import { ChannelUtils } from '@/store/rules/ChannelUtils';
import { CoreSelectors } from '@/store/selectors/CoreSelectors';

import { channelBarStyles } from './channelBarStyles';
import { ChannelButtonItem } from './ChannelButtonItem';
import { SearchChannelButtonItem } from './SearchChannelButtonItem';

/**
 * Looking up another channel's id gives undefined, hence the optional call below; such a button
 * shows no badge.
 */
const gamesCounts: Readonly<Record<number, (state: AppState) => number>> = {
  [Constants.liveChannelId]: CoreSelectors.Events.liveEventsCount,
  [Constants.offersChannelId]: CoreSelectors.Events.offersEventsCount,
};

/** The channels that the server puts on the bar, then the league selected in All Sports, then the search button. */
export function DashboardChannels() {
  const channels = useSelector(CoreSelectors.Channels.dashboardChannels);
  return (
    <FlatList
      horizontal
      testID="DashboardChannels"
      data={ChannelUtils.sortChannelByDashPos(channels)}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item }) => <DashboardChannel channel={item} />}
      ListFooterComponent={Extras}
      windowSize={1}
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={channelBarStyles.row}
    />
  );
}

/**
 * A component of its own because `renderItem` is no place for hooks. The footer uses it too.
 */
function DashboardChannel({ channel }: { readonly channel: Data__SB_Channel }) {
  const { selectedChannelId, handleChannelSelect } = useSportsChannels();
  // The result is a number or undefined, so the button redraws for the count only when its value
  // changes.
  const gamesCount = useSelector((state: AppState) => gamesCounts[channel.id]?.(state));
  return (
    <ChannelButtonItem
      channel={channel}
      gamesCount={gamesCount}
      isGamesCountLight={channel.id === Constants.offersChannelId}
      isSelected={channel.id === selectedChannelId}
      onPress={handleChannelSelect}
    />
  );
}

/**
 * Defined at module level so that the list sees the same component type on each render and keeps
 * the footer mounted.
 */
function Extras() {
  const { catchallChannel } = useSportsChannels();
  return (
    <View style={styles.extras}>
      {catchallChannel && <DashboardChannel channel={catchallChannel} />}
      <SearchChannelButtonItem />
    </View>
  );
}

const styles = StyleSheet.create({ extras: { flexDirection: 'row' } });
