/*
 * Lays a row of leagues over the main channels, with a back arrow before them and an optional
 * search button after. The selected league is held by the shared hook, and an effect here keeps it
 * within the list. Pressing a league changes only the sub-channel; the arrow selects the home
 * channel, upon which the parent removes this row.
 */
import { useEffect } from 'react';
import { ScrollView, StyleSheet, TouchableOpacity } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';

import { AppTheme } from '@/common/AppTheme';
import { Constants } from '@/common/config/Constants';
import type { Data__SB_Channel } from '@/model/config/AdapterSBChannel';
import { NO_SUB_CHANNEL, useSportsChannels } from '@/screens/sports/shared/useSportsChannels';
import { Icon } from '@/ui/icons/Icon';

import { channelBarStyles, RESTING_OPACITY } from './channelBarStyles';
import { ChannelButtonItem } from './ChannelButtonItem';
import { SearchChannelButtonItem } from './SearchChannelButtonItem';

interface Props {
  readonly channels: readonly Data__SB_Channel[];
  /**
   * Keyed by channel id. Without the map or an entry in it, the button gets undefined and hides
   * its badge.
   */
  readonly eventsCountMap?: Readonly<Record<number, number>>;
  readonly isSearchChannelButtonVisible?: boolean;
}

/** The leagues inside the live or offers channel. They cover the other channels until the back arrow is pressed. */
export function SubChannelsList({ channels, eventsCountMap, isSearchChannelButtonVisible }: Props) {
  const { selectedSubChannelId, handleSubChannelSelect, handleChannelSelect } = useSportsChannels();

  // A league leaves the row when its last event ends.
  const listedId = (channels.find(({ id }) => id === selectedSubChannelId) ?? channels[0])?.id ?? NO_SUB_CHANNEL;
  // Given leagues 4, 7 and 9 with 7 selected, nothing happens; once 7 leaves, `listedId` is 4 and
  // gets selected. An empty list selects `NO_SUB_CHANNEL`. The comparison ends the cycle, since
  // the two ids are equal after the update.
  useEffect(() => {
    if (listedId !== selectedSubChannelId) handleSubChannelSelect(listedId);
  }, [listedId, selectedSubChannelId, handleSubChannelSelect]);

  // The highlight follows the stored selection, so after a league leaves, no button is marked
  // until the effect has run.
  return (
    <Animated.View testID="SubChannels" entering={FadeIn.duration(200)} style={[StyleSheet.absoluteFill, styles.cover]}>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={channelBarStyles.row}>
        <TouchableOpacity
          accessibilityRole="button"
          aria-label="Back to all channels"
          style={styles.back}
          onPress={() => handleChannelSelect(Constants.homeChannelId)}
        >
          <Icon iconName="chevron-left" size={25} opacity={RESTING_OPACITY} />
        </TouchableOpacity>
        {channels.map((channel) => (
          <ChannelButtonItem
            key={channel.id}
            channel={channel}
            gamesCount={eventsCountMap?.[channel.id]}
            isSelected={channel.id === selectedSubChannelId}
            onPress={handleSubChannelSelect}
          />
        ))}
        {isSearchChannelButtonVisible && <SearchChannelButtonItem />}
      </ScrollView>
    </Animated.View>
  );
}

/**
 * The cover needs a solid background because the main channels are still drawn beneath it.
 */
const styles = StyleSheet.create({
  cover: { backgroundColor: AppTheme.colors.purple },
  back: {
    width: 40,
    marginRight: 10,
    justifyContent: 'center',
    borderRightWidth: StyleSheet.hairlineWidth,
    borderRightColor: AppTheme.colors.whiteOpacity(RESTING_OPACITY),
  },
});
