import { SessionNumber } from '@/common/async/SessionNumber';
import { QuarnException } from '@/common/errors/QuarnException';

/** Made where a piece of work begins. After a log-out that work may still answer its caller, and nothing more. */
export class SessionGuard {
  private readonly number = SessionNumber.current;

  get isCurrent() {
    return SessionNumber.isCurrent(this.number);
  }

  assertCurrent() {
    if (!this.isCurrent) throw new QuarnException(QuarnException.ERROR_1901__SESSION_EXPIRED, 'signed out meanwhile');
  }
}

/** Hands the result of a request to `keep` before the caller sees it, unless the user has signed out meanwhile. */
export async function keeping<Result>(request: Promise<Result>, keep: (result: Result) => unknown) {
  const session = new SessionGuard();
  const result = await request;
  if (session.isCurrent) keep(result);
  return result;
}
