import { StatusBar } from 'react-native';

import { AppTheme } from '@/common/AppTheme';
import { AppUtilsCore } from '@/common/AppUtilsCore';
import { logFailure } from '@/common/async/logFailure';
import { resultWithin } from '@/common/async/resultWithin';
import { DevConstants } from '@/common/config/DevConstants';
import { hideBootSplash } from '@/common/device/bootSplash';
import { crashReporter } from '@/common/device/crashReporter';
import { loadFonts } from '@/common/device/fonts';
import { Logger } from '@/common/Logger';
import { RootNavigation } from '@/common/navigation/RootNavigation';
import { DeviceUptimeClock } from '@/common/time/DeviceUptimeClock';
import { AppsflyerAttribution } from '@/server/analytics/AppsflyerAttribution';
import { AppsflyerWrapper } from '@/server/analytics/AppsflyerWrapper';
import { MixPanelWrapper } from '@/server/analytics/MixPanelWrapper';

/** The longest that a start-up step may delay the next one. */
const STEP_TIMEOUT_MILLIS = 3000;

function styleStatusBar() {
  StatusBar.setBarStyle('light-content');
  if (AppUtilsCore.isPlatformAndroid) StatusBar.setBackgroundColor(AppTheme.colors.purple);
}

async function startAttribution() {
  if (DevConstants.isAppsflyerDisabled) return;
  await resultWithin(STEP_TIMEOUT_MILLIS, logFailure('AppsflyerAttribution.init', AppsflyerAttribution.init));
  await AppsflyerWrapper.init();
}

/** Starts each service independently, so none can block or fail another. Resolves once the boot splash is hidden. */
export async function startPlatform() {
  Logger.init();
  DeviceUptimeClock.init();
  void logFailure('crashReporter.init', () => crashReporter.init(RootNavigation.navigationRef));
  void logFailure('styleStatusBar', styleStatusBar);
  await resultWithin(STEP_TIMEOUT_MILLIS, logFailure('loadFonts', loadFonts));
  await logFailure('hideBootSplash', hideBootSplash);
  // Deferred, so that these SDKs are evaluated while the first request is in flight.
  setTimeout(() => {
    void MixPanelWrapper.init();
    void logFailure('startAttribution', startAttribution);
  });
}
