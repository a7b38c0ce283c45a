import { AppUtilsCore } from './AppUtilsCore';
import { ServerUIMode } from './codes/AppEnumerations';

let localMode: number | null = null;
let restrictionReason: string | null = null;

/** What the device's region allows as of the last location check, plus predicates for the server's UI mode. */
export const AppUIModesManager = {
  /** Both values come from the server; both are null when the region has no restriction. */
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
  /** No play at all. */
  get isDisabledMode() {
    return localMode === 15001;
  },
  /** No cash mode. */
  get isExcludedMode() {
    return localMode === 15002;
  },
  /** Cash bundles are unavailable in this mode and in `isTemporaryMode`. */
  get isPermanentMode() {
    return localMode === 15003;
  },
  get isTemporaryMode() {
    return localMode === 15004;
  },

  isServerFullUIModeEnabled: (mode?: ServerUIMode) => mode === ServerUIMode.CODE_300_FULL_UI_MODE,
  isServerIOSLightUIMode: (mode?: ServerUIMode) => mode === ServerUIMode.CODE_250_IOS_LIGHT_UI_MODE,
  isServerLightModeEnabled: (mode?: ServerUIMode) => mode === ServerUIMode.CODE_100_LIGHT_UI_MODE,
  /** Deliberately true on every Android phone, whatever the server says: it disables the cash shop there. */
  isServerAndroidModeEnabled: (_mode?: ServerUIMode) => AppUtilsCore.isPlatformAndroid,
};
