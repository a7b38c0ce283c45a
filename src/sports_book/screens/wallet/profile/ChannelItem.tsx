import { memo } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { useSelector } from 'react-redux';

import { AppTheme } from '@/common/AppTheme';
import { RootNavigation } from '@/common/navigation/RootNavigation';
import { ServerClock } from '@/common/time/ServerClock';
import type { ChatChannelEvent } from '@/model/social/chatChannels';
import { PubNubManager } from '@/server/social/PubNubManager';
import { ChannelUtils } from '@/store/rules/ChannelUtils';
import { CoreSelectors } from '@/store/selectors/CoreSelectors';
import { ChannelIcon } from '@/ui/icons/ChannelIcon';
import { Icon } from '@/ui/icons/Icon';
import { Text } from '@/ui/text/Text';

import { ChatCountdown } from './ChatCountdown';

interface Props {
  readonly chatChannel: ChatChannelEvent;
  readonly chatChannelId: string;
  readonly joinedAt: number;
  readonly onRemoveMembership: (chatChannelId: string) => void;
}

export const ChannelItem = memo(function ChannelItem(props: Props) {
  const { chatChannel, chatChannelId, joinedAt, onRemoveMembership } = props;
  const { homeTeamName: home, awayTeamName: away } = chatChannel;
  const channel = ChannelUtils.getChannelById(useSelector(CoreSelectors.Channels.allChannels), chatChannel.channelId);
  const teams = ChannelUtils.getIsHomeFirst(channel) ? [home, away] : [away, home];
  const endTime = PubNubManager.toChatChannelEndTime(chatChannel.event_start_timestamp_utc);

  const expire = () => {
    onRemoveMembership(chatChannelId);
    // Leaving is final, so it takes more than this phone's clock and a start time that any client can write.
    const latestEnd = Math.max(endTime, PubNubManager.toChatChannelEndTime(joinedAt));
    if (latestEnd <= ServerClock.server_stamp_millis(false)) void PubNubManager.leaveChannel(chatChannelId);
  };

  return (
    <TouchableOpacity
      testID={`ChannelItem.${chatChannelId}`}
      accessibilityRole="button"
      style={styles.card}
      onPress={() => RootNavigation.navigate('ChatScreen', { chatChannel })}
    >
      <View style={[styles.row, styles.top]}>
        <View style={styles.teams}>
          {teams.map((team, index) => (
            <Text key={index} weight="bold" size={16} numberOfLines={1}>
              {team}
            </Text>
          ))}
        </View>
        <Icon iconName="chevron-right" size={16} />
      </View>
      <View style={[styles.row, styles.footer]}>
        <ChannelIcon skinId={channel?.skin_id} />
        <Text size={12} numberOfLines={1} style={styles.league}>
          {channel?.long_name}
        </Text>
        <ChatCountdown endTime={endTime} onExpire={expire} />
      </View>
    </TouchableOpacity>
  );
});

const styles = StyleSheet.create({
  card: {
    height: 90,
    marginTop: 20,
    marginHorizontal: 15,
    borderRadius: 15,
    backgroundColor: AppTheme.colors.gameCardFooter,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 5, paddingHorizontal: 15 },
  top: { height: 65, borderRadius: 15, backgroundColor: AppTheme.colors.gameCardBackground },
  teams: { flex: 1, gap: 4 },
  footer: { flex: 1 },
  league: { flex: 1 },
});
