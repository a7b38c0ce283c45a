import { Linking } from 'react-native';

import { isInAppBrowserAvailable, openInAppBrowser } from '@/common/device/inAppBrowser';

import { openStorePage, openUrlPreview } from './links';

jest.mock('@/common/device/inAppBrowser');
const canOpen = jest.spyOn(Linking, 'canOpenURL');
const openInSystem = jest.spyOn(Linking, 'openURL');

beforeEach(() => {
  jest.resetAllMocks();
  jest.mocked(isInAppBrowserAvailable).mockResolvedValue(true);
  canOpen.mockResolvedValue(true);
  openInSystem.mockResolvedValue(undefined);
});

test('a page opens in the app, with its URL encoded exactly once', async () => {
  await openUrlPreview(' https://a.example/x%20y z?off=5%&é#top ');
  expect(openInAppBrowser).toHaveBeenCalledWith('https://a.example/x%20y%20z?off=5%25&%C3%A9#top', expect.anything());
});

test.each(['example', 'https://localhost', 'intent://x#https://a.example'])('"%s" opens nothing', async (url) => {
  await openUrlPreview(url);
  expect(openInAppBrowser).not.toHaveBeenCalled();
  expect(openInSystem).not.toHaveBeenCalled();
});

test('without an in-app browser the system gets the URL unchanged, and may fail', async () => {
  jest.mocked(isInAppBrowserAvailable).mockResolvedValue(false);
  openInSystem.mockRejectedValue(new Error('refused'));
  await openUrlPreview('https://a.example/x y');
  expect(openInSystem).toHaveBeenCalledWith('https://a.example/x y');
});

test("falls back to the store's web page when the store app does not open", async () => {
  await openStorePage();
  canOpen.mockImplementation(async (url) => url.startsWith('http:'));
  await openStorePage();
  expect(openInSystem.mock.calls.map(([url]) => url.split(':')[0])).toEqual(['itms-apps', 'http']);
});
