import { useEffect, useEffectEvent } from 'react';
import { StyleSheet } from 'react-native';

import { TimeUtils } from '@/common/time/TimeUtils';
import { AppUtils } from '@/store/AppUtils';
import { useCountdownTimer } from '@/ui/hooks/useCountdownTimer';
import { Text } from '@/ui/text/Text';

function timeLeftText(millis: number) {
  const left = TimeUtils.getMillsDuration(millis);
  const days = Math.floor(left.asDays());
  return days === 0 ? left.format('HH:mm:ss') : `${days} ${AppUtils.pluraliseS(days, 'day')}`;
}

interface Props {
  readonly endTime: number;
  /** Called when the countdown ends, or at once if `endTime` has passed. */
  readonly onExpire: () => void;
}

/** Separate from its row, so that a tick re-renders only this text. */
export function ChatCountdown({ endTime, onExpire }: Props) {
  const [timeLeft, start, , isRunning] = useCountdownTimer(timeLeftText);
  const expire = useEffectEvent(onExpire);

  useEffect(() => start(endTime), [start, endTime]);
  useEffect(() => {
    if (!isRunning && endTime <= Date.now()) expire();
  }, [isRunning, endTime]);

  return (
    <Text size={12} weight="bold" color="secondaryParagraph" style={styles.digits}>
      Chat expires in{' '}
      <Text size={12} weight="bold">
        {timeLeft}
      </Text>
    </Text>
  );
}

const styles = StyleSheet.create({ digits: { fontVariant: ['tabular-nums'] } });
