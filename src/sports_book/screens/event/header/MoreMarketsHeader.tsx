/*
 * Draws the header of an event screen: a back button beside either a live score or a plain
 * league-and-teams title. The event and the finished flag decide which title is built, and that
 * one title is then placed bare or inside a button that opens the games drop-down. The component
 * keeps no state; the drop-down's position lives in a shared value that the parent owns and the
 * arrow reads.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';

import type { Data__SB_Channel } from '@/model/config/AdapterSBChannel';
import type { Data__SB_SportEvent } from '@/model/feed/AdapterEvent';
import type { ChatChannelEvent } from '@/model/social/chatChannels';
import { HeaderToggleButton } from '@/screens/sports/shared/HeaderToggleButton';
import { ChannelUtils } from '@/store/rules/ChannelUtils';
import { HeaderContainer } from '@/ui/screen/HeaderContainer';
import { Text } from '@/ui/text/Text';

import { LiveScore } from './LiveScore';

interface Props {
  /** A chat's record of its event has no score, so it always gets the regular title. */
  readonly event: Data__SB_SportEvent | ChatChannelEvent | null;
  readonly channel: Data__SB_Channel | null;
  /** Opens or closes the games drop-down. */
  readonly onPress?: () => void;
  /** The drop-down's state: 1 is open, 0 closed. */
  readonly dropdownSharedValue?: SharedValue<number>;
  readonly isLiveEventFinished?: boolean;
}

export function MoreMarketsHeader({ event, channel, onPress, dropdownSharedValue, isLiveEventFinished }: Props) {
  // The null check has to come before `in`, which throws on null. `in` also narrows the union to
  // the record that `LiveScore` accepts, so a chat's event falls through to the regular title.
  const isLive = !isLiveEventFinished && !!event?.isLive && 'live_state_desc' in event;
  const title = (
    <View style={styles.title}>
      {isLive ? <LiveScore event={event} /> : <RegularHeaderTitle event={event} channel={channel} />}
    </View>
  );

  // A finished event loses the button even if `onPress` is given. The arrow needs the shared
  // value, the event and the channel, so while one of these is missing the title can still be
  // pressed but shows no arrow.
  return (
    <HeaderContainer testID="MoreMarketsHeader" backButtonType="chevron-left" contentPosition="between">
      {onPress && !isLiveEventFinished ? (
        <Pressable
          testID="MoreMarketsHeader.toggle"
          role="button"
          accessibilityHint="Lists the league's games"
          onPress={onPress}
          style={styles.toggle}
        >
          {title}
          {dropdownSharedValue && event && channel && <HeaderToggleButton dropdownSharedValue={dropdownSharedValue} />}
        </Pressable>
      ) : (
        title
      )}
    </HeaderContainer>
  );
}

/**
 * `||` also replaces an empty league name, not just a missing one.
 */
const RegularHeaderTitle = ({ event, channel }: Pick<Props, 'event' | 'channel'>) => (
  <>
    <Text size={12} color="secondaryParagraph" numberOfLines={1}>
      {channel?.long_name || 'League Unavailable'}
    </Text>
    <Text role="heading" weight="bold" numberOfLines={2}>
      {event ? ChannelUtils.getEventTeams(event, channel) : 'Event Unavailable'}
    </Text>
  </>
);

const styles = StyleSheet.create({
  toggle: { flex: 1, minHeight: 44, flexDirection: 'row', alignItems: 'center' },
  title: { flex: 1, marginHorizontal: 12 },
});
