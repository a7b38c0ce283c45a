/*
 * Draws one event as a pressable row: the channel's icon, the two team names stacked, and the
 * start date and time on the right. The team names and the icon are both looked up with the full
 * channel list from the store, while the event comes from the parent, which gets the same object
 * back through `onPress`.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { useSelector } from 'react-redux';

import { DateFormatters } from '@/common/time/DateFormatters';
import type { Data__SB_SportEvent } from '@/model/feed/AdapterEvent';
import { GameCardUtils } from '@/screens/sports/shared/GameCardUtils';
import { ChannelUtils } from '@/store/rules/ChannelUtils';
import { CoreSelectors } from '@/store/selectors/CoreSelectors';
import { ChannelIcon } from '@/ui/icons/ChannelIcon';
import { Text } from '@/ui/text/Text';

interface Props {
  readonly event: Data__SB_SportEvent;
  readonly onPress: (event: Data__SB_SportEvent) => void;
}

export function FilterEventItem({ event, onPress }: Props) {
  const channels = useSelector(CoreSelectors.Channels.allChannels);
  // Renamed because here the names only decide which line is on top. The lookup takes the channels
  // as well as the event.
  const { homeTeamName: first, awayTeamName: second } = GameCardUtils.getGameTeamsInfo(channels, event);
  const start = event.event_start_timestamp_utc;

  // If the event's channel is not in the list, `skin_id` is read as undefined and the rest of the
  // row still renders.
  return (
    <TouchableOpacity accessibilityRole="button" onPress={() => onPress(event)} style={styles.row}>
      <ChannelIcon skinId={ChannelUtils.getChannelById(channels, event.channelId)?.skin_id} size={16} />
      <View style={styles.teams}>
        <Text weight="bold" numberOfLines={1}>
          {first}
        </Text>
        <Text weight="bold" numberOfLines={1}>
          {second}
        </Text>
      </View>
      <Text size={12} color="secondaryParagraph">
        {DateFormatters.formatDateAtPrefixOnly(start)}
        <Text size="inherit">{DateFormatters.formatTimeAtSuffixOnly(start)}</Text>
      </Text>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, paddingHorizontal: 15, paddingVertical: 5 },
  teams: { flex: 1, paddingRight: 10 },
});
