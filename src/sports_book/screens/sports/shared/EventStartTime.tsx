import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';

import { DateFormatters } from '@/common/time/DateFormatters';
import { LiveIndicator } from '@/ui/icons/LiveIndicator';
import { Text } from '@/ui/text/Text';

interface Props {
  readonly startDateStamp: number;
  readonly isLive?: boolean;
  /** The period and the clock of a game in play. */
  readonly liveDesc?: string;
  readonly testID?: string;
}

/** An event's start time, or its progress while it is live. */
export const EventStartTime = memo(function EventStartTime({ startDateStamp, isLive, liveDesc, testID }: Props) {
  // Selected, so that a change of the store renews it: after midnight, "Tomorrow at" has become "Today at".
  const day = useSelector(() => DateFormatters.formatDateAtPrefixOnly(startDateStamp));
  return (
    <View style={styles.row}>
      {isLive && <LiveIndicator testID={testID && `${testID}.LiveIndicator`} />}
      {isLive ? (
        !!liveDesc && <Text size={12} weight="bold" numberOfLines={1} style={styles.text}>{` ${liveDesc}`}</Text>
      ) : (
        <Text size={12} color="secondaryParagraph" numberOfLines={2} style={styles.text}>
          {day}
          <Text size="inherit" color="inherit" weight="bold">
            {` ${DateFormatters.formatTimeAtSuffixOnly(startDateStamp)}`}
          </Text>
        </Text>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  row: { height: 30, flexDirection: 'row', alignItems: 'center', gap: 5 },
  text: { flexShrink: 1 },
});
