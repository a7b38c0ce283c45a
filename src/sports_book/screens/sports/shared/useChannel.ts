import { useSelector } from 'react-redux';

import { ChannelUtils } from '@/store/rules/ChannelUtils';
import { CoreSelectors } from '@/store/selectors/CoreSelectors';

/** Searches when the channels change, not at every change of the store. */
export function useChannel(channelId: number | undefined) {
  const channels = useSelector(CoreSelectors.Channels.allChannels);
  return ChannelUtils.getChannelById(channels, channelId);
}
