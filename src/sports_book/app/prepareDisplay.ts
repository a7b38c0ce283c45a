import { LogBox } from 'react-native';

import { DevConstants } from '@/common/config/DevConstants';
import { holdBootSplash } from '@/common/device/bootSplash';
import { installCoveredLayout } from '@/common/device/coveredLayout';
import { loadFonts } from '@/common/device/fonts';
import { keepWindowWidth } from '@/common/device/keepWindowWidth';
import { installLayoutEvents } from '@/common/device/layoutEvents';
import { installTextLayout } from '@/common/device/textLayout';

/** Setup needed before the first screen shows. Font loading starts here so that no service can delay it. */
export function prepareDisplay() {
  LogBox.ignoreLogs(['Battery state', 'ViewPropTypes']);
  LogBox.ignoreAllLogs(DevConstants.ignoreAllInAppLogs);
  holdBootSplash();
  keepWindowWidth();
  installTextLayout();
  installCoveredLayout();
  installLayoutEvents();
  // Start-up awaits the fonts before it hides the boot splash, and logs a failure there.
  loadFonts().catch(() => undefined);
}
