export const isInAppBrowserAvailable = async () => true;

export async function openInAppBrowser(url: string) {
  window.open(url, '_blank', 'noopener');
}
