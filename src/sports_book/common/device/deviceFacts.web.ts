import { buildValue } from './buildValues';
import type * as native from './deviceFacts';
import { platformName } from './platform';

export const deviceFacts: typeof native.deviceFacts = () => ({
  applicationName: 'Quarn',
  appVersion: buildValue('APP_MARKETING_VERSION') ?? null,
  buildNumber: null,
  systemName: platformName,
  systemVersion: null,
  brand: null,
  model: 'browser',
  modelId: null,
  deviceName: null,
  totalMemory: null,
  usedMemory: null,
  freeStorage: null,
  fingerprint: null,
});
