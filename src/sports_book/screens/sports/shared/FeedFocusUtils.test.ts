import { TorvelProtocolVersion } from '@/common/codes/AppEnumerations';
import { TorvelBackend } from '@/server/live/TorvelBackend';
import { connectApp, finish } from '@test/connectApp';
import { feed, market, openStore, press } from '@test/fixtures/store';

import { FeedFocusUtils } from './FeedFocusUtils';

/** A socket that never opens. The client still tracks its topics. */
class SilentSocket {
  close() {}
}

const followedEvents = () =>
  TorvelBackend.activeSubscriptionsTopics.flatMap((topic) => /conflict\/(.+)/.exec(topic)?.[1] ?? []);

test('one event is subscribed at a time, besides those of the ticket; each opening loads the markets', async () => {
  const { calls } = await connectApp();
  Object.assign(globalThis, { WebSocket: SilentSocket });
  TorvelBackend.onDefaultTorvelEndpoint('ws://feed', '', TorvelProtocolVersion.CONST_0_PLAIN_TEXT_SERIALIZED_JSON);
  TorvelBackend.enableSubscribe();

  for (const conflict_fkey of ['A', 'B', 'B']) await finish(FeedFocusUtils.resetFocusedEvent({ conflict_fkey }));
  expect(followedEvents()).toEqual(['B']);
  expect(calls.filter(({ body }) => body?.includes('3061'))).toHaveLength(3);
  FeedFocusUtils.unsubscribeFromFocusedEvent();
  expect(followedEvents()).toEqual([]);

  await finish(FeedFocusUtils.resetFocusedEvent({ conflict_fkey: 'B' }));
  openStore();
  feed([market('Bm', 1, {})]);
  press('Bm1');
  FeedFocusUtils.unsubscribeFromFocusedEvent();
  expect(followedEvents()).toEqual(['B']);
});
