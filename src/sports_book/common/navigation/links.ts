import { Linking } from 'react-native';

import { AppTheme } from '@/common/AppTheme';
import { AppUtilsCore } from '@/common/AppUtilsCore';
import { AppConfig } from '@/common/config/AppConfig';
import { isInAppBrowserAvailable, openInAppBrowser } from '@/common/device/inAppBrowser';

import { isUrlValid } from './isUrlValid';

/** Encodes what an address may not hold, and leaves alone the escapes that it has already. */
const encodeOnce = (url: string) => encodeURI(url).replace(/%25([\da-f]{2})/gi, '%$1');

/** Hands the address to the system; false when nothing there opens it. */
export async function openRemoteUrl(url: string) {
  try {
    if (!(await Linking.canOpenURL(url))) return false;
    await Linking.openURL(url);
    return true;
  } catch {
    return false;
  }
}

/** Shows a web page without leaving the app, where the phone can. Never fails. */
export async function openUrlPreview(address: string) {
  if (!isUrlValid(address)) return;
  const url = address.trim();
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
