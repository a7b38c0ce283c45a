import { LogBox } from 'react-native';

import { DevConstants } from '@/common/config/DevConstants';
import { holdBootSplash } from '@/common/device/bootSplash';
import { loadFonts } from '@/common/device/fonts';
import { keepWindowWidth } from '@/common/device/keepWindowWidth';

/** What must be settled before the first screen is seen. The fonts wait for no service, so none can hold them up. */
export function prepareDisplay() {
  LogBox.ignoreLogs(['Battery state', 'ViewPropTypes']);
  LogBox.ignoreAllLogs(DevConstants.ignoreAllInAppLogs);
  holdBootSplash();
  keepWindowWidth();
  // The start-up waits for them before it lifts the boot splash, and logs a failure.
  loadFonts().catch(() => undefined);
}
