import { getAndroidId, getIosIdForVendorAsync } from 'expo-application';
import { initialWindowMetrics } from 'react-native-safe-area-context';

import { platformName } from './platform';

/** Only iPhones without a home button have a bottom inset. */
export const isNotchedIphone = platformName === 'ios' && (initialWindowMetrics?.insets.bottom ?? 0) > 0;

/** Null on an iPhone that has not been unlocked since it was switched on. */
export const getUniqueDeviceId = async (): Promise<string | null> =>
  platformName === 'android' ? getAndroidId() : getIosIdForVendorAsync();
