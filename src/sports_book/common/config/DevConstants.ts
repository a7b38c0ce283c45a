/*
 * Holds the development switches and gives the app read-only access to them. Values are edited in
 * `settings` and reach callers through static getters. All but two of these consult `isDevMode`
 * and fall back to false, an empty string or 0 outside development. `ignoreAllInAppLogs` returns
 * its setting in every environment, and `enableProfileSelect` depends on `AppConfig` alone.
 */
import { AppConfig } from './AppConfig';

/** Edit these while developing. Outside development, all except the first are ignored. */
const settings = {
  _ignoreAllInAppLogs: false,
  _devDontSendSms: false,
  _purchaseTestScenario: 0, // none
  _disableMixPanel: false,
  _disableAppsflyer: false,
  _disableVerifyIdentity: false,
  _isAnyNumberEnterEnabled: false,
  _disableLocationVerification: false,
  // A region code overrides the detected one; "error" makes that check fail; an empty string overrides nothing.
  _legacyIPDetectedState: 'CA',
  _legacyGeoDetectedState: 'CA',
  _radarDetectedState: '',
};

export class DevConstants {
  /**
   * Computed once, when the class is loaded, so it keeps the mode that the app started in.
   */
  private static readonly _isDevMode = AppConfig.env === 'development';

  static get isDevMode() {
    // Compares the mode at load time with the current one. A getter that consults `isDevMode`
    // therefore throws too if the environment has changed since.
    if (this._isDevMode !== (AppConfig.env === 'development')) {
      throw new Error(
        "Environment mismatch. You're trying to use different environment in different mode. i.e. Quarn (dev) + _isDevMode=false or vice-versa",
      );
    }
    return this._isDevMode;
  }

  static get enableProfileSelect() {
    // Staging with no default server gives true, while staging with "local" gives false.
    return AppConfig.env !== 'production' && !AppConfig.defaultServerCode;
  }
  static get enforceLegacyIPDetectedState() {
    return this.isDevMode ? settings._legacyIPDetectedState : '';
  }
  static get enforceLegacyGeoDetectedState() {
    return this.isDevMode ? settings._legacyGeoDetectedState : '';
  }
  static get enforceRadarDetectedState() {
    return this.isDevMode ? settings._radarDetectedState : '';
  }
  static get ignoreAllInAppLogs() {
    return settings._ignoreAllInAppLogs;
  }
  static get isAnyNumberEnterEnabled() {
    return this.isDevMode && settings._isAnyNumberEnterEnabled;
  }
  static get disabledLocationVerification() {
    return this.isDevMode && settings._disableLocationVerification;
  }
  static get isAppsflyerDisabled() {
    return this.isDevMode && settings._disableAppsflyer;
  }
  static get isVerifyIdentityDisabled() {
    return this.isDevMode && settings._disableVerifyIdentity;
  }
  static get isMixPanelDisabled() {
    return this.isDevMode && settings._disableMixPanel;
  }
  static get devDontSendSms() {
    return this.isDevMode && settings._devDontSendSms;
  }
  static get purchaseTestScenario() {
    return this.isDevMode ? settings._purchaseTestScenario : 0;
  }
}
