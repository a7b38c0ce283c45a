import { AppUtilsCore } from '@/common/AppUtilsCore';
import * as facts from '@/common/device/deviceFacts';
import { keyValueStore } from '@/common/device/keyValueStore';
import { EnvUtils } from '@/server/api/EnvUtils';
import { connectApp, finish } from '@test/connectApp';

import { LogUploader } from './LogUploader';
import { LogUploaderPersistentStorage } from './LogUploaderPersistentStorage';

const PREFIX = 'LOG_ENTRY_DATA_PREFIX_';
const storedLines = () =>
  Object.fromEntries(
    keyValueStore
      .getAllKeys()
      .filter((key) => key.startsWith(PREFIX))
      .map((key) => [key.slice(PREFIX.length), keyValueStore.getString(key)]),
  );
const pass = (millis: number) => finish(AppUtilsCore.sleep(millis));

beforeEach(() => {
  jest.restoreAllMocks();
  keyValueStore.clearAll();
});

test.each([
  [100, 400, 295],
  [20000, 3, 3],
  [20000, 5, 4],
])('of lines of %d characters, %d queued, a snippet takes %d', (length, queued, taken) => {
  const queue = new LogUploaderPersistentStorage();
  for (let line = 0; line < queued; line++) queue.append('x'.repeat(length));
  const [count, text] = queue.getNextSnippetForUpload();
  expect([count, text.length]).toEqual([taken, taken * (length + 2) - 2]);
});

test('stored lines come first, in the order of their numbers, and none is overwritten', () => {
  for (const number of [10, 0, 9]) keyValueStore.set(PREFIX + number, `old ${number}`);
  const queue = new LogUploaderPersistentStorage();
  queue.append('early');
  queue.init();
  queue.append('late');
  expect(queue.getNextSnippetForUpload()).toEqual([5, 'old 0\r\nold 9\r\nold 10\r\nearly\r\nlate']);
  queue.removeOldest(2);
  expect(storedLines()).toEqual({ 10: 'old 10', 11: 'early', 12: 'late' });
});

test('removing a line that could not be stored, and its error note, deletes no stored line', () => {
  const queue = new LogUploaderPersistentStorage();
  queue.init();
  jest.spyOn(keyValueStore, 'set').mockImplementationOnce(() => {
    throw new Error('disk full');
  });
  queue.append('unlucky');
  expect(queue.getNextSnippetForUpload()[1]).toMatch(
    /^unlucky\r\nsaveErrorInMemory – debugPrefix: \[storageAppend\].*disk full/s,
  );
  queue.append('kept');
  queue.removeOldest(2);
  expect(Object.values(storedLines())).toEqual(['kept']);
});

test('one upload at a time; after a failure the next comes with a new line, or after 20 seconds', async () => {
  const { server, calls } = await connectApp({ phone: null });
  await LogUploader.init();
  server.faults.add({ kind: 'lostRequest', times: 2 });
  LogUploader.logg('one');
  LogUploader.logg('two');
  await pass(15000);
  expect(calls).toHaveLength(1);

  LogUploader.logg('three');
  await pass(19000);
  expect([calls.length, Object.values(storedLines())]).toEqual([2, ['one', 'two', 'three']]);
  await pass(2000);
  expect([server.uploadedLogs, storedLines()]).toEqual([['one\r\ntwo\r\nthree'], {}]);
});

test('the account and device report never throws', () => {
  const head = 'username: \naccount_id: 0\nauthorized: empty\nversion: 1.0.0.1\n\n=======\n\n';
  expect(EnvUtils.extractEnvData(true)).toMatch(new RegExp(`^${head}application: Quarn, .*\nuniqueId: \\w+$`, 's'));
  jest.spyOn(facts, 'deviceFacts').mockImplementation(() => {
    throw new Error('no such module');
  });
  expect(EnvUtils.extractEnvData(true)).toBe(`${head}\n\nerror in extractEnvData`);
});
