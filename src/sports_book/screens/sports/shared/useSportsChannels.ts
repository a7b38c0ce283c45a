import { createContext, use } from 'react';

import type { Data__SB_Channel } from '@/model/config/AdapterSBChannel';

export const NO_SUB_CHANNEL = 0;

export interface SportsChannels {
  readonly selectedChannelId: number;
  /** The league selected inside the live or offers channel. It is kept when an ordinary channel is selected. */
  readonly selectedSubChannelId: number;
  /** The last league chosen in All Sports that has no button of its own on the channel bar. */
  readonly catchallChannel: Data__SB_Channel | null;
  readonly handleChannelSelect: (id: number, isFromAllSports?: boolean) => Promise<void>;
  readonly handleSubChannelSelect: (id: number) => void;
}

export const SportsChannelsContext = createContext<SportsChannels>({
  selectedChannelId: 0,
  selectedSubChannelId: NO_SUB_CHANNEL,
  catchallChannel: null,
  handleChannelSelect: async () => {},
  handleSubChannelSelect: () => {},
});

/** The shared selection that decides what the Sports tab lists. */
export const useSportsChannels = () => use(SportsChannelsContext);
