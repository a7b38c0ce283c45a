import { useSelector } from 'react-redux';

import { ChannelUtils } from '@/store/rules/ChannelUtils';
import { CoreSelectors } from '@/store/selectors/CoreSelectors';

/** Looks up the channel only when the channels change, not on every store update. */
export function useChannel(channelId: number | undefined) {
  const channels = useSelector(CoreSelectors.Channels.allChannels);
  return ChannelUtils.getChannelById(channels, channelId);
}
