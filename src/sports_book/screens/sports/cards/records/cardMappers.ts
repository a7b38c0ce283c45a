/*
 * Turns a market, its event and its channel into the plain data that the cards render. The
 * exported functions take a card type first and return a CardMapper, so kinds of the same shape
 * share one mapping and differ in their type. Event fields are copied by sharedDataOf, and slotOf
 * pairs a proposal with its event for the odds cells. A proposal that is not found becomes an
 * undefined slot in its usual place, which keeps the positions stable.
 */
import type { Data__SB_Channel } from '@/model/config/AdapterSBChannel';
import type { Data__SB_SportEvent } from '@/model/feed/AdapterEvent';
import type { CellProposal, LayoutMarket } from '@/store/records/SuperMarket';
import { ChannelUtils } from '@/store/rules/ChannelUtils';
import { ProposalUtils } from '@/store/rules/ProposalUtils';

import {
  CardKind,
  type CellSlot,
  type GameCard1x1,
  type GameCard1x1Shared,
  type GameCardBoosted,
  type GameCardGrid,
  type GameCardSharedData,
  type GameCardTennis,
  type TennisScore,
} from './GameCard';

/**
 * The channel may be null. It is used here only to find the logos, and toBoostedCard ignores it.
 */
export type CardMapper<Card> = (
  market: LayoutMarket,
  event: Data__SB_SportEvent,
  channel: Data__SB_Channel | null,
) => Card;

/**
 * Column 0 is the one with the names, so slice(1) below visits the three columns of odds.
 */
const GRID_COLUMNS = [0, 1, 2, 3];
const SPECIAL_OFFER = 1;

const sharedDataOf = (event: Data__SB_SportEvent): GameCardSharedData => ({
  eventConflictFkey: event.conflict_fkey,
  channelId: event.channelId,
  marketsCount: event.estimated_markets_count,
  eventStartDateStamp: event.event_start_timestamp_utc,
  liveStateDesc: event.live_state_desc,
  isLive: event.isLive,
  liveScoreHome: event.live_score_home,
  liveScoreAway: event.live_score_away,
});

/**
 * Gives undefined, not a slot with a missing proposal, so a cell needs only one check.
 */
const slotOf = (event: Data__SB_SportEvent, proposal: CellProposal | undefined): CellSlot =>
  proposal && { event, proposal };

/** Groups and columns that do not fit in the grid are omitted. */
export const toGridCard =
  (type: GameCardGrid['type']): CardMapper<GameCardGrid> =>
  (market, event, channel) => {
    // Maps a proposal type to its column. If two columns have the same type, the later one wins,
    // as a Map overwrites. A type at index 4 or above is in the map but matches none of the
    // columns 1 to 3, which is how surplus columns drop out.
    const columnOf = new Map(market.visual_columns.map((column, index) => [column.proposal_type, index]));
    const rowCount = type === CardKind.Grid3x3 || type === CardKind.Grid3x3Noted ? 3 : 2;
    // Makes a fixed number of rows whatever the market contains. A missing group becomes an empty
    // name with three undefined cells, and groups past rowCount are not read.
    const rows = Array.from({ length: rowCount }, (_, row) => {
      const group = market.groups[row];
      // When a group has several proposals for one column, the last is used. A proposal of unknown
      // type looks up undefined, which equals no column number.
      const cells = GRID_COLUMNS.slice(1).map((column) =>
        group?.proposals.findLast((proposal) => columnOf.get(proposal.type) === column),
      );
      return { name: group?.row_header_name ?? '', cells };
    });

    // Both grids get rowCount + 1 rows of four entries. The slots have an undefined first row and
    // first column, where the texts have headers and names, so that the same [row][column] means
    // the same cell in both.
    return {
      ...sharedDataOf(event),
      type,
      topGridTexts: [
        GRID_COLUMNS.map((column) => market.visual_columns[column]?.column_header_name ?? ''),
        ...rows.map(({ name, cells }) => [name, ...cells.map((cell) => cell?.t_151_cell_text_1 ?? '')]),
      ],
      shoppingCartProposalItems: [
        GRID_COLUMNS.map(() => undefined),
        ...rows.map(({ cells }) => [undefined, ...cells.map((cell) => slotOf(event, cell))]),
      ],
      logos: ChannelUtils.getEventLogos(event, channel),
      eventNote: event.event_note,
    };
  };

/**
 * Names and slots come from the same list, so an index means the same group in both. A group
 * without a moneyline keeps its undefined slot, and the number of slots stays that of the groups,
 * from which HomeCard chooses its layout.
 */
const toSingleColumn: CardMapper<GameCard1x1Shared> = ({ groups }, event, channel) => ({
  ...sharedDataOf(event),
  teamNames: groups.map((group) => group.row_header_name),
  shoppingCartProposalItems: groups.map((group) => slotOf(event, ProposalUtils.getMoneylineProposal(group.proposals))),
  logos: ChannelUtils.getEventLogos(event, channel),
  eventNote: event.event_note,
});

export const to1x1Card =
  (type: GameCard1x1['type']): CardMapper<GameCard1x1> =>
  (market, event, channel) => ({ ...toSingleColumn(market, event, channel), type });

/** A player's score comes as sets, games and points in one text, such as "1_4_30". */
export const toTennisCard =
  (type: GameCardTennis['type']): CardMapper<GameCardTennis> =>
  (market, event, channel) => {
    // Both scores are split even before the match starts, so they must be strings at that time
    // too.
    const home = event.live_x_score_home.split('_');
    const away = event.live_x_score_away.split('_');
    // Collects one part for both players. With "1_4_30" and "0_3_15", part(1) gives ['4', '3']. A
    // part missing from a live score is empty, and a match that is not live shows zeros.
    const part = (index: number): TennisScore => (event.isLive ? [home[index] ?? '', away[index] ?? ''] : ['0', '0']);
    return { ...toSingleColumn(market, event, channel), type, sets: part(0), games: part(1), points: part(2) };
  };

/** An offer's market usually has one proposal. If it has several, the last is used. */
export const toBoostedCard =
  (type: GameCardBoosted['type']): CardMapper<GameCardBoosted> =>
  (market, event) => {
    // An empty market gives undefined, which leads to empty texts and an undefined slot below.
    const offer = ProposalUtils.getProposalsFromSingleMarket(market).at(-1);
    const hasAvatar = type !== CardKind.Boosted && type !== CardKind.BoostedNoted;
    // True for the kinds with an avatar as well, which need the sponsor fields for the user's name
    // and picture.
    const hasFooter = type !== CardKind.Boosted;
    // The default covers both a missing offer and a missing field, so the card's texts are always
    // strings.
    const textIf = (isShown: boolean, text = '') => (isShown ? text : '');

    return {
      ...sharedDataOf(event),
      type,
      title: offer?.t_141_selection_name ?? '',
      boostedNote: offer?.t_302_boosted_note ?? '',
      note: textIf(hasFooter, offer?.t_132_market_note),
      sponsorName: textIf(hasFooter, offer?.t_201_sponsor_name),
      sponsorUrl: textIf(hasFooter, offer?.t_202_sponsor_logo_url),
      marketName: textIf(hasAvatar, offer?.t_131_market_name),
      userFKey: textIf(type === CardKind.InfluencerBoosted, offer?.t_301_user_profile_fkey),
      shoppingCartProposalItem: slotOf(event, offer),
      isSpecialOffer: !hasAvatar && event.displayMode === SPECIAL_OFFER,
    };
  };
