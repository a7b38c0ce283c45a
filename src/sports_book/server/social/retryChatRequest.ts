import { AppUtilsCore } from '@/common/AppUtilsCore';

import { isUnauthorisedError } from './chatErrors';

const TRIES = 20;
const FIRST_WAIT_MILLIS = 1000;
const LONGEST_WAIT_MILLIS = 30_000;

/** Repeats a failed request after 1, 2, 4 … 30 s. Resolves to undefined once it is no longer wanted. */
export async function retryChatRequest<Result>(request: () => Promise<Result>, isWanted: () => boolean) {
  for (let attempt = 0; isWanted(); attempt++) {
    try {
      return await request();
    } catch (failure) {
      if (!isWanted()) break;
      if (attempt + 1 === TRIES || isUnauthorisedError(failure)) throw failure;
    }
    await AppUtilsCore.sleep(Math.min(FIRST_WAIT_MILLIS * 2 ** attempt, LONGEST_WAIT_MILLIS));
  }
  return undefined;
}
