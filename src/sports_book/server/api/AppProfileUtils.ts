import { AppConfig } from '@/common/config/AppConfig';
import { DevConstants } from '@/common/config/DevConstants';
import { PersistentStorage } from '@/common/storage/PersistentStorage';

import { CoreApiUrlManager } from './CoreApiUrlManager';
import { type AppProfile, builtInProfiles, devProfile, parseProfiles, prodProfile } from './profiles/AppProfile';

const withCode = (profiles: readonly AppProfile[], code: string) =>
  profiles.find((profile) => profile.appProfileCode.toLowerCase() === code.toLowerCase());

function profileAtStart() {
  if (AppConfig.env === 'production') return prodProfile();
  const profiles = builtInProfiles();
  const [storedCode] = DevConstants.isDevMode ? PersistentStorage.loadAuthTokens() : [];
  return (
    withCode(profiles, AppConfig.defaultServerCode ?? '') ??
    profiles.find((profile) => profile.appProfileCode === storedCode) ??
    prodProfile()
  );
}

/** Which servers the app talks to. Only a development build has a choice. */
export class AppProfileUtils {
  private static selected: AppProfile | undefined;

  static get current() {
    return (this.selected ??= profileAtStart());
  }

  static get coreServerBaseUrl() {
    return this.current.base_url;
  }

  static get socialServerBaseUrl() {
    return this.current.social_server_base_url || this.current.base_url;
  }

  static get coreServerVisualName() {
    return this.current.visualName;
  }

  static get coreServerProfileCode() {
    return this.current.appProfileCode;
  }

  static get coreServerClientId() {
    return this.current.client_id;
  }

  static get coreServerClientSecret() {
    return this.current.client_secret;
  }

  static get injectedDelayToAllServers() {
    return this.current.inject_network_delay_in_millis;
  }

  static get isSocialNasty() {
    return this.current.inject_social_nasty;
  }

  static getSavedAppProfiles() {
    return parseProfiles(PersistentStorage.getSavedAppProfiles());
  }

  static getAllAppProfiles() {
    return [...builtInProfiles(), ...this.getSavedAppProfiles()];
  }

  static getAppProfileState(code: string) {
    return (DevConstants.isDevMode && withCode(this.getAllAppProfiles(), code)) || prodProfile();
  }

  /** A non-production build with a default server always uses that server and ignores `code`. */
  static selectCurrentAppProfile(code: string) {
    if (AppConfig.env !== 'production' && AppConfig.defaultServerCode) {
      this.selected = withCode(this.getAllAppProfiles(), AppConfig.defaultServerCode) ?? prodProfile();
      return;
    }
    this.selected = this.getAppProfileState(code);
    const { base_url } = this.selected;
    if (DevConstants.isDevMode) CoreApiUrlManager.setLastKnownUrls(base_url, base_url, '', 'profileChange');
  }

  static addNewAppProfile(useProductionCredentials: boolean, fields: Partial<AppProfile>): AppProfile {
    const profile = { ...(useProductionCredentials ? prodProfile() : devProfile()), ...fields };
    PersistentStorage.setSavedAppProfiles(JSON.stringify([...this.getSavedAppProfiles(), profile]));
    return profile;
  }
}
