import type Sdk from 'react-native-radar';

import { AppConfig } from '@/common/config/AppConfig';
import { DevConstants } from '@/common/config/DevConstants';

import { geolocation } from './geolocation';

let started: typeof Sdk | undefined;

export const radarSdk = {
  /** The SDK is not loaded when the build has no key. */
  initialize() {
    const key = AppConfig.radarApiKey;
    if (started || !key) return;
    const sdk: typeof Sdk = require('react-native-radar').default;
    sdk.initialize(key);
    started = sdk;
  },
  /** Without the SDK this works only in development, where it returns the raw position for the local server. */
  async trackOnce(): Promise<object> {
    if (started) return started.trackOnce();
    if (!DevConstants.isDevMode) throw new Error('The location service has no key');
    return { status: 'SUCCESS', location: await geolocation.getPosition() };
  },
  setUser(userId: string, metadata: Readonly<Record<string, string | number>>) {
    started?.setUserId(userId);
    started?.setMetadata(metadata);
  },
};
