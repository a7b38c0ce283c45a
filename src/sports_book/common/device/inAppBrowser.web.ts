import type * as native from './inAppBrowser';

export const isInAppBrowserAvailable = async () => true;

export const openInAppBrowser: typeof native.openInAppBrowser = async (url) =>
  void window.open(url, '_blank', 'noopener');
