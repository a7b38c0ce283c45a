import { logFailure } from '@/common/async/logFailure';
import { DevConstants } from '@/common/config/DevConstants';
import { crashReporter } from '@/common/device/crashReporter';
import { SessionGuard } from '@/server/api/SessionGuard';

import { AppsflyerWrapper } from './AppsflyerWrapper';
import { MixPanelGeneral } from './MixPanelGeneral';
import { MixPanelWrapper } from './MixPanelWrapper';
import type { UserRecord } from './UserRecord';

async function identify(user: UserRecord) {
  const session = new SessionGuard();
  // A sign-in with saved tokens can finish before the analytics client has started.
  await MixPanelWrapper.init();
  if (session.isCurrent) await MixPanelWrapper.setCustomerIdentifier(user);
  if (session.isCurrent) MixPanelGeneral.trackAppOpen();
}

/** Identifies the user to analytics, attribution and crash reporting. The calls are independent and not awaited. */
export const Analytics = {
  init(user: UserRecord) {
    if (!DevConstants.isMixPanelDisabled) void logFailure('Analytics.identify', () => identify(user));
    if (!DevConstants.isAppsflyerDisabled) {
      void logFailure('AppsflyerWrapper.initUserData', () => AppsflyerWrapper.initUserData(user));
    }
    void logFailure('crashReporter.setUser', () => crashReporter.setUser(user));
  },

  logOut() {
    MixPanelGeneral.logOut();
    void logFailure('AppsflyerWrapper.forgetUser', AppsflyerWrapper.forgetUser);
    void logFailure('crashReporter.close', () => {
      crashReporter.setUser(null);
      return crashReporter.close();
    });
  },
};
