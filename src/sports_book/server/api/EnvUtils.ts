import { AppUtilsCore } from '@/common/AppUtilsCore';
import { AppConfig } from '@/common/config/AppConfig';
import { deviceFacts } from '@/common/device/deviceFacts';
import { PersistentStorage } from '@/common/storage/PersistentStorage';
import { AppStore } from '@/store/AppStore';

function storedAccount() {
  return [
    `username: ${PersistentStorage.getLastLoggedAccountUsername()}`,
    `account_id: ${PersistentStorage.getLastLoggedAccountId()}`,
    `authorized: ${PersistentStorage.getLastLoggedProfileStatus() || 'empty'}`,
  ];
}

function currentAccount() {
  const { app, sportsBook } = AppStore.staticGetState();
  if (!app.authenticated) return ['unauthorized'];
  const { username, user_id, personal_info } = sportsBook.profile;
  return [
    `username: ${username}`,
    `account_id: ${user_id}`,
    `full name: ${personal_info.first_name} ${personal_info.last_name}`,
  ];
}

function device() {
  const facts = deviceFacts();
  return [
    `application: ${facts.applicationName}, version: ${facts.appVersion}, system build: ${facts.buildNumber}`,
    `os: ${facts.systemName}, version: ${facts.systemVersion}`,
    `brand: ${facts.brand}, model: ${facts.model}, deviceId: ${facts.modelId}`,
    `device name: ${facts.deviceName}`,
    `memory: ${facts.totalMemory}, used: ${facts.usedMemory}`,
    `storage: ${facts.freeStorage}`,
    `uniqueId: ${PersistentStorage.cachedDeviceId}`,
    ...(AppUtilsCore.isPlatformAndroid ? [`details: ${facts.fingerprint}`] : []),
  ];
}

export class EnvUtils {
  static get appVersionPlusCapability() {
    return `${AppConfig.marketingVersion}.${AppConfig.capabilityNumber}`;
  }

  /** The account and device report attached to uploaded logs and support emails. */
  static extractEnvData(isFromStorage: boolean) {
    const lines: string[] = [];
    try {
      lines.push(...(isFromStorage ? storedAccount() : currentAccount()));
      lines.push(`version: ${this.appVersionPlusCapability}`, '', '=======', '');
      lines.push(...device());
    } catch {
      lines.push('', '', 'error in extractEnvData');
    }
    return lines.join('\n');
  }
}
