import type { geolocation as native, LocationPermission } from './geolocation';
import { simulatedLocation } from './simulatedLocation.web';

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

export const geolocation: typeof native = {
  getPermission: async () => notGranted[simulatedLocation.access] ?? 'GRANTED_FOREGROUND',
  requestPermission() {
    if (simulatedLocation.access === 'unasked') simulatedLocation.access = 'granted';
    return geolocation.getPermission();
  },
  canAskAgain: async () => simulatedLocation.access !== 'blocked',
  async getPosition() {
    if (simulatedLocation.access === 'failing') throw new Error('The position is unavailable');
    return simulatedLocation.access === 'silent' ? new Promise(() => {}) : { latitude: 30.2672, longitude: -97.7431 };
  },
  /** Simulates a user who opens the settings, grants access and returns. */
  async openSettings() {
    setVisibility('hidden');
    simulatedLocation.access = 'granted';
    setVisibility('visible');
  },
};
