// The fakes of native modules, by the name that a library asks for. A module that is not listed does not exist.
import { createHash, randomUUID } from 'node:crypto';

import { withNoOps, type Untyped } from './Engine';
import { WINDOW } from './Views';

export type Platform = 'ios' | 'android';

const withConstants = (constants: object, members = {}) =>
  withNoOps({ ...constants, ...members, getConstants: () => constants });

const INSETS = { ios: { top: 47, bottom: 34, left: 0, right: 0 }, android: { top: 24, bottom: 48, left: 0, right: 0 } };

const POSITION = { latitude: 36.7, longitude: -119.8 };

/** React Native modules whose results the app does not use. */
const NO_OP_MODULES = `
  ImageLoader KeyboardObserver LinkingManager SoundManager Vibration
  RNSModule RNSVGRenderableModule RNSVGSvgViewModule
  RNCWebViewModule RNCDatePicker RNCMaterialDatePicker RNCTimePicker RNCMaterialTimePicker
  NitroModules NativeReactNativeFeatureFlagsCxx`;

/** An animation of React Native's own native driver jumps to its end. One that repeats never ends. */
const nativeAnimated = withNoOps({
  startAnimatingNode(_id: number, _node: number, { iterations, toValue }: Untyped, onEnd: Untyped) {
    if (iterations === 1) setTimeout(() => onEnd({ finished: true, value: toValue }), 50);
  },
});

/** Modules that a library gets from `TurboModuleRegistry` or `NativeModules`. */
export function reactNativeModules(platform: Platform, breadcrumbs: object[]): Record<string, Untyped> {
  const screen = { ...WINDOW, scale: 3, fontScale: 1 };
  const reactNativeVersion = { major: 0, minor: 86, patch: 3 };
  const no = (callback: Untyped) => callback(false);
  return {
    ...Object.fromEntries(
      NO_OP_MODULES.trim()
        .split(/\s+/)
        .map((name) => [name, withNoOps()]),
    ),
    PlatformConstants: withConstants({ reactNativeVersion, osVersion: '18.0', Version: 35, isTesting: false }),
    DeviceInfo: withConstants({ Dimensions: { window: screen, screen } }),
    SourceCode: withConstants({ scriptURL: 'file:///app/main.jsbundle' }),
    I18nManager: withConstants({ isRTL: false }),
    AppState: withConstants({ initialAppState: 'active' }),
    Appearance: withNoOps({ getColorScheme: () => 'dark' }),
    StatusBarManager: withConstants({ HEIGHT: INSETS[platform].top, DEFAULT_BACKGROUND_COLOR: 0 }),
    AccessibilityInfo: withNoOps({ isReduceMotionEnabled: no, isTouchExplorationEnabled: no }),
    AccessibilityManager: withNoOps({ getCurrentReduceMotionState: no, getCurrentVoiceOverState: no }),
    NativeAnimatedModule: nativeAnimated,
    NativeAnimatedTurboModule: nativeAnimated,
    NativeMicrotasksCxx: { queueMicrotask },
    NativeIdleCallbacksCxx: { requestIdleCallback: setImmediate, cancelIdleCallback: clearImmediate },
    RNCSafeAreaContext: withConstants({
      initialWindowMetrics: { frame: { x: 0, y: 0, ...WINDOW }, insets: INSETS[platform] },
    }),
    KeyboardController: withConstants(
      { keyboardBorderRadius: 0 },
      { viewPositionInWindow: async () => ({ x: 0, y: 0 }) },
    ),
    RNGoogleSignin: withConstants({}),
    RNSentry: withNoOps({
      initNativeSdk: async () => true,
      addBreadcrumb: (breadcrumb: object) => breadcrumbs.push(breadcrumb),
      initNativeReactNavigationNewFrameTracking: async () => {},
    }),
    RNRadar: withNoOps({ trackOnce: async () => ({ status: 'SUCCESS', location: POSITION }) }),
    RNAppsFlyer: withNoOps(),
    PCAppsFlyer: withNoOps(),
    MixpanelReactNative: withNoOps({ identify: async () => {} }),
  };
}

/** A store that takes every payment. It sends no events, so the app learns of a purchase from the request's answer. */
function appStore() {
  const finished = async () => true;
  return {
    initConnection: async () => true,
    getAvailableItems: async () => [],
    fetchProducts: async () => [],
    requestPurchase: async ({ skus, request }: Untyped) => ({
      productId: skus?.[0] ?? request.apple.sku,
      transactionId: randomUUID(),
      purchaseToken: randomUUID(),
      transactionDate: Date.now(),
    }),
    finishTransaction: finished,
    consumePurchaseAndroid: finished,
  };
}

/** Modules that a library gets from Expo's `requireNativeModule`. */
export function expoModules(extra: object, secrets: Map<string, string>): Record<string, object> {
  const granted = async () => ({ status: 'granted', granted: true, canAskAgain: true });
  const fonts: string[] = [];
  const store = (value: string, key: string) => void secrets.set(key, value);
  return {
    AppExit: {},
    ExponentConstants: { manifest: { extra } },
    ExpoAppleAuthentication: {},
    ExpoApplication: { androidId: 'a1b2c3', getIosIdForVendorAsync: async () => randomUUID() },
    ExpoAsset: { downloadAsync: async (url: string) => url },
    ExpoClipboard: { setStringAsync: async () => true, getStringAsync: async () => '' },
    ExpoCryptoAES: { EncryptionKey: class {}, SealedData: class {} },
    ExpoCrypto: {
      randomUUID,
      digestStringAsync: async (_: string, text: string) => createHash('sha256').update(text).digest('hex'),
    },
    ExpoDevice: {},
    ExpoFontLoader: { getLoadedFonts: () => fonts, loadAsync: async (name: string) => void fonts.push(name) },
    ExpoFontUtils: {},
    ExpoHaptics: { impactAsync: async () => {}, performHapticsAsync: async () => {} },
    ExpoIap: appStore(),
    ExpoImage: { Image: class {} },
    ExpoLocation: {
      getForegroundPermissionsAsync: granted,
      requestForegroundPermissionsAsync: granted,
      getCurrentPositionAsync: async () => ({ coords: POSITION }),
    },
    ExpoSecureStore: {
      getValueWithKeySync: (key: string) => secrets.get(key) ?? null,
      getValueWithKeyAsync: async (key: string) => secrets.get(key) ?? null,
      setValueWithKeySync: store,
      setValueWithKeyAsync: async (value: string, key: string) => store(value, key),
      deleteValueWithKeyAsync: async (key: string) => void secrets.delete(key),
    },
    ExpoSplashScreen: { preventAutoHideAsync: async () => true, setOptions() {}, hide() {} },
    ExpoStoreReview: { isAvailableAsync: async () => true, requestReview: async () => {} },
    ExpoTrackingTransparency: { getPermissionsAsync: granted, requestPermissionsAsync: granted },
    ExpoWebBrowser: {},
    FileSystem: { FileSystemFile: class {}, FileSystemDirectory: class {} },
  };
}

/** The key-value store, a Nitro module. Unlike the browser's, it returns a value only as the type it was stored as. */
export function nitroModules(values: Map<string, unknown>) {
  const read = (type: string) => (key: string) => (typeof values.get(key) === type ? values.get(key) : undefined);
  const store = withNoOps({
    getString: read('string'),
    getNumber: read('number'),
    getBoolean: read('boolean'),
    getAllKeys: () => [...values.keys()],
    contains: (key: string) => values.has(key),
    set: (key: string, value: unknown) => values.set(key, value),
    remove: (key: string) => values.delete(key),
  });
  return withNoOps({
    version: require('react-native-nitro-modules/package.json').version,
    box: () => ({ REANIMATED_MAGIC_KEY: true, unbox: () => withNoOps() }),
    createHybridObject: () => withNoOps({ createMMKV: () => store }),
  });
}
