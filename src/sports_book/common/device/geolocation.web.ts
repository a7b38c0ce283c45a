import type { geolocation as onThePhone, LocationPermission } from './geolocation';
import { playedLocation } from './playedLocation.web';

const notGranted: Readonly<Record<string, LocationPermission>> = {
  unasked: 'NOT_DETERMINED',
  denied: 'DENIED',
  blocked: 'DENIED',
};

function setVisibility(value: DocumentVisibilityState) {
  Object.defineProperty(document, 'visibilityState', { value, configurable: true });
  document.dispatchEvent(new Event('visibilitychange'));
  Reflect.deleteProperty(document, 'visibilityState');
}

export const geolocation: typeof onThePhone = {
  getPermission: async () => notGranted[playedLocation.access] ?? 'GRANTED_FOREGROUND',
  requestPermission() {
    if (playedLocation.access === 'unasked') playedLocation.access = 'granted';
    return geolocation.getPermission();
  },
  canAskAgain: async () => playedLocation.access !== 'blocked',
  async getPosition() {
    if (playedLocation.access === 'failing') throw new Error('The position is unavailable');
    return playedLocation.access === 'silent' ? new Promise(() => {}) : { latitude: 30.2672, longitude: -97.7431 };
  },
  /** Plays a user who leaves the app, allows the access and comes back. */
  async openSettings() {
    setVisibility('hidden');
    playedLocation.access = 'granted';
    setVisibility('visible');
  },
};
