import { SessionNumber } from './SessionNumber';

/**
 * Lets a caller ignore the replies to all but the newest request:
 *
 *     const isWanted = newest.begin();
 *     const reply = await load(day);
 *     if (isWanted()) show(reply);
 */
export class NewestRequest {
  private newest = 0;

  /** Returns a check that is false after a later `begin`, a `drop` or a logout, or while `isStillChosen` is false. */
  begin(isStillChosen: () => boolean = () => true): () => boolean {
    const own = ++this.newest;
    const session = SessionNumber.current;
    return () => own === this.newest && SessionNumber.isCurrent(session) && isStillChosen();
  }

  /** Marks the running request as unwanted without starting another. */
  drop() {
    this.newest += 1;
  }
}
