import { TransactionType } from '@/common/codes/ServerEnumerations';
import { AppStore } from '@/store/AppStore';

import { sportsBook } from './fixtures/store';
import type { LocalServer } from '../local_server/LocalServer';

export type Way = 'screen' | 'notice';

interface Arrival {
  readonly type: number;
  readonly id: number;
  /** An outcome that arrives on an amount screen before "Pay Now". */
  readonly mayShowBothWays: boolean;
  readonly shownAs: Way[];
  /** The session ended, or a newer record of its type arrived, before it was shown. */
  mayBeLost: boolean;
}

/** The [type, id] of each record in a delta profile, whose keys begin with "d_" and the type. */
export const recordsIn = (delta: object) =>
  Object.entries(delta).flatMap(([key, record]) =>
    record?.id ? [[Number(key.slice(2, 7)), Number(record.id)] as const] : [],
  );

/** Written apart from the app's own table of notices. */
function recordsInStore() {
  const { x_delta_profile: delta, lastTransactionsReport } = sportsBook();
  const last = lastTransactionsReport.transactions.find(({ id }) => id === delta.d_51221_last_v2_transaction_id);
  const isFailedPayout = last?.type === TransactionType.CONST_4142_MAZOOMA_TRANSFER_FAILED;
  return [...recordsIn(delta), ...(isFailedPayout ? [[51221, last.id] as const] : [])];
}

/** Compares the last-event records that reach the store with what the player is shown. */
export class RecordAudit {
  /** Collected instead of thrown, because the app's listeners would catch them. */
  readonly faults: string[] = [];
  isBeforePayment = false;
  /** By id, which the local server never uses twice. */
  private readonly arrivals = new Map<number, Arrival>();
  private unshown: Arrival[] = [];

  constructor(private readonly server: LocalServer) {}

  /** Must subscribe to each new store before the app does. */
  followStore() {
    AppStore.subscribe(() => {
      for (const [type, id] of recordsInStore()) if (!this.arrivals.has(id)) this.noteArrival(type, id);
    });
  }

  hasArrived(id: number) {
    return this.arrivals.has(id);
  }

  noteShown(type: number, id: number, way: Way) {
    const arrival = this.arrivals.get(id);
    const account = this.server.accounts.all.find((account) => account.id === sportsBook().profile.user_id);
    const isOwn = account && this.server.ledger.entriesOf(account).some((entry) => entry.id === id);
    if (!isOwn || arrival?.type !== type) return void this.faults.push(`${type} ${id} is not this player's`);
    if (arrival.shownAs.some((earlier) => earlier === way || !arrival.mayShowBothWays))
      this.faults.push(`${type} ${id} was shown as ${arrival.shownAs.join(' and ')}, and again as ${way}`);
    arrival.shownAs.push(way);
    this.unshown = this.unshown.filter((other) => other !== arrival);
  }

  noteSessionEnd() {
    for (const arrival of this.unshown) arrival.mayBeLost = true;
  }

  /** Call when no notice is waiting any more. */
  checkNoneIsLost() {
    for (const { type, id, mayBeLost } of this.unshown) if (!mayBeLost) this.faults.push(`${type} ${id} was not shown`);
    this.unshown = [];
  }

  private noteArrival(type: number, id: number) {
    for (const older of this.unshown) if (older.type === type && older.id < id) older.mayBeLost = true;
    const mayShowBothWays = this.isBeforePayment && (type === 51231 || type === 51232);
    const arrival = { type, id, mayShowBothWays, shownAs: [], mayBeLost: false };
    this.arrivals.set(id, arrival);
    this.unshown.push(arrival);
  }
}
