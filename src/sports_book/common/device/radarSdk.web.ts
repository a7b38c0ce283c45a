import { geolocation } from './geolocation.web';
import type { radarSdk as native } from './radarSdk';
import { simulatedLocation } from './simulatedLocation.web';

export const radarSdk: typeof native = {
  initialize() {},
  trackOnce: async () => ({
    status: 'SUCCESS',
    location: await geolocation.getPosition(),
    user: { state: { code: simulatedLocation.state } },
  }),
  setUser() {},
};
