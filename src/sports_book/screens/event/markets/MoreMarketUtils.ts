/*
 * Turns the markets of an event into the flat rows of a list, and works out which markets are
 * favourites and which start folded. Markets are sorted by weight; each yields a title and, unless
 * folded, a note and odds rows in one of three layouts picked by its columns. The functions keep
 * no state: the fold and expansion sets come from the caller, and passing changed sets gives new
 * rows. Class lists are put in ascending order of code first, because both the favourites and the
 * initial folds depend on it.
 */
import { uniqBy } from 'es-toolkit/array';

import { PropertyType } from '@/common/codes/AppEnumerations';
import type { Data__SB_SportEvent } from '@/model/feed/AdapterEvent';
import type { CellProposal, Data__CellParamsHolder, LayoutMarket } from '@/store/records/SuperMarket';
import { ProposalUtils } from '@/store/rules/ProposalUtils';
import type { MarketsByClassCode } from '@/store/selectors/sportsBook/marketSelectors';

/**
 * Applies to the row-header layout alone. With eight groups, seven are shown and a button follows.
 */
const GROUPS_SHOWN_AT_FIRST = 7;
/** The markets of a class start folded if it has at least this many. */
const LONG_CLASS = 4;

/**
 * `type` tells the members of the row unions apart. `key` must be unique in the whole list, so the
 * builders below start it with the market's key.
 */
interface Row<Type> {
  readonly type: Type;
  readonly key: string;
  readonly marketFkey: string;
}

export interface TitleRow extends Row<'title'> {
  readonly title: string;
  readonly isSGPSupported: boolean;
  /**
   * Identifies the kind of market, which several markets may share; favourites are stored by it.
   */
  readonly xMarketFkey: string;
  readonly isLast: boolean;
}

interface NoteRow extends Row<'note'> {
  readonly note: string;
}

interface NamedRow<Type> extends Row<Type> {
  readonly marketName: string;
  /** Empty unless the row is about a player. */
  readonly playerFkey: string;
}

interface SingleProposalRow extends NamedRow<'titleSingleProposal'> {
  readonly data: Data__CellParamsHolder;
}

interface MultipleProposalsRow extends NamedRow<'titleMultipleProposals'> {
  readonly title: string;
  readonly data: readonly Data__CellParamsHolder[];
}

interface GridRow extends Row<'marketGroupProposal'> {
  /** One entry per column. */
  readonly data: readonly (Data__CellParamsHolder | undefined)[];
}

interface ShowAllRow extends Row<'expandHiddenPlayers'> {
  readonly marketName: string;
}

export type ProposalsRow = SingleProposalRow | MultipleProposalsRow | GridRow;
export type MarketListRow = TitleRow | NoteRow | ProposalsRow | ShowAllRow;

type Markets = readonly LayoutMarket[];

/** A row without proposals is identified by its position in the market. */
const cellsKeyOf = (cells: readonly (CellProposal | undefined)[], groupIndex: number) =>
  cells.map((cell) => cell?.proposal_fkey ?? '').join('') || groupIndex;

/**
 * One row per group, with the proposals in the group's own order. Columns are not consulted, so a
 * proposal of a type without a column is shown too.
 */
function rowHeaderLayout(market: LayoutMarket, event: Data__SB_SportEvent, isExpanded: boolean): MarketListRow[] {
  const { market_fkey: marketFkey, visual_name: marketName, groups } = market;
  const shown = isExpanded ? groups : groups.slice(0, GROUPS_SHOWN_AT_FIRST);
  const rows = shown.map((group, index): MarketListRow => ({
    type: 'titleMultipleProposals',
    key: `${marketFkey}_${cellsKeyOf(group.proposals, index)}_multipleProposals`,
    marketFkey,
    marketName,
    playerFkey: group.player_fkey,
    title: group.row_header_name,
    data: group.proposals.map((proposal) => ({ event, proposal })),
  }));
  // Equal lengths mean that nothing was cut: the market is expanded or has at most seven groups.
  if (shown.length === groups.length) return rows;
  return [...rows, { type: 'expandHiddenPlayers', key: `${marketFkey}.expandHiddenPlayers`, marketFkey, marketName }];
}

/**
 * Without columns each proposal gets a row of its own, named after the proposal.
 */
const listLayout = ({ market_fkey: marketFkey, visual_name, groups }: LayoutMarket, event: Data__SB_SportEvent) =>
  groups.flatMap((group) =>
    group.proposals.map((proposal): MarketListRow => ({
      type: 'titleSingleProposal',
      key: `${marketFkey}_${proposal.proposal_fkey}_singleProposal`,
      marketFkey,
      marketName: visual_name,
      playerFkey: group.player_fkey,
      data: { event, proposal },
    })),
  );

const gridLayout = ({ market_fkey: marketFkey, visual_columns, groups }: LayoutMarket, event: Data__SB_SportEvent) =>
  groups.map((group, index): MarketListRow => {
    // Puts each group's proposals in column order: columns 2, 1 and proposals of the types 1, 2, 9
    // give 2, 1. A column without a match stays as undefined to keep its place, a type without a
    // column is dropped, and the first of two equal types wins.
    const cells = visual_columns.map((column) => group.proposals.find(({ type }) => type === column.proposal_type));
    return {
      type: 'marketGroupProposal',
      key: `${marketFkey}_${cellsKeyOf(cells, index)}_groupProposal`,
      marketFkey,
      data: cells.map((proposal) => proposal && { event, proposal }),
    };
  });

/**
 * No columns means a list, a row-header column anywhere means named rows, and other columns make a
 * grid. `isExpanded` matters to the named rows only.
 */
function oddsRowsOf(market: LayoutMarket, event: Data__SB_SportEvent, isExpanded: boolean) {
  const columns = market.visual_columns;
  if (columns.length === 0) return listLayout(market, event);
  const hasRowHeader = columns.some((column) => column.proposal_type === PropertyType.CONST_7790_ROW_HEADER);
  return hasRowHeader ? rowHeaderLayout(market, event, isExpanded) : gridLayout(market, event);
}

/** The rows of the market list. `collapsed` and `expanded` hold market keys. */
function mapMarketsToSectionListData(
  markets: Markets | undefined,
  event: Data__SB_SportEvent,
  collapsed: ReadonlySet<string>,
  expanded: ReadonlySet<string> = new Set(),
) {
  // `sort` works in place, so it gets a copy and the caller's array keeps its order. The sort is
  // stable: equal weights stay as they came. Undefined markets give no rows.
  const ordered = [...(markets ?? [])].sort((one, other) => one.weight - other.weight);
  return ordered.flatMap((market, index): MarketListRow[] => {
    const { market_fkey: marketFkey, note } = market;
    const title: TitleRow = {
      type: 'title',
      key: `${marketFkey}_title`,
      marketFkey,
      title: market.visual_name,
      isSGPSupported: market.is_usable_for_sgp,
      xMarketFkey: market.xmarket_fkey,
      isLast: index === ordered.length - 1,
    };
    // A folded market keeps its title alone, so this has to come before the note is added.
    if (collapsed.has(marketFkey)) return [title];
    const notes: NoteRow[] = note ? [{ type: 'note', key: `${marketFkey}_note`, marketFkey, note }] : [];
    return [title, ...notes, ...oddsRowsOf(market, event, expanded.has(marketFkey))];
  });
}

/** The lists of all classes, by ascending class code. */
const classListsOf = (marketsMap: MarketsByClassCode): Markets[] =>
  Object.entries(marketsMap)
    .sort(([one], [other]) => Number(one) - Number(other))
    .map(([, markets]) => markets);

/** The favourite markets of all classes, each kind once. */
function toFavouriteMarkets(marketsMap: MarketsByClassCode, favoriteMarkets: readonly string[]) {
  // Walking the classes in order decides which market stands for its kind: `uniqBy` keeps the
  // first.
  const favorites = classListsOf(marketsMap)
    .flat()
    .filter((market) => favoriteMarkets.includes(market.xmarket_fkey));
  return uniqBy(favorites, (market) => market.xmarket_fkey);
}

/**
 * The keys of the markets that start folded. Each long class folds its markets once, and each listing of a showcase
 * market undoes one earlier fold of the markets that its proposals name.
 */
function initiallyCollapsed(classLists: readonly Markets[]): ReadonlySet<string> {
  const regular = classLists.flat().filter((market) => !ProposalUtils.isMarketShowcase(market));
  // An array and not a set, because repeats count: a market folded by two classes is in here twice
  // and stays folded if one entry is removed.
  const folds: string[] = [];
  for (const markets of classLists) {
    for (const market of markets) {
      // A showcase in a long class is folded as well, before it unfolds the markets it names.
      // Later classes can fold those again, so the order of the lists affects the result.
      if (markets.length >= LONG_CLASS) folds.push(market.market_fkey);
      if (!ProposalUtils.isMarketShowcase(market)) continue;
      const names = new Set(ProposalUtils.getProposalsFromSingleMarket(market).map((cell) => cell.t_131_market_name));
      // A market listed in two classes occurs twice in `regular`, so one showcase can undo two of
      // its folds.
      for (const named of regular) {
        const index = names.has(named.visual_name) ? folds.indexOf(named.market_fkey) : -1;
        // `indexOf` gives -1 for a market that isn't folded, and `splice(-1, 1)` would remove the
        // last fold instead.
        if (index >= 0) folds.splice(index, 1);
      }
    }
  }
  return new Set(folds);
}

export const MoreMarketUtils = { mapMarketsToSectionListData, classListsOf, toFavouriteMarkets, initiallyCollapsed };
