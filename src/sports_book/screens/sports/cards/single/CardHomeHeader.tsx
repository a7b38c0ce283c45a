/*
 * Arranges the top row of a home card in three parts: the channel, the start time or live state,
 * and the link to the event's markets. It has no state and passes its props on to the three parts.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { CardBottomRightInfo } from '@/screens/sports/cards/CardBottomRightInfo';
import { EventChannel } from '@/screens/sports/shared/EventChannel';
import { EventStartTime } from '@/screens/sports/shared/EventStartTime';

interface Props {
  readonly eventConflictFkey: string;
  readonly channelId: number;
  readonly isLive: boolean;
  readonly liveStateDesc: string;
  readonly eventStartDateStamp: number;
  readonly marketsCount: number;
  readonly testID: string;
}

/**
 * The props are all strings, numbers and booleans, so memo's shallow comparison is enough even
 * when the parent receives a new card object.
 */
export const CardHomeHeader = memo(function CardHomeHeader({ channelId, testID, ...props }: Props) {
  return (
    <View style={styles.row}>
      <View style={styles.channel}>
        <EventChannel testID={`${testID}.EventChannel`} channelId={channelId} />
      </View>
      <View style={styles.start}>
        <EventStartTime
          testID={`${testID}.eventStartTime`}
          isLive={props.isLive}
          liveDesc={props.liveStateDesc}
          startDateStamp={props.eventStartDateStamp}
        />
      </View>
      <View style={styles.markets}>
        <CardBottomRightInfo
          testID={`${testID}.CardBottomRightInfo`}
          eventConflictFkey={props.eventConflictFkey}
          channelId={channelId}
          marketsCount={props.marketsCount}
        />
      </View>
    </View>
  );
});

/**
 * After the channel's 27.5%, the other 72.5% is split 1.5 to 1, about 43.5% and 29% before the
 * gaps are taken off, so the two outer parts nearly match. At 40% the markets drop to about 24%
 * and the start moves right.
 */
const styles = StyleSheet.create({
  row: { height: 30, flexDirection: 'row', gap: 5, paddingRight: 10 },
  // As wide as the markets, which centres the start, or wider for a long name.
  channel: { minWidth: '27.5%', maxWidth: '40%' },
  start: { flex: 1.5, alignItems: 'center' },
  markets: { flex: 1, alignItems: 'flex-end' },
});
