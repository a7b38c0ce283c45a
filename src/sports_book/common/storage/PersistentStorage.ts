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
  // On iOS the protected store survives an uninstall, so clear the previous installation's tokens.
  storedAccount.resetAuthTokens();
  const token = AppUtilsCore.randomString(10);
  plainStore.set(INSTALL_TOKEN, token);
  return token;
}

const installation = {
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

// Not a spread: Babel would read the getters once and copy their values.
/** The single entry point to everything that survives a restart. */
export const PersistentStorage = Object.assign(installation, {
  ...plainStore,
  ...storedAccount,
  ...storedSettings,
  ...storedRecords,
  ...rawNativeFeedQueue,
});
