/*
 * Checks the two ways in which market changes reach an app: a poll that names the revisions it
 * holds, and frames pushed over a real WebSocket. The poll test keeps one growing list of
 * revisions, so each expectation depends on the syncs before it. The socket test reads frames in
 * order of arrival, so an extra or missing frame breaks the next read.
 */
import { on, once } from 'node:events';
import { deflateSync, inflateSync } from 'node:zlib';

import { WebSocket } from 'ws';

import { AdapterFeedDiffUpdate } from '@/model/feed/AdapterFeedDiffUpdate';
import type { PackedSubfeedRevision } from '@/server/api/CommonUtils';

import { testClient } from '../testClient';

const marketsOf = (updates: readonly { diff_data: readonly { market_fkey: string }[] }[]) =>
  updates.flatMap(({ diff_data }) => diff_data.map(({ market_fkey }) => market_fkey));

test('a sync returns every card, then only what has changed or is newly in view', async () => {
  const { server, core } = testClient({ events: 40 });
  const held: PackedSubfeedRevision[] = [];
  const sync = async (focus: object = {}) => {
    const meta = { packed_subfeed_revisions: held, focused_ticket_data: [], ...focus };
    // Code 3054 is neither of the single-list polls in `syncFeed`, so both lists come back at any
    // time.
    const slots = (await core('Public_Feed_Sync', { code: 3054, subfeed_meta: meta })).x_slots!;
    const updates = [...slots.prematchSubfeedsUpdate, ...slots.inplaySubfeedsUpdate];
    // Turns each update into the revision that the next sync declares: the markets are dropped and
    // the conflict key becomes a list. Without this, the second sync would return every card
    // again.
    held.push(
      ...updates.map(({ conflict_fkey, diff_data, ...update }) => ({ ...update, conflict_fkeys: [conflict_fkey] })),
    );
    return marketsOf(updates).sort();
  };
  const game = server.day.games[0]!;
  const keysOf = (player?: string) => game.markets.filter(({ plan }) => plan.player === player).map(({ key }) => key);

  expect(await sync()).toEqual(server.day.events.map(({ showcase }) => showcase.key).sort());
  expect(await sync()).toEqual([]);
  server.day.setMarketState(game.showcase, 'withdrawn');
  expect(await sync()).toEqual([game.showcase.key]);
  // The showcase is the first market without a player and is already held, so `slice(1)` leaves it
  // out.
  expect(await sync({ focused_conflict_fkey: game.key })).toEqual(keysOf().slice(1).sort());
  expect(await sync({ focused_player_fkey: game.players[0]!.key })).toEqual(keysOf(game.players[0]!.key).sort());
});

test.each([0, 701])('the socket pushes its topics and no others, in encoding %i', async (version) => {
  const { server } = testClient();
  await server.start();
  // Must come before the endpoint is read, since the URL's path decides whether frames are
  // compressed.
  server.configure({ torvel_protocol_version: version });
  const socket = new WebSocket(`${server.config.default_pdata.torvel_endpoint}?seq_no=0`, 'QUARN1.0');
  // Attached before the next await, so that frames are buffered from the start and the welcome is
  // not missed.
  const frames = on(socket, 'message');
  const next = async () => {
    const [frame, isBinary] = (await frames.next()).value!;
    expect(isBinary).toBe(true);
    return JSON.parse(String(version ? inflateSync(frame) : frame));
  };
  const nextMarkets = async () =>
    marketsOf(AdapterFeedDiffUpdate.decode((await next()).inplay_subfeeds_update.packed_subfeed_updates, 'frame'));
  const send = (name: string, fields: object) => {
    const bytes = Buffer.from(JSON.stringify({ commands: [{ name: `TCommand___${name}`, ...fields }] }));
    socket.send(version ? deflateSync(bytes) : bytes);
  };
  const [hoops, , soccer] = server.day.games.map(({ showcase }) => showcase);

  try {
    expect((await next()).message_name).toBe('Message_Welcome');
    send('Subscribe', { topic: '/v3/channel/101' });
    send('DeclareConnect', { packed_subfeed_revisions: [] });
    expect(await nextMarkets()).toEqual([hoops!.key]);
    // Both changes happen in one synchronous run and so share one push, from which the
    // unsubscribed soccer market must be missing.
    for (const market of [soccer!, hoops!]) server.day.moveOdds(market.proposals[0]!.wire.proposal_fkey, 333);
    expect(await nextMarkets()).toEqual([hoops!.key]);

    send('Unsubscribe', { topic: '/v3/channel/101' });
    send('Subscribe', { topic: '/v3/heartbeat' });
    send('Subscribe', { topic: '/v3/channel/301' });
    expect(await nextMarkets()).toEqual([soccer!.key]);
    // Ten seconds is the heartbeat period. A push sends a connection's markets before its beat,
    // which fixes the order of the next two reads.
    server.advance(10_000);
    expect(await nextMarkets()).not.toContain(hoops!.key);
    expect((await next()).message_name).toBe('Message_Heartbeat');

    server.feed.drop();
    await once(socket, 'close');
  } finally {
    await server.stop();
  }
});
