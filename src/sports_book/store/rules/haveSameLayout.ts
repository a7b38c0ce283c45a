import { isEqual } from 'es-toolkit/predicate';

import type { CellProposal, LayoutGroup, LayoutMarket } from '@/store/records/SuperMarket';

const pairwise =
  <Item>(isSame: (one: Item, other: Item) => boolean) =>
  (one: readonly Item[], other: readonly Item[]) =>
    one === other ||
    (one.length === other.length &&
      one.every((item, index) => {
        const counterpart = other[index];
        return item === counterpart || (counterpart !== undefined && isSame(item, counterpart));
      }));

const haveSameCells = pairwise<CellProposal>(
  (one, other) =>
    one.proposal_fkey === other.proposal_fkey &&
    one.type === other.type &&
    one.t_151_cell_text_1 === other.t_151_cell_text_1 &&
    one.t_141_selection_name === other.t_141_selection_name &&
    one.t_131_market_name === other.t_131_market_name,
);

const haveSameGroups = pairwise<LayoutGroup>(
  (one, other) =>
    one.row_header_name === other.row_header_name &&
    one.player_fkey === other.player_fkey &&
    haveSameCells(one.proposals, other.proposals),
);

const headOf = ({ revision_id, status, groups, ...head }: LayoutMarket) => head;

/** Whether two lists of markets give the same rows and texts. Odds and suspensions don't count: cells select those. */
export const haveSameLayout = pairwise<LayoutMarket>(
  (one, other) => haveSameGroups(one.groups, other.groups) && isEqual(headOf(one), headOf(other)),
);
