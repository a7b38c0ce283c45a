import type { Data__SB_SportEvent } from '@/model/feed/AdapterEvent';
import type { Data__SB_BetProposal } from '@/model/feed/AdapterSBBetProposal';
import type { Data__SB_BetMarket } from '@/model/feed/AdapterSBFeedDiffItem';

import type { ImmutableMap } from './ImmutableMap';

/** The fields that only the cell form of a proposal keeps. */
export const betProposalLocalDiff = [
  't_151_cell_text_1',
  'type',
  't_301_user_profile_fkey',
  't_132_market_note',
  't_201_sponsor_name',
  't_302_boosted_note',
  't_202_sponsor_logo_url',
  't_303_related_conflict_id',
  'prev_coeff',
] as const;
type BetProposalLocalDiff = (typeof betProposalLocalDiff)[number];

/** A proposal as stored in the layout: keys and texts, no odds. */
export type CellProposal = Pick<
  Data__SB_BetProposal,
  'proposal_fkey' | 't_141_selection_name' | 't_131_market_name' | BetProposalLocalDiff
>;

/** A proposal as stored in the `proposals` map, with its odds. */
export type MainProposal = Omit<Data__SB_BetProposal, BetProposalLocalDiff>;

export type ProposalsMap = ImmutableMap<MainProposal>;

export interface LayoutGroup extends Omit<Data__SB_BetMarket['groups'][number], 'proposals'> {
  readonly proposals: readonly CellProposal[];
}

export interface LayoutMarket extends Omit<Data__SB_BetMarket, 'groups'> {
  readonly groups: readonly LayoutGroup[];
}

export interface Data__SB_SuperMarketConflictSubfeed {
  /** Identifies the revision series. Revisions are comparable only within one series. */
  readonly revision_code: string;
  readonly subfeed_code: number;
  /** The latest revision that the app reports to the server as received; -1 for none. */
  readonly max_revision_id: number;
  readonly markets: readonly LayoutMarket[];
  /** Market key to its index in `markets`. */
  readonly positions: ReadonlyMap<string, number>;
  /** Market key to the revision that withdrew it, so that a late reply cannot offer it again. */
  readonly withdrawals: ReadonlyMap<string, number>;
}

export interface Data__SB_SuperMarketConflictShelf {
  readonly conflict_fkey: string;
  /** By ascending code. */
  readonly subfeeds: readonly Data__SB_SuperMarketConflictSubfeed[];
  /** The markets of all subfeeds. */
  readonly markets: readonly LayoutMarket[];
  /** The keys of all proposals in `markets`. */
  readonly proposalKeys: ReadonlySet<string>;
}

export type Shelves = ImmutableMap<Data__SB_SuperMarketConflictShelf>;

export interface Data__SB_SuperMarket {
  readonly shelves_by_conflict_fkey: Shelves;
}

/** The props of an odds cell. The cell selects its odds from the store itself. */
export interface Data__CellParamsHolder {
  readonly event: Data__SB_SportEvent;
  readonly proposal: CellProposal;
}
