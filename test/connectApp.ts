import { MemoryStorage } from '@/common/storage/MemoryStorage';
import { IncrementalProtocolVersions } from '@/model/protocol/IncrementalProtocolVersions';
import { PublicCoreApi } from '@/server/api/PublicCoreApi';

import { enterAs, enterAsVisitor } from './enterAs';
import { SAMPLE_MILLIS } from './fixtures/sample';
import { type NetworkCall, replaceNetwork } from './replaceNetwork';
import { phones } from '../local_server/accounts/people';
import { LocalServer } from '../local_server/LocalServer';
import type { Settings } from '../local_server/World';

/**
 * Creates a fresh store and an in-process local server on simulated time, loads the events and signs in the user with
 * this phone number (null: nobody). `calls` collects the requests made after that.
 */
export async function connectApp({ phone = phones.verified, ...settings }: Settings & { phone?: string | null } = {}) {
  jest.useFakeTimers({ now: settings.now ?? SAMPLE_MILLIS, doNotFake: ['setImmediate', 'nextTick'] });
  const server = new LocalServer({ events: 8, ...settings });
  const calls: NetworkCall[] = [];
  replaceNetwork((call) => {
    calls.push(call);
    return server.handle(call);
  });

  MemoryStorage.resetOnLogout();
  MemoryStorage.releaseHoldsOfFailedOperations();
  IncrementalProtocolVersions.config_version = 0;
  if (phone) enterAs(server, phone);
  else enterAsVisitor();
  await PublicCoreApi.nonBlockingNoErrorModalInitPublicData();
  calls.length = 0;
  return { server, calls };
}

export const sleep = (millis: number) => new Promise((resolve) => setTimeout(resolve, millis));

/** Advances simulated time, timer by timer, until `work` settles. */
export async function finish<Result>(work: Promise<Result>): Promise<Result> {
  let isDone = false;
  const done = () => (isDone = true);
  work.then(done, done);
  for (let timers = 0; timers < 10_000; timers++) {
    await new Promise(setImmediate);
    if (isDone) return work;
    jest.advanceTimersToNextTimer();
  }
  throw new Error('The work does not come to an end');
}
