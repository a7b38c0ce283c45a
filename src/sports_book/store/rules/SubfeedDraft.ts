import type { Data__SB_BetMarket } from '@/model/feed/AdapterSBFeedDiffItem';
import { haveSameItems } from '@/store/identity';
import type { Data__SB_SuperMarketConflictSubfeed as Subfeed, LayoutMarket } from '@/store/records/SuperMarket';

import { ProposalUtils } from './ProposalUtils';

function listSameProposals(one: LayoutMarket, other: LayoutMarket) {
  if (one.groups.length !== other.groups.length) return false;
  for (let row = 0; row < one.groups.length; row++) {
    const cells = one.groups[row]?.proposals ?? [];
    const otherCells = other.groups[row]?.proposals ?? [];
    if (cells.length !== otherCells.length) return false;
    for (let cell = 0; cell < cells.length; cell++) {
      if (cells[cell]?.proposal_fkey !== otherCells[cell]?.proposal_fkey) return false;
    }
  }
  return true;
}

/** A subfeed while one update of its series is applied. Whatever the update leaves alone stays the same object. */
export class SubfeedDraft {
  /** False once a proposal has come or gone. Most frames only move odds, and then no index needs to be rebuilt. */
  listsSameProposals = true;

  /** A withdrawn market stays in here until the end, so that the positions of the others hold. */
  private readonly markets: LayoutMarket[];
  private ownPositions?: Map<string, number>;
  private ownWithdrawals?: Map<string, number>;
  private isTouched = false;

  /** @param isReplace only the markets that the update names are to remain */
  constructor(
    private readonly held: Subfeed,
    private readonly isReplace: boolean,
  ) {
    this.markets = isReplace ? [] : [...held.markets];
    if (isReplace) this.ownPositions = new Map();
  }

  /** Gives the market's layout form when it is news, and null when the subfeed knows as much or more. */
  offer(item: Data__SB_BetMarket): LayoutMarket | null {
    const key = item.market_fkey;
    if (item.revision_id < ((this.ownWithdrawals ?? this.held.withdrawals).get(key) ?? -Infinity)) return null;

    const position = this.positionOf(key);
    const known = position === undefined ? this.heldBeforeReplace(key) : this.markets[position];
    const market = known && known.revision_id >= item.revision_id ? known : ProposalUtils.toBetLocalMarket(item);

    if (position === undefined) this.positionsToEdit().set(key, this.markets.push(market) - 1);
    else this.markets[position] = market;

    if (market === known) return null;
    this.isTouched = true;
    this.listsSameProposals &&= known !== undefined && listSameProposals(known, market);
    return market;
  }

  withdraw(key: string, revision: number) {
    if (revision > ((this.ownWithdrawals ?? this.held.withdrawals).get(key) ?? -Infinity)) {
      (this.ownWithdrawals ??= new Map(this.held.withdrawals)).set(key, revision);
    }
    const position = this.positionOf(key);
    if (position === undefined || (this.markets[position]?.revision_id ?? revision) >= revision) return;
    this.positionsToEdit().delete(key);
  }

  finish(max_revision_id: number): Subfeed {
    const { held } = this;
    let { markets, positions } = held;
    if (this.ownPositions) {
      const listed = this.markets.filter((market, position) => this.positionOf(market.market_fkey) === position);
      if (!haveSameItems(listed, markets)) {
        markets = listed;
        positions = new Map(listed.map((market, position) => [market.market_fkey, position]));
        this.listsSameProposals = false;
      }
    } else if (this.isTouched) {
      markets = this.markets;
    }
    const withdrawals = this.ownWithdrawals ?? held.withdrawals;
    return markets === held.markets && withdrawals === held.withdrawals && max_revision_id === held.max_revision_id
      ? held
      : { ...held, max_revision_id, markets, positions, withdrawals };
  }

  private positionOf(key: string) {
    return (this.ownPositions ?? this.held.positions).get(key);
  }

  private positionsToEdit() {
    return (this.ownPositions ??= new Map(this.held.positions));
  }

  /** A replace may be a late poll as well: a market that it names stays when we hold a later revision. */
  private heldBeforeReplace(key: string) {
    const position = this.isReplace ? this.held.positions.get(key) : undefined;
    return position === undefined ? undefined : this.held.markets[position];
  }
}
