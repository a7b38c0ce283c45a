import { execFile } from 'node:child_process';
import { promisify } from 'node:util';

import { buildValues } from '@test/buildValues';

import { phones } from './accounts/people';
import { deltaProfileOf, profileOf } from './accounts/profile';
import { View } from './social/View';
import { testClient } from './testClient';

// With a built app, an unknown page would be answered with the app.
const { server, core } = testClient({ events: 40, webFolder: 'nowhere' });

beforeAll(() => server.start());
afterAll(() => server.stop());

test('every picture and page that the settings, the feed and the profiles point to is served', async () => {
  const account = server.accounts.ofPhone(phones.veteran);
  const view = new View(server, server.community.memberOf(account));
  const records = JSON.stringify([
    Object.entries(buildValues).filter(([key]) => key.startsWith('APP_URL_')),
    server.config,
    server.day.events.map((event) => event.toWire(server.origin)),
    profileOf(account, server),
    deltaProfileOf(account, server),
    server.community.members.map((member) => view.user(member)),
  ]);
  const urls = [...new Set(records.match(/https?:[^"]+/g))].map((url) => new URL(url));
  expect(urls.length).toBeGreaterThan(50);
  const missing = [];
  for (const { href, hostname, pathname } of urls) {
    const { status, type } = await server.handle({ method: 'GET', url: pathname });
    // A page that lacks its token is a 404 too, but in HTML.
    if (hostname !== '127.0.0.1' || (status === 404 && type.startsWith('text/plain'))) missing.push(href);
  }
  expect(missing).toEqual([]);
});

test('a fault affects only matching requests, the given number of times', async () => {
  server.faults.add({ kind: 'error', code: 40791, on: 'Ping', times: 2 });
  const errors = [];
  for (const name of ['Get_Public_Fantasy_Feed_Snapshot', 'Ping', 'Ping', 'Ping'])
    errors.push((await core(name)).result.error);
  const repeat = expect.objectContaining({ errorCode: 40791, incidentTag: expect.stringMatching(/./) });
  expect(errors).toEqual([null, repeat, repeat, null]);

  server.faults.add({ kind: 'lostRequest' });
  await expect(fetch(server.origin)).rejects.toThrow('fetch failed');
});

test('the server runs as a standalone process and reports a port that is in use', async () => {
  const { port } = new URL(server.origin);
  const run = promisify(execFile)(process.execPath, ['--import=tsx', `${__dirname}/main.ts`], {
    env: { ...process.env, PORT: port },
  });
  await expect(run).rejects.toMatchObject({ code: 1, stderr: expect.stringMatching(`^Port ${port} is in use`) });
});
