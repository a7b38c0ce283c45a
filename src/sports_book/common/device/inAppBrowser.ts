import { getCustomTabsSupportingBrowsersAsync, openBrowserAsync, WebBrowserPresentationStyle } from 'expo-web-browser';

import { platformName } from './platform';

/** An Android phone may have no browser that lends its tabs to apps. */
export const isInAppBrowserAvailable = async () =>
  platformName === 'ios' || (await getCustomTabsSupportingBrowsersAsync()).servicePackages.length > 0;

export async function openInAppBrowser(url: string, colors: { readonly tint: string; readonly bar: string }) {
  await openBrowserAsync(url, {
    controlsColor: colors.tint,
    // One setting for two things: the toolbar on Android, the bar behind the controls on iOS.
    toolbarColor: platformName === 'android' ? colors.tint : colors.bar,
    showTitle: true,
    enableDefaultShareMenuItem: true,
    enableBarCollapsing: true,
    presentationStyle: WebBrowserPresentationStyle.PAGE_SHEET,
    showInRecents: true,
  });
}
