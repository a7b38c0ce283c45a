import { useIsFocused } from '@react-navigation/native';

import { useForegroundInterval } from './useForegroundInterval';

const PERIOD_MILLIS = 3_600_000;

/** Repeats the request of a day's data every hour and on each return to the foreground: the day may have changed. */
export const useReloadWhileOpen = (key: string, reload: () => void) =>
  useForegroundInterval(key, PERIOD_MILLIS, !useIsFocused(), reload);
