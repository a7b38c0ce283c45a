/*
 * Shows a market name through EventChannel, in the place of a channel name, and beside it the time
 * left until the offer ends. That time is worked out during rendering, and the component is
 * memoised without state of its own, so the text changes only when a prop does.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { DateFormatters } from '@/common/time/DateFormatters';
import { ServerClock } from '@/common/time/ServerClock';
import { CARD_FOOTER_HEIGHT } from '@/screens/sports/cards/SharedCardContainer';
import { EventChannel } from '@/screens/sports/shared/EventChannel';
import { Text } from '@/ui/text/Text';

interface Props {
  readonly channelId: number;
  readonly marketName: string;
  readonly isChannelIconShown?: boolean;
  /**
   * In milliseconds, as it is compared with the server clock's stamp. Undefined, a past time or
   * one equal to the current stamp hides the countdown and leaves the market name alone.
   */
  readonly endTime?: number;
  readonly testID: string;
}

/** The offer's market and its remaining time. No timer updates that time. */
export const CardInfluencerBoostedProposalFooter = memo(function CardInfluencerBoostedProposalFooter(props: Props) {
  const { endTime } = props;
  return (
    <View style={styles.row}>
      <EventChannel
        testID={`${props.testID}.EventChannel`}
        channelId={props.channelId}
        channelName={props.marketName}
        isChannelIconShown={props.isChannelIconShown}
      />
      {endTime !== undefined && endTime > ServerClock.server_stamp_millis(false) && (
        <Text size={11} color="secondaryParagraph" numberOfLines={2} style={styles.countdown}>
          Ends in: <Text size="inherit">{DateFormatters.formatTimeFromNow(endTime)}</Text>
        </Text>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  row: { height: CARD_FOOTER_HEIGHT, flexDirection: 'row', alignItems: 'center', paddingRight: 15 },
  countdown: { maxWidth: '35%', textAlign: 'right' },
});
