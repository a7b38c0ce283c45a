import { Linking } from 'react-native';

import { AppTheme } from '@/common/AppTheme';
import { AppUtilsCore } from '@/common/AppUtilsCore';
import { AppConfig } from '@/common/config/AppConfig';
import { isInAppBrowserAvailable, openInAppBrowser } from '@/common/device/inAppBrowser';

import { isUrlValid } from './isUrlValid';

/** Encodes the characters that a URL may not contain, without double-encoding existing escapes. */
const encodeOnce = (url: string) => encodeURI(url).replace(/%25([\da-f]{2})/gi, '%$1');

/** Opens the URL through the system; returns false when no app can open it. */
export async function openRemoteUrl(url: string) {
  try {
    if (!(await Linking.canOpenURL(url))) return false;
    await Linking.openURL(url);
    return true;
  } catch {
    return false;
  }
}

/** Opens a web page in the in-app browser if there is one. Never throws. */
export async function openUrlPreview(rawUrl: string) {
  if (!isUrlValid(rawUrl)) return;
  const url = rawUrl.trim();
  try {
    if (await isInAppBrowserAvailable()) {
      await openInAppBrowser(encodeOnce(url), { tint: AppTheme.colors.purple, bar: AppTheme.colors.white });
    } else {
      await openRemoteUrl(url);
    }
  } catch {
    // The user stays where they are and can press again.
  }
}

export async function openStorePage() {
  const { android, iosApp, iosWeb } = AppConfig.storePages;
  if (AppUtilsCore.isPlatformAndroid) await openRemoteUrl(android);
  else if (!(await openRemoteUrl(iosApp))) await openRemoteUrl(iosWeb);
}
