import { LogBox } from 'react-native';

import { DevConstants } from '@/common/DevConstants';
import { holdBootSplashDuring } from '@/common/device/bootSplash';
import { loadFonts } from '@/common/device/fonts';
import { Logger } from '@/common/Logger';

/** What must be settled before the first screen is seen. The fonts wait for no service, so none can hold them up. */
export function prepareDisplay() {
  LogBox.ignoreLogs(['Battery state', 'ViewPropTypes']);
  LogBox.ignoreAllLogs(DevConstants.ignoreAllInAppLogs);
  void holdBootSplashDuring(loadFonts().catch((error) => Logger.warnHandledAny('loadFonts', error)));
}
