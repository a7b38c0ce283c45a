import { useMemo, useState } from 'react';
import { useSelector } from 'react-redux';

import type { Data__SB_SportEvent } from '@/model/feed/AdapterEvent';
import { ChannelUtils } from '@/store/rules/ChannelUtils';
import { AppSelectors } from '@/store/selectors/AppSelectors';
import { CoreSelectors } from '@/store/selectors/CoreSelectors';
import type { MarketsByClassCode } from '@/store/selectors/sportsBook/marketSelectors';
import { SportsBookSelectors } from '@/store/selectors/SportsBookSelectors';
import { useIsChatAvailable } from '@/ui/hooks/useIsChatAvailable';

import { type EventTab, eventTabsOf, type TabChoice, type TabFacts } from './eventTabs';

/** The event's tabs and the user's choice among them, which carries over to other events that have those tabs. */
export function useMoreMarketsTabs(
  event: Data__SB_SportEvent,
  marketsMap: MarketsByClassCode,
  initialTabIndex?: number,
) {
  const { conflict_fkey: eventKey, channelId, isLive } = event;
  const selectOffersCount = useMemo(() => CoreSelectors.makeSelectEventBoostedOffersCount(eventKey), [eventKey]);
  const channels = useSelector(CoreSelectors.Channels.allChannels);
  const facts: TabFacts = {
    hasFavorites: useSelector(AppSelectors.isAuthenticated),
    hasChat: useIsChatAvailable(),
    hasSummary: !isLive && ChannelUtils.shouldChannelIncludeSummary(channels, channelId),
    hasBoosted: useSelector(selectOffersCount) > 0,
    conflictClass: useSelector(SportsBookSelectors.makeConflictClassByCodeFactory(event.conflict_class_code)),
    marketsMap,
    initialTabIndex,
  };
  // The first default counts as chosen, so tabs that appear later do not move the selection.
  const [choice, setChoice] = useState<TabChoice>(() => ({ main: eventTabsOf(facts, {}).mainTab.value }));

  return {
    ...eventTabsOf(facts, choice),
    chosenMainValue: choice.main,
    handleMainFilterSelect: ({ value }: EventTab) => setChoice((before) => ({ ...before, main: value })),
    handleSubFilterSelect: ({ value }: EventTab) => setChoice((before) => ({ ...before, sub: value })),
  };
}
