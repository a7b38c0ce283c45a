import type { Data__SB_SportEvent } from '@/model/feed/AdapterEvent';
import type { Data__SB_BetProposal } from '@/model/feed/AdapterSBBetProposal';
import type { Data__SB_BetMarket } from '@/model/feed/AdapterSBFeedDiffItem';

import type { ImmutableMap } from './ImmutableMap';

/** The fields that only the cell form of a proposal keeps. */
type BetProposalLocalDiff =
  | 't_151_cell_text_1'
  | 'type'
  | 't_301_user_profile_fkey'
  | 't_132_market_note'
  | 't_201_sponsor_name'
  | 't_302_boosted_note'
  | 't_202_sponsor_logo_url'
  | 't_303_related_conflict_id'
  | 'prev_coeff';

/** A proposal as the layout holds it: keys and texts, no odds. */
export type CellProposal = Pick<
  Data__SB_BetProposal,
  'proposal_fkey' | 't_141_selection_name' | 't_131_market_name' | BetProposalLocalDiff
>;

/** A proposal as the `proposals` map holds it: with its odds. */
export type MainProposal = Omit<Data__SB_BetProposal, BetProposalLocalDiff>;

export type ProposalsMap = ImmutableMap<MainProposal>;

export interface LayoutGroup extends Omit<Data__SB_BetMarket['groups'][number], 'proposals'> {
  readonly proposals: readonly CellProposal[];
}

export interface LayoutMarket extends Omit<Data__SB_BetMarket, 'groups'> {
  readonly groups: readonly LayoutGroup[];
}

export interface Data__SB_SuperMarketConflictSubfeed {
  /** The series; revisions can be compared only within one. */
  readonly revision_code: string;
  readonly subfeed_code: number;
  /** What the server is told we hold; -1 for nothing. */
  readonly max_revision_id: number;
  readonly markets: readonly LayoutMarket[];
  /** Market key to its place in `markets`. */
  readonly positions: ReadonlyMap<string, number>;
  /** Market key to the revision that withdrew it, so that a late reply cannot offer it again. */
  readonly withdrawals: ReadonlyMap<string, number>;
}

export interface Data__SB_SuperMarketConflictShelf {
  readonly conflict_fkey: string;
  /** By ascending code. */
  readonly subfeeds: readonly Data__SB_SuperMarketConflictSubfeed[];
  /** Those of all subfeeds. */
  readonly markets: readonly LayoutMarket[];
  /** The keys of all proposals in `markets`. */
  readonly proposalKeys: ReadonlySet<string>;
}

export type Shelves = ImmutableMap<Data__SB_SuperMarketConflictShelf>;

export interface Data__SB_SuperMarket {
  readonly shelves_by_conflict_fkey: Shelves;
}

/** What an odds cell is given; it looks up the odds itself. */
export interface Data__CellParamsHolder {
  readonly event: Data__SB_SportEvent;
  readonly proposal: CellProposal;
}
