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

/** A mutable draft of a subfeed, used while one update is applied. Unchanged objects keep their identity. */
export class SubfeedDraft {
  /** False once a proposal is added or removed. Most frames only change odds, and then no index is rebuilt. */
  listsSameProposals = true;

  /** A withdrawn market stays in this array until `finish()`, so that the other positions remain valid. */
  private readonly markets: LayoutMarket[];
  private ownPositions?: Map<string, number>;
  private ownWithdrawals?: Map<string, number>;
  private isTouched = false;

  /** @param isReplace keep only the markets that the update lists */
  constructor(
    private readonly stored: Subfeed,
    private readonly isReplace: boolean,
  ) {
    this.markets = isReplace ? [] : [...stored.markets];
    if (isReplace) this.ownPositions = new Map();
  }

  /** Returns the market's layout form, or null if the subfeed already has this revision or a later one. */
  offer(item: Data__SB_BetMarket): LayoutMarket | null {
    const key = item.market_fkey;
    if (item.revision_id < ((this.ownWithdrawals ?? this.stored.withdrawals).get(key) ?? -Infinity)) return null;

    const position = this.positionOf(key);
    const known = position === undefined ? this.storedBeforeReplace(key) : this.markets[position];
    const market = known && known.revision_id >= item.revision_id ? known : ProposalUtils.toBetLocalMarket(item);

    if (position === undefined) this.positionsToEdit().set(key, this.markets.push(market) - 1);
    else this.markets[position] = market;

    if (market === known) return null;
    this.isTouched = true;
    this.listsSameProposals &&= known !== undefined && listSameProposals(known, market);
    return market;
  }

  hasRevisionOf(item: Data__SB_BetMarket) {
    const position = this.positionOf(item.market_fkey);
    return position !== undefined && this.markets[position]?.revision_id === item.revision_id;
  }

  withdraw(key: string, revision: number) {
    if (revision > ((this.ownWithdrawals ?? this.stored.withdrawals).get(key) ?? -Infinity)) {
      (this.ownWithdrawals ??= new Map(this.stored.withdrawals)).set(key, revision);
    }
    const position = this.positionOf(key);
    if (position === undefined || (this.markets[position]?.revision_id ?? revision) >= revision) return;
    this.positionsToEdit().delete(key);
  }

  finish(max_revision_id: number): Subfeed {
    const { stored } = this;
    let { markets, positions } = stored;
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
    const withdrawals = this.ownWithdrawals ?? stored.withdrawals;
    return markets === stored.markets &&
      withdrawals === stored.withdrawals &&
      max_revision_id === stored.max_revision_id
      ? stored
      : { ...stored, max_revision_id, markets, positions, withdrawals };
  }

  private positionOf(key: string) {
    return (this.ownPositions ?? this.stored.positions).get(key);
  }

  private positionsToEdit() {
    return (this.ownPositions ??= new Map(this.stored.positions));
  }

  /** A replace can come from a late poll too, so a market that it lists keeps the stored revision if that is later. */
  private storedBeforeReplace(key: string) {
    const position = this.isReplace ? this.stored.positions.get(key) : undefined;
    return position === undefined ? undefined : this.stored.markets[position];
  }
}
