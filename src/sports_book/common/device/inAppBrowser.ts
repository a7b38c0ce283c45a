import { getCustomTabsSupportingBrowsersAsync, openBrowserAsync, WebBrowserPresentationStyle } from 'expo-web-browser';

import { platformName } from './platform';

/** An Android phone may have no browser that supports Custom Tabs. */
export const isInAppBrowserAvailable = async () =>
  platformName === 'ios' || (await getCustomTabsSupportingBrowsersAsync()).servicePackages.length > 0;

export async function openInAppBrowser(url: string, colors: { readonly tint: string; readonly bar: string }) {
  await openBrowserAsync(url, {
    controlsColor: colors.tint,
    // This option colours the toolbar on Android, and the bar behind the controls on iOS.
    toolbarColor: platformName === 'android' ? colors.tint : colors.bar,
    showTitle: true,
    enableDefaultShareMenuItem: true,
    enableBarCollapsing: true,
    presentationStyle: WebBrowserPresentationStyle.PAGE_SHEET,
    showInRecents: true,
  });
}
