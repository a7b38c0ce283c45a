import { geolocation } from './geolocation.web';
import { playedLocation } from './playedLocation.web';
import type { radarSdk as onThePhone } from './radarSdk';

export const radarSdk: typeof onThePhone = {
  initialize() {},
  trackOnce: async () => ({
    status: 'SUCCESS',
    location: await geolocation.getPosition(),
    user: { state: { code: playedLocation.state } },
  }),
  setUser() {},
};
