import { SessionNumber } from './SessionNumber';

/**
 * Lets only the newest request of one kind count:
 *
 *     const isWanted = newest.begin();
 *     const reply = await load(day);
 *     if (isWanted()) show(reply);
 */
export class NewestRequest {
  private newest = 0;

  /** The test fails after a later `begin`, a `drop` or a log-out, and while `isStillChosen` says no. */
  begin(isStillChosen: () => boolean = () => true): () => boolean {
    const own = ++this.newest;
    const session = SessionNumber.current;
    return () => own === this.newest && SessionNumber.isCurrent(session) && isStillChosen();
  }

  /** Nobody waits for the running request any more, and no other takes its place. */
  drop() {
    this.newest += 1;
  }
}
