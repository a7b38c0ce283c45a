/** One grant of pending cash, in cents. Only `Ledger` changes its amounts. */
export class Pod {
  readonly key: string;
  readonly target: number;
  progress = 0;
  playable: number;
  /** Staked on open picks. */
  locked = 0;
  transferred = 0;
  isReversed = false;
  /** The pod keeps its cash playable after it is complete, as while the transfer is under review. */
  isHeld = false;

  constructor(
    readonly id: number,
    readonly createdAt: number,
    readonly initial: number,
    readonly multiplierInPercents: number,
  ) {
    this.key = `qobj__sb_qc_play_through_pod__${id}`;
    this.target = Math.ceil((initial * multiplierInPercents) / 100);
    this.playable = initial;
  }

  get isComplete() {
    return this.progress >= this.target;
  }

  /** A pod without cash is cleared, whether or not it has reached its target. */
  get isOpen() {
    return this.playable + this.locked > 0;
  }
}

/** The part of a cash stake that came from one pod. */
export interface PodShare {
  readonly pod: Pod;
  readonly amount: number;
}
