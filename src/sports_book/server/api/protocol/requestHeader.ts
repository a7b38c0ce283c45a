/*
 * Builds the fields that identify the device, app, user and region. `ApiBase` calls this once per
 * exchange, so resends repeat these values.
 */
import { CommonLocationManager } from '@/common/CommonLocationManager';
import { DevConstants } from '@/common/config/DevConstants';
import { platformName } from '@/common/device/platform';
import { PersistentStorage } from '@/common/storage/PersistentStorage';
import { SocialUtils } from '@/model/social/SocialUtils';
import { EnvUtils } from '@/server/api/EnvUtils';
import { AppStore } from '@/store/AppStore';

/**
 * The `user_id` for which `auth_token` stays empty.
 */
const NO_USER = -1;

/** The header of both message protocols. It is repeated in the URL, so it must not contain secrets. */
export function requestHeader() {
  const { user_id } = AppStore.staticGetState().sportsBook.profile;
  // The `conn_id` of 0 is a placeholder: `ApiBase` overwrites it with its own counter before each
  // send.
  return {
    device_x_id: `${platformName}.${PersistentStorage.cachedDeviceId}`,
    app_x_version: EnvUtils.appVersionPlusCapability,
    app_install_token: PersistentStorage.cachedInstallToken,
    auth_token: user_id === NO_USER ? '' : SocialUtils.toValidUserFkey(user_id),
    conn_id: 0,
    platform: DevConstants.isDevMode ? 'dev' : 'prod',
    usa_state_code: CommonLocationManager.lastSetRegionCode,
    usa_state_code_source: CommonLocationManager.debugSourceInfo,
  };
}
