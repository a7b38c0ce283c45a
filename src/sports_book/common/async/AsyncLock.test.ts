import { AsyncLock } from './AsyncLock';

test('a task waits for the previous task of the same name, even a failing one, but not for other names', async () => {
  const lock = new AsyncLock();
  const ran: string[] = [];
  let fail = (_: Error) => {};

  const first = lock.acquire('a', () => new Promise((_, reject) => (fail = reject)));
  const second = lock.acquire('a', () => ran.push('second'));
  await lock.acquire('b', () => ran.push('other'));
  expect(ran).toEqual(['other']);

  fail(new Error('first'));
  await expect(first).rejects.toThrow('first');
  await second;
  expect(ran).toEqual(['other', 'second']);
});
