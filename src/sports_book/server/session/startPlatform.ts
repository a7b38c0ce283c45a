import { StatusBar } from 'react-native';

import { AppTheme } from '@/common/AppTheme';
import { AppUtilsCore } from '@/common/AppUtilsCore';
import { guarded } from '@/common/async/guarded';
import { within } from '@/common/async/within';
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

/** How long a step is waited for by the one that would like to come after it. */
const PATIENCE_MILLIS = 3000;

function styleStatusBar() {
  StatusBar.setBarStyle('light-content');
  if (AppUtilsCore.isPlatformAndroid) StatusBar.setBackgroundColor(AppTheme.colors.purple);
}

async function startAttribution() {
  if (DevConstants.isAppsflyerDisabled) return;
  await within(PATIENCE_MILLIS, guarded('AppsflyerAttribution.init', AppsflyerAttribution.init));
  await AppsflyerWrapper.init();
}

/** Each service starts on its own, so that none can hold up or fail another. Completes when the boot splash has gone. */
export async function startPlatform() {
  Logger.init();
  DeviceUptimeClock.init();
  void guarded('crashReporter.init', () => crashReporter.init(RootNavigation.navigationRef));
  void guarded('styleStatusBar', styleStatusBar);
  await within(PATIENCE_MILLIS, guarded('loadFonts', loadFonts));
  await guarded('hideBootSplash', hideBootSplash);
  // Their SDKs are evaluated while the first request is on its way.
  setTimeout(() => {
    void MixPanelWrapper.init();
    void guarded('startAttribution', startAttribution);
  });
}
