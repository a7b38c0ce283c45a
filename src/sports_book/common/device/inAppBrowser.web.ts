import type * as onThePhone from './inAppBrowser';

export const isInAppBrowserAvailable = async () => true;

export const openInAppBrowser: typeof onThePhone.openInAppBrowser = async (url) =>
  void window.open(url, '_blank', 'noopener');
