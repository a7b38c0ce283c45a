import { guarded } from '@/common/async/guarded';
import { DevConstants } from '@/common/config/DevConstants';
import { crashReporter } from '@/common/device/crashReporter';
import { SessionGuard } from '@/server/api/SessionGuard';

import { AppsflyerWrapper } from './AppsflyerWrapper';
import { MixPanelGeneral } from './MixPanelGeneral';
import { MixPanelWrapper } from './MixPanelWrapper';
import type { UserRecord } from './UserRecord';

async function identify(user: UserRecord) {
  const session = new SessionGuard();
  // A sign-in with saved tokens can be quicker than the client's start.
  await MixPanelWrapper.init();
  if (session.isCurrent) await MixPanelWrapper.setCustomerIdentifier(user);
  if (session.isCurrent) MixPanelGeneral.trackAppOpen();
}

/** Tells analytics, attribution and crash reports who the user is. Nobody waits for them, nor they for each other. */
export const Analytics = {
  init(user: UserRecord) {
    if (!DevConstants.isMixPanelDisabled) void guarded('Analytics.identify', () => identify(user));
    if (!DevConstants.isAppsflyerDisabled) {
      void guarded('AppsflyerWrapper.initUserData', () => AppsflyerWrapper.initUserData(user));
    }
    void guarded('crashReporter.setUser', () => crashReporter.setUser(user));
  },

  logOut() {
    MixPanelGeneral.logOut();
    void guarded('AppsflyerWrapper.forgetUser', AppsflyerWrapper.forgetUser);
    void guarded('crashReporter.close', () => {
      crashReporter.setUser(null);
      return crashReporter.close();
    });
  },
};
