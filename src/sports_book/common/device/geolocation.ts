import {
  Accuracy,
  getCurrentPositionAsync,
  getForegroundPermissionsAsync,
  requestForegroundPermissionsAsync,
} from 'expo-location';
import { Linking } from 'react-native';

export type LocationPermission = 'GRANTED_FOREGROUND' | 'DENIED' | 'NOT_DETERMINED';

export interface Position {
  readonly latitude: number;
  readonly longitude: number;
}

const permissions = { granted: 'GRANTED_FOREGROUND', denied: 'DENIED', undetermined: 'NOT_DETERMINED' } as const;

/** The app requests foreground location only (see app.json). */
export const geolocation = {
  getPermission: async (): Promise<LocationPermission> => permissions[(await getForegroundPermissionsAsync()).status],
  requestPermission: async (): Promise<LocationPermission> =>
    permissions[(await requestForegroundPermissionsAsync()).status],
  /** False once the system no longer shows the permission prompt. */
  canAskAgain: async () => (await getForegroundPermissionsAsync()).canAskAgain,
  getPosition: async (): Promise<Position> => (await getCurrentPositionAsync({ accuracy: Accuracy.High })).coords,
  openSettings: () => Linking.openSettings(),
};
