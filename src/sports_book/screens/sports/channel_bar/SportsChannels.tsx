/*
 * Stacks the channel bar: the main channels, over them the live or offers leagues when that
 * channel is selected and has events, and the All Sports button. Later siblings are drawn over
 * earlier ones, so the button must stay last. Each league row is a separate component, so its
 * selectors run only while it is shown.
 */
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';

import { AppTheme } from '@/common/AppTheme';
import { Constants } from '@/common/config/Constants';
import { useSportsChannels } from '@/screens/sports/shared/useSportsChannels';
import { CoreSelectors } from '@/store/selectors/CoreSelectors';

import { AllSportsButton } from './AllSportsButton';
import { BAR_PADDING, BUTTON_HEIGHT } from './channelBarStyles';
import { DashboardChannels } from './DashboardChannels';
import { SubChannelsList } from './SubChannelsList';

const { Channels, Events } = CoreSelectors;

/** With at least this many live events, the live row shows the search button. */
const MANY_LIVE_EVENTS = 12;

/** The channel bar. Covered channels stay mounted to keep their scroll position. */
export function SportsChannels() {
  const { selectedChannelId } = useSportsChannels();
  const liveCount = useSelector(Events.liveEventsCount);
  const offersCount = useSelector(Events.offersEventsCount);
  // With no live events the main channels stay uncovered, even if the live channel is selected.
  const showsLive = selectedChannelId === Constants.liveChannelId && liveCount > 0;
  const showsOffers = selectedChannelId === Constants.offersChannelId && offersCount > 0;

  // A covered row is still mounted, so it has to be hidden from screen readers explicitly.
  return (
    <View style={styles.bar}>
      <View aria-hidden={showsLive || showsOffers}>
        <DashboardChannels />
      </View>
      {showsLive && <InPlayChannels hasSearch={liveCount >= MANY_LIVE_EVENTS} />}
      {showsOffers && <OffersChannels />}
      <AllSportsButton />
    </View>
  );
}

function InPlayChannels({ hasSearch }: { readonly hasSearch: boolean }) {
  const channels = useSelector(Channels.liveChannels);
  const counts = useSelector(Events.liveEventsCountMap);
  return <SubChannelsList channels={channels} eventsCountMap={counts} isSearchChannelButtonVisible={hasSearch} />;
}

/**
 * Passes no counts and no search flag, so this row has neither badges nor a search button.
 */
function OffersChannels() {
  const channels = useSelector(Channels.offersChannels);
  return <SubChannelsList channels={channels} />;
}

const styles = StyleSheet.create({
  // The offers' game filter slides out from behind the bar.
  bar: { height: BUTTON_HEIGHT + 2 * BAR_PADDING, backgroundColor: AppTheme.colors.purple, zIndex: 3 },
});
