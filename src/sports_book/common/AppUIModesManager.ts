import { AppUtilsCore } from './AppUtilsCore';
import { ServerUIMode } from './codes/AppEnumerations';

let localMode: number | null = null;
let restrictionReason: string | null = null;

/** What the device's region allows, as of the last location check; and the tests of the server's UI mode. */
export const AppUIModesManager = {
  /** Both are the server's, for that region; null and null where it has no restriction. */
  setLocalAppUIMode(mode: number | null, reason: string | null) {
    localMode = mode;
    restrictionReason = reason;
  },
  get restrictionReason() {
    return restrictionReason;
  },
  get isDefaultMode() {
    return localMode === null;
  },
  /** No play at all: 15001, and any restriction that the app does not know. */
  get isDisabledMode() {
    return !(this.isDefaultMode || this.isExcludedMode || this.isPermanentMode || this.isTemporaryMode);
  },
  /** No cash mode. */
  get isExcludedMode() {
    return localMode === 15002;
  },
  /** No cash bundles, in this mode and the next. */
  get isPermanentMode() {
    return localMode === 15003;
  },
  get isTemporaryMode() {
    return localMode === 15004;
  },

  isServerFullUIModeEnabled: (mode?: ServerUIMode) => mode === ServerUIMode.CODE_300_FULL_UI_MODE,
  isServerIOSLightUIMode: (mode?: ServerUIMode) => mode === ServerUIMode.CODE_250_IOS_LIGHT_UI_MODE,
  isServerLightModeEnabled: (mode?: ServerUIMode) => mode === ServerUIMode.CODE_100_LIGHT_UI_MODE,
  /** On purpose true on every Android phone, whatever the server says: this keeps the cash shop off there. */
  isServerAndroidModeEnabled: (_mode?: ServerUIMode) => AppUtilsCore.isPlatformAndroid,
};
