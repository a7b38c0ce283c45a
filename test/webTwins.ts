// Importers are type-checked against X.ts only, although the browser and the unit tests run X.web.ts. This table makes
// the compiler check each twin. scripts/check-imports.mjs reports a pair that is missing from it.

type Twins<Native, Web extends Native> = [Native, Web];

export type WebTwins = [
  Twins<typeof import('@/common/device/analyticsSdk'), typeof import('@/common/device/analyticsSdk.web')>,
  Twins<typeof import('@/common/device/appleSignIn'), typeof import('@/common/device/appleSignIn.web')>,
  Twins<typeof import('@/common/device/attributionSdk'), typeof import('@/common/device/attributionSdk.web')>,
  Twins<typeof import('@/common/device/bootSplash'), typeof import('@/common/device/bootSplash.web')>,
  Twins<typeof import('@/common/device/clipboard'), typeof import('@/common/device/clipboard.web')>,
  Twins<typeof import('@/common/device/clipStyle'), typeof import('@/common/device/clipStyle.web')>,
  Twins<typeof import('@/common/device/crashReporter'), typeof import('@/common/device/crashReporter.web')>,
  Twins<typeof import('@/common/device/DatePicker'), typeof import('@/common/device/DatePicker.web')>,
  Twins<typeof import('@/common/device/deviceFacts'), typeof import('@/common/device/deviceFacts.web')>,
  Twins<typeof import('@/common/device/deviceIdentity'), typeof import('@/common/device/deviceIdentity.web')>,
  Twins<typeof import('@/common/device/exitApp'), typeof import('@/common/device/exitApp.web')>,
  Twins<typeof import('@/common/device/geolocation'), typeof import('@/common/device/geolocation.web')>,
  Twins<typeof import('@/common/device/googleSignIn'), typeof import('@/common/device/googleSignIn.web')>,
  Twins<typeof import('@/common/device/haptics'), typeof import('@/common/device/haptics.web')>,
  Twins<typeof import('@/common/device/inAppBrowser'), typeof import('@/common/device/inAppBrowser.web')>,
  Twins<typeof import('@/common/device/keepWindowWidth'), typeof import('@/common/device/keepWindowWidth.web')>,
  Twins<typeof import('@/common/device/network'), typeof import('@/common/device/network.web')>,
  Twins<typeof import('@/common/device/onBackButton'), typeof import('@/common/device/onBackButton.web')>,
  Twins<typeof import('@/common/device/platform'), typeof import('@/common/device/platform.web')>,
  Twins<typeof import('@/common/device/PullToRefresh'), typeof import('@/common/device/PullToRefresh.web')>,
  Twins<typeof import('@/common/device/purchases'), typeof import('@/common/device/purchases.web')>,
  Twins<typeof import('@/common/device/radarSdk'), typeof import('@/common/device/radarSdk.web')>,
  Twins<typeof import('@/common/device/randomUuid'), typeof import('@/common/device/randomUuid.web')>,
  Twins<typeof import('@/common/device/SafeAreaProvider'), typeof import('@/common/device/SafeAreaProvider.web')>,
  Twins<typeof import('@/common/device/secureStore'), typeof import('@/common/device/secureStore.web')>,
  Twins<typeof import('@/common/device/sha256'), typeof import('@/common/device/sha256.web')>,
  Twins<typeof import('@/common/device/Slider'), typeof import('@/common/device/Slider.web')>,
  Twins<typeof import('@/common/device/textLayout'), typeof import('@/common/device/textLayout.web')>,
  Twins<typeof import('@/common/device/textMessage'), typeof import('@/common/device/textMessage.web')>,
  Twins<typeof import('@/common/device/tracking'), typeof import('@/common/device/tracking.web')>,
  Twins<typeof import('@/common/device/WebPage'), typeof import('@/common/device/WebPage.web')>,
  Twins<typeof import('@/ui/modals/useScrollHandover'), typeof import('@/ui/modals/useScrollHandover.web')>,
];
