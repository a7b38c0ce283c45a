import { SessionNumber } from '@/common/async/SessionNumber';
import { QuarnException } from '@/common/errors/QuarnException';

/** Create one when async work starts. After a log-out the work may return to its caller, but must change no state. */
export class SessionGuard {
  private readonly number = SessionNumber.current;

  get isCurrent() {
    return SessionNumber.isCurrent(this.number);
  }

  assertCurrent() {
    if (!this.isCurrent) throw new QuarnException(QuarnException.ERROR_1901__SESSION_EXPIRED, 'signed out meanwhile');
  }
}

/** Passes the result of a request to `store` before the caller sees it, unless the user has signed out meanwhile. */
export async function storeIfSameSession<Result>(request: Promise<Result>, store: (result: Result) => unknown) {
  const session = new SessionGuard();
  const result = await request;
  if (session.isCurrent) store(result);
  return result;
}
