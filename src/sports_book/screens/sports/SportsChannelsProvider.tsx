import { type ReactNode, useState } from 'react';

import { useOnLogout } from '@/common/async/useOnLogout';
import { Constants } from '@/common/config/Constants';
import { MemoryStorage } from '@/common/storage/MemoryStorage';
import type { Data__SB_Channel } from '@/model/config/AdapterSBChannel';
import { TorvelBackend } from '@/server/live/TorvelBackend';
import { AppStore } from '@/store/AppStore';
import { ChannelUtils } from '@/store/rules/ChannelUtils';
import { CoreSelectors } from '@/store/selectors/CoreSelectors';

import { FeedFocusUtils } from './shared/FeedFocusUtils';
import { NO_SUB_CHANNEL, SportsChannelsContext } from './shared/useSportsChannels';

const { Channels } = CoreSelectors;

/** The live feed follows one channel at a time. */
function focusChannel(id: number) {
  TorvelBackend.unsubscribeForChannelId(MemoryStorage.focusedChannelId);
  MemoryStorage.setFocusedChannelId(id);
  TorvelBackend.subscribeForChannelId(id);
}

/** The live and offers channels open on their first league. */
function firstSubChannelOf(id: number) {
  const state = AppStore.staticGetState();
  if (id === Constants.liveChannelId) return Channels.liveChannels(state)[0];
  if (id === Constants.offersChannelId) return Channels.offersChannels(state)[0];
  return undefined;
}

function leagueMissingFromBar(id: number) {
  const state = AppStore.staticGetState();
  if (ChannelUtils.getChannelById(Channels.dashboardChannels(state), id)) return null;
  return ChannelUtils.getChannelById(Channels.allSportsChannels(state), id);
}

/** The feed switches immediately and the list one frame later, so a press shows feedback before the cards render. */
export function SportsChannelsProvider({ children }: { readonly children: ReactNode }) {
  const [selectedChannelId, setSelectedChannelId] = useState<number>(Constants.homeChannelId);
  const [selectedSubChannelId, setSelectedSubChannelId] = useState(NO_SUB_CHANNEL);
  const [catchallChannel, setCatchallChannel] = useState<Data__SB_Channel | null>(null);

  const selectChannel = (id: number, catchall: Data__SB_Channel | null = null) => {
    const subChannel = firstSubChannelOf(id);
    focusChannel(subChannel?.id ?? id);
    requestAnimationFrame(() => {
      setSelectedChannelId(id);
      if (catchall) setCatchallChannel(catchall);
      if (subChannel) setSelectedSubChannelId(subChannel.id);
      else if (id === Constants.homeChannelId) setSelectedSubChannelId(NO_SUB_CHANNEL);
    });
  };

  useOnLogout(() => {
    selectChannel(Constants.homeChannelId);
    setCatchallChannel(null);
  });

  const handleChannelSelect = async (id: number, isFromAllSports = false) => {
    if (!isFromAllSports) return selectChannel(id);
    const hasFailed = await FeedFocusUtils.handleSelectChannelFromAllSports();
    if (!hasFailed) return selectChannel(id, leagueMissingFromBar(id));
    TorvelBackend.unsubscribeForChannelId(id);
    selectChannel(Constants.homeChannelId);
  };

  const handleSubChannelSelect = (id: number) => {
    if (id !== NO_SUB_CHANNEL) focusChannel(id);
    requestAnimationFrame(() => setSelectedSubChannelId(id));
  };

  return (
    <SportsChannelsContext
      value={{ selectedChannelId, selectedSubChannelId, catchallChannel, handleChannelSelect, handleSubChannelSelect }}
    >
      {children}
    </SportsChannelsContext>
  );
}
