/*
 * Tests the avatar helpers: how a look is written into a preview URL, which page messages count as
 * an export, and how a status reply becomes the availability flag. The first two call pure
 * functions on tables of inputs. The last renders the hook against a mocked config and HTTP client
 * and waits for its settled state.
 */
import { renderHook, waitFor } from '@testing-library/react-native';

import { originOf } from '@/common/navigation/originOf';
import { HttpClient } from '@/server/api/http/HttpClient';
import { AppStore } from '@/store/AppStore';
import { SportsBookSelectors } from '@/store/selectors/SportsBookSelectors';
import { renderWithStore } from '@test/renderWithStore';

import { creatorUrl, exportedAvatarOf } from './avatarCreator';
import { withLook } from './avatarLook';
import { useRPMAvailability } from './useRPMAvailability';

// In the second row the old pose and expression are dropped, size=2 stays, and the empty new pose
// adds nothing, which leaves size=2&expression=sad. The last row shows that repose is not mistaken
// for pose, that its escaping survives and that the fragment stays last.
test.each([
  ['a.png', 'relaxed', 'lol', 'a.png?pose=relaxed&expression=lol'],
  ['a.png?pose=relaxed&size=2&expression=lol', '', 'sad', 'a.png?size=2&expression=sad'],
  ['a.png?pose=relaxed&blend=', '', '', 'a.png'],
  ['a.png?repose=a%2Cb#top', 'standing', '', 'a.png?repose=a%2Cb&pose=standing#top'],
])('the preview of %s with pose "%s" and expression "%s"', (url, pose, expression, expected) => {
  expect(withLook(url, { pose, expression })).toBe(expected);
});

describe("the creator's messages", () => {
  const data = { url: 'https://models.example/1.glb', userId: 'u1' };
  const message = (change = {}) =>
    JSON.stringify({ source: 'readyplayerme', eventName: 'v1.avatar.exported', data, ...change });
  const own = originOf(creatorUrl());

  test("an export counts only from the creator's own origin", () => {
    expect(exportedAvatarOf(message(), own)).toEqual(data);
    const { host, hostname } = new URL(own);
    // Each of these contains the creator's host, but as a subdomain prefix, as user info before
    // the @ or as a path. The real host is evil.example every time, so a mere text search would be
    // fooled.
    const others = [`http://${hostname}.evil.example`, `http://${host}@evil.example`, `http://evil.example/${own}`];
    for (const url of [...others, `http://${hostname}:1`, 'about:blank', '']) {
      expect(exportedAvatarOf(message(), originOf(url))).toBeNull();
    }
  });

  test.each([
    'ready',
    'null',
    message({ source: 'other' }),
    message({ eventName: 'v1.frame.ready' }),
    message({ data: { ...data, url: '' } }),
    message({ data: { url: data.url } }),
  ])('%s is ignored', (text) => expect(exportedAvatarOf(text, own)).toBeNull());
});

// An array has its own length and an object inherits toString, yet both give false: the reply must
// be a plain object and the member its own. The Error row makes the request reject.
test.each([
  ['online', { online: 'yes' }, true],
  ['online', { online: false }, false],
  ['online', { status: 'online' }, false],
  ['online', 'online', false],
  ['length', [1], false],
  ['toString', {}, false],
  ['online', new Error('time-out'), false],
])("the vendor's status, by the member %s of %j", async (member, data, isRPMAvailable) => {
  renderWithStore(null);
  // The spread runs before the one-time value is queued, so it still reads the real config through
  // the spy.
  jest.spyOn(SportsBookSelectors, 'getSportsBookConfig').mockReturnValueOnce({
    ...SportsBookSelectors.getSportsBookConfig(AppStore.staticGetState()),
    rpm_status_check_url: 'https://status.example',
    rpm_status_check_substring: member,
  });
  jest
    .spyOn(HttpClient, 'send')
    .mockImplementation(() => (data instanceof Error ? Promise.reject(data) : Promise.resolve({ status: 200, data })));
  const { result } = renderHook(useRPMAvailability);
  await waitFor(() => expect(result.current).toEqual({ isLoading: false, isRPMAvailable }));
});
