import { SessionNumber } from './SessionNumber';

/**
 * Keeps late replies from replacing newer ones:
 *
 *     const accept = newest.beginLoad();
 *     const { error, response } = await load(day);
 *     if (!error && accept()) show(response);
 *
 * Every check is false after a `drop` or a logout, and while its `isStillChosen` is false.
 */
export class NewestRequest {
  private newest = 0;
  private newestLoad = 0;
  /** Replies to loads with a lower number are out of date. */
  private oldestWantedLoad = 0;

  /** For what only the last request may decide, such as an error panel: the check is false after a later `begin`. */
  begin(isStillChosen: () => boolean = () => true): () => boolean {
    const own = ++this.newest;
    const session = SessionNumber.current;
    return () => own === this.newest && SessionNumber.isCurrent(session) && isStillChosen();
  }

  /**
   * For data. Call the check only for a successful reply: it is false once a newer reply has passed it, so a newer
   * request that fails or is still running does not discard this one.
   */
  beginLoad(isStillChosen: () => boolean = () => true): () => boolean {
    const own = ++this.newestLoad;
    const session = SessionNumber.current;
    return () => {
      const isWanted = own >= this.oldestWantedLoad && SessionNumber.isCurrent(session) && isStillChosen();
      if (isWanted) this.oldestWantedLoad = own;
      return isWanted;
    };
  }

  /** Marks the running requests as unwanted without starting another. */
  drop() {
    this.newest += 1;
    this.oldestWantedLoad = this.newestLoad + 1;
  }
}
