import { AppConfig } from '@/common/AppConfig';
import { PersistentStorage } from '@/common/PersistentStorage';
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

export class EnvUtils {
  static get appVersionPlusCapability() {
    return `${AppConfig.marketingVersion}.${AppConfig.capabilityNumber}`;
  }

  /** The report that goes along with uploaded logs and with mails to the support. */
  static extractEnvData(isFromStorage: boolean) {
    const account = isFromStorage ? storedAccount() : currentAccount();
    return [...account, `version: ${this.appVersionPlusCapability}`, '', '=======', ''].join('\n');
  }
}
