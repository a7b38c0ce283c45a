import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';

/** When the screen last gained focus, by the device's clock. */
export function useLastFocusTime() {
  const [time, setTime] = useState(Date.now);
  useFocusEffect(useCallback(() => setTime(Date.now()), []));
  return time;
}
