import { useEffect, useMemo } from 'react';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';

import { ChannelSkins } from '@/common/codes/AppEnumerations';
import { Constants } from '@/common/config/Constants';
import { PersistentStorage } from '@/common/storage/PersistentStorage';
import type { AppState } from '@/store/rootReducer';
import { ChannelUtils } from '@/store/rules/ChannelUtils';
import { CoreSelectors } from '@/store/selectors/CoreSelectors';
import { Screen } from '@/ui/screen/Screen';
import { useNonAuthedPlaqueHeight } from '@/ui/screen/useNonAuthedPlaqueHeight';

import { SportsChannels } from './channel_bar/SportsChannels';
import { makeSelectChannelEvents } from './makeSelectChannelEvents';
import { EventsList } from './shared/EventsList';
import { HowToPlayModalService } from './shared/HowToPlayModalService';
import { useSportsChannels } from './shared/useSportsChannels';

function explainOnFirstVisit() {
  if (PersistentStorage.getOnBoardingTooltipsStatus()) return;
  PersistentStorage.setOnBoardingTooltipsStatus(true);
  HowToPlayModalService.show();
}

export function SportsBookScreen() {
  useEffect(explainOnFirstVisit, []);
  return (
    <Screen testID="SportsBookScreen" withBottomShadow style={styles.clipped}>
      <SportsChannels />
      <ChannelEvents />
    </Screen>
  );
}

function ChannelEvents() {
  const { selectedChannelId, selectedSubChannelId } = useSportsChannels();
  const selectEvents = useMemo(
    () => makeSelectChannelEvents(selectedChannelId, selectedSubChannelId),
    [selectedChannelId, selectedSubChannelId],
  );
  const events = useSelector(selectEvents);
  const channels = useSelector(CoreSelectors.Channels.allChannels);
  const paddingBottom = useNonAuthedPlaqueHeight();
  // The sub-channel stays selected after leaving the offers channel, but the grouping must not stay on.
  const isBoosted =
    selectedChannelId === Constants.offersChannelId &&
    ChannelUtils.getChannelById(channels, selectedSubChannelId)?.skin_id === ChannelSkins.SB_CHANNEL_ICON_7500_BOOSTED;
  const allEvents = useSelector((state: AppState) => (isBoosted ? CoreSelectors.Events.rawEvents(state) : undefined));

  return (
    <EventsList
      // Each channel opens at its top.
      key={`${selectedChannelId}/${selectedSubChannelId}`}
      testID="SportsBookScreen.EventsList"
      events={events}
      allEvents={allEvents}
      shouldApplyHomeGameCardMapping={selectedChannelId === Constants.homeChannelId}
      isBoostedChannelSelected={isBoosted}
      listProps={{ contentContainerStyle: { paddingBottom } }}
    />
  );
}

const styles = StyleSheet.create({ clipped: { overflow: 'hidden' } });
