/*
 * Turns an event into one or two tab bars and the content of the selected tab. The event's markets
 * come from the store and go to `useMoreMarketsTabs`, which returns the tabs, the current
 * selection and the press handlers. `renderContent` then maps the main tab to statistics, chat,
 * boosted offers or the market list, all inside the chat container. A missing event, or a finished
 * live one outside the chat, gives a notice with a way back.
 */
import { memo, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';

import { Constants } from '@/common/config/Constants';
import { RootNavigation } from '@/common/navigation/RootNavigation';
import type { Data__SB_SportEvent } from '@/model/feed/AdapterEvent';
import { Chat } from '@/screens/event/chat/Chat';
import { ChatContainer } from '@/screens/event/chat/ChatContainer';
import { OccupancyIndicator } from '@/screens/event/chat/OccupancyIndicator';
import { ignoringScore } from '@/screens/event/ignoringScore';
import { MoreMarketsList } from '@/screens/event/markets/MoreMarketsList';
import type { PlayerRequest } from '@/screens/event/player/playerMarkets';
import { EventStats } from '@/screens/event/summary/EventStats';
import { EventBoostedOffers } from '@/screens/sports/shared/EventBoostedOffers';
import { AppUtils } from '@/store/AppUtils';
import { SportsBookSelectors } from '@/store/selectors/SportsBookSelectors';
import { Button } from '@/ui/controls/Button';
import { ListEmpty } from '@/ui/status/ListEmpty';
import { TabFilter } from '@/ui/tabs/TabFilter';
import type { TabExtra } from '@/ui/tabs/TopTabs';

import { useMoreMarketsTabs } from './useMoreMarketsTabs';

const { chatTabCode, summaryTabCode, boostedTabCode } = Constants;

interface Props {
  readonly event: Data__SB_SportEvent | null;
  readonly isLiveEventFinished: boolean;
  readonly initialTabIndex?: number;
  readonly onPlayerPress: (request: PlayerRequest) => void;
}

/** The event screen below its header: the tab bars and the selected tab's content. */
export const MoreMarketsTabs = memo(function MoreMarketsTabs({ event, ...props }: Props) {
  // The null check sits in its own component so that the hooks in `Tabs` run with an event in
  // hand.
  return event ? <Tabs event={event} {...props} /> : <EventUnavailable />;
}, ignoringScore);

/**
 * Binds the channel to a component that the tab bar can render itself. Each call creates a new
 * component type, so the result has to be memoized.
 */
const occupancyOf = (chatChannelId: string): TabExtra =>
  function Occupancy({ isSelected }) {
    return <OccupancyIndicator chatChannelId={chatChannelId} isSelected={isSelected} />;
  };

function Tabs({ event, isLiveEventFinished, initialTabIndex, onPlayerPress }: Props & { event: Data__SB_SportEvent }) {
  const eventKey = event.conflict_fkey;
  // The event key changes when a game starts, but its prefix stays the same, so the chat remains
  // in one channel before and during the game.
  const chatChannelId = AppUtils.getEventFKeyPrefix(eventKey);
  const selectMarketsMap = useMemo(() => SportsBookSelectors.makeMarketsMapByClassCode(eventKey), [eventKey]);
  const marketsMap = useSelector(selectMarketsMap);
  const { mainTabs, mainTab, subTabs, subTab, ...tabs } = useMoreMarketsTabs(event, marketsMap, initialTabIndex);
  // Without the memo, each render would make a new type and remount the indicator.
  const ItemExtraComponent = useMemo(() => occupancyOf(chatChannelId), [chatChannelId]);

  // Only the chat outlasts a live event.
  if (isLiveEventFinished && tabs.chosenMainValue !== chatTabCode) return <EventUnavailable />;

  function renderContent() {
    // A finished event gets this far only with the chat chosen, so the chat is shown whatever
    // `mainTab` holds.
    switch (isLiveEventFinished ? chatTabCode : mainTab.value) {
      case summaryTabCode:
        // The stats load once per mount, so the key remounts them for another event, which would
        // otherwise not request its own.
        return <EventStats key={eventKey} eventFKey={eventKey} />;
      case chatTabCode:
        return <Chat channelId={chatChannelId} eventFkey={eventKey} />;
      case boostedTabCode:
        return <EventBoostedOffers testID="EventBoostedOffers" eventFkey={eventKey} />;
      // Any other code is a market tab. The sub tab decides what the list shows, and the main tab
      // does so when there is none.
      default:
        return (
          <MoreMarketsList
            event={event}
            marketsMap={marketsMap}
            tabValue={(subTab ?? mainTab).value}
            onPlayerPress={onPlayerPress}
          />
        );
    }
  }

  // A bar with a single tab is left out, as there is nothing to choose. The chat tab is copied to
  // add the occupancy indicator, and the other tabs pass through unchanged. The second bar moves
  // up by 10 only when the first is above it.
  return (
    <ChatContainer chatChannelId={chatChannelId}>
      {mainTabs.length > 1 && (
        <TabFilter
          testID="MoreMarketsTabs.main"
          data={mainTabs.map((tab) => (tab.value === chatTabCode ? { ...tab, ItemExtraComponent } : tab))}
          selectedValue={mainTab}
          onPress={tabs.handleMainFilterSelect}
        />
      )}
      {subTabs.length > 1 && (
        <View style={mainTabs.length > 1 && styles.secondRow}>
          <TabFilter
            testID="MoreMarketsTabs.sub"
            borderColor="purpleLight"
            data={subTabs}
            selectedValue={subTab}
            onPress={tabs.handleSubFilterSelect}
          />
        </View>
      )}
      <View style={styles.content}>{renderContent()}</View>
    </ChatContainer>
  );
}

const EventUnavailable = () => (
  <ListEmpty type="unavailableEvent">
    <Button preset="stretch" label="Go Back" containerStyle={styles.back} onPress={RootNavigation.goBack} />
  </ListEmpty>
);

const styles = StyleSheet.create({
  secondRow: { marginTop: -10, zIndex: 1 },
  content: { flex: 1 },
  back: { marginTop: 10 },
});
