import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppTheme } from '@/common/AppTheme';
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

export const CardHomeHeader = memo(function CardHomeHeader({ channelId, testID, ...props }: Props) {
  return (
    <View style={styles.row}>
      <View style={styles.side}>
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
      <View style={styles.side}>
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

const styles = StyleSheet.create({
  row: { height: 30, flexDirection: 'row', gap: 5, paddingRight: 10 },
  side: { flex: 1, alignItems: 'flex-end' },
  start: { flex: AppTheme.isNarrow ? 1.2 : 1.5, alignItems: 'center' },
});
