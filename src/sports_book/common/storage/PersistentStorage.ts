import { AppUtilsCore } from '@/common/AppUtilsCore';
import { getUniqueDeviceId } from '@/common/device/deviceIdentity';

import { plainStore } from './plainStore';
import { rawNativeFeedQueue } from './rawNativeFeedQueue';
import { storedAccount } from './storedAccount';
import { storedRecords } from './storedRecords';
import { storedSettings } from './storedSettings';

const INSTALL_TOKEN = '@installToken';

let installToken = 'unknown_install_token';
let deviceId = 'unknown_device_id';

function beginInstallation() {
  // On iOS the protected store outlives an uninstall, and with it the former installation's tokens.
  storedAccount.resetAuthTokens();
  const token = AppUtilsCore.randomString(10);
  plainStore.set(INSTALL_TOKEN, token);
  return token;
}

/** The one door to everything that survives a restart. Its subjects lie in storage/. */
export const PersistentStorage = {
  ...plainStore,
  ...storedAccount,
  ...storedSettings,
  ...storedRecords,
  ...rawNativeFeedQueue,

  /** Call it before tokens are loaded or saved. */
  async initOnStartup() {
    installToken = plainStore.get(INSTALL_TOKEN) || beginInstallation();
    deviceId = (await getUniqueDeviceId()) ?? deviceId;
  },
  get cachedInstallToken() {
    return installToken;
  },
  get cachedDeviceId() {
    return deviceId;
  },
};
