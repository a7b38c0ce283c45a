import { execFile } from 'node:child_process';
import { promisify } from 'node:util';

import { testClient } from './testClient';

const { server, core } = testClient({ events: 40 });

beforeAll(() => server.start());
afterAll(() => server.stop());

test('every picture that the feed and the permissions point to is served', async () => {
  const replies = JSON.stringify([server.config, server.day.events.map((event) => event.toWire(server.origin))]);
  const pictures = new Set(replies.match(/http:[^"]+\.webp/g));
  expect(pictures.size).toBeGreaterThan(20);
  for (const url of pictures) {
    const reply = await fetch(url);
    // A body that nobody reads keeps its socket, and so the process, alive.
    await reply.arrayBuffer();
    expect([url, reply.status]).toEqual([url, 200]);
  }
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
