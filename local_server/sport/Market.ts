import {
  BetOrBetGroupStatus as Status,
  MarketOfferSelectionChangeType as Change,
} from '@/common/codes/AppEnumerations';
import type { WireMarket, WireWithdrawnMarket, WireProposal } from '@test/fixtures/feed';

import type { Claim } from './Measure';
import { priceOf } from './odds';
import type { SportEvent } from './SportEvent';

/** The app tells the kinds of market apart by these ranges. Each player has a subfeed of alternative lines. */
export const Subfeed = { main: 1_000_001, firstPlayer: 2_000_001, showcase: 3_000_001 } as const;

export interface Outcome {
  readonly type: number;
  readonly name: string;
  readonly claim: Claim;
  /** Outcomes with the same choice in the same market are mutually exclusive in a ticket. */
  readonly choice: string;
  /** Part of the proposal's key, so a line that moves creates a new proposal. */
  readonly line?: string;
  readonly cell?: string;
  /** The market's name in a ticket, for a grid that contains several kinds of market. */
  readonly marketName?: string;
  /** Extra fields of a boosted offer. */
  readonly extras?: Partial<WireProposal>;
}

export interface Row {
  readonly name: string;
  readonly player?: string;
  readonly outcomes: readonly Outcome[];
}

export interface MarketPlan {
  readonly name: string;
  readonly subfeed: number;
  readonly tabs: readonly number[];
  readonly columns: readonly (readonly [type: number, header: string])[];
  /** Called every time the market is priced. */
  readonly rows: () => readonly Row[];
  readonly note?: string;
  readonly player?: string;
  readonly isSingleOnly?: boolean;
}

export interface Proposal {
  readonly wire: WireProposal;
  readonly claim: Claim;
  readonly market: Market;
}

export type MarketState = 'open' | 'suspended' | 'withdrawn';

/** One market of an event, with its proposals as they were last priced. */
export class Market {
  readonly key: string;
  state: MarketState = 'open';
  /** Increases with every change that must be sent to the app. */
  revision = 0;
  /** Odds and lines that a test has set, by proposal key. They no longer follow the game. */
  readonly pinned = new Map<string, Partial<Pick<WireProposal, 'coeff' | 't_142_selection_param_1'>>>();
  private rows: { readonly row: Row; readonly proposals: readonly Proposal[] }[] = [];
  private signature = '';

  constructor(
    readonly event: SportEvent,
    readonly plan: MarketPlan,
    private readonly position: number,
  ) {
    this.key = `${event.key}.m${position}`;
  }

  get proposals(): Proposal[] {
    return this.state === 'withdrawn' ? [] : this.rows.flatMap(({ proposals }) => proposals);
  }

  price(now: number) {
    const former = new Map(
      this.rows.flatMap(({ proposals }) => proposals.map(({ wire }) => [wire.proposal_fkey, wire])),
    );
    const rows = this.plan.rows().map((row, index) => ({
      row,
      proposals: row.outcomes.map((outcome) => this.proposalOf(outcome, row, index, former, now)),
    }));
    const prices = rows.flatMap(({ proposals }) =>
      proposals.map(({ wire }) => `${wire.proposal_fkey} ${wire.t_142_selection_param_1} ${wire.coeff} ${wire.status}`),
    );
    const signature = `${this.state} ${prices.join()}`;
    if (signature === this.signature) return;
    this.rows = rows;
    this.signature = signature;
    this.revision = ++this.event.revision;
  }

  toWire(origin: string): WireMarket | WireWithdrawnMarket {
    const { plan, state } = this;
    const head = {
      item_type: 101,
      subfeed_code: plan.subfeed,
      revision_id: this.revision,
      conflict_fkey: this.event.key,
      market_fkey: this.key,
    };
    if (state === 'withdrawn') return { ...head, deactivate_reason: 1 };
    return {
      ...head,
      deactivate_reason: 0,
      xmarket_fkey: plan.name.toLowerCase().replaceAll(' ', '_'),
      weight: this.position,
      visual_name: plan.name,
      note: plan.note ?? '',
      status: state === 'open' ? Status.CONST_733_ACTIVE : Status.CONST_748_SUSPENDED,
      headers: plan.columns.map(([proposal_type, visual_name]) => ({ proposal_type, visual_name })),
      groups: this.rows.map(({ row, proposals }, index) => ({
        group_tag: `r${index}`,
        leadership_flag: 1,
        visual_name: row.name,
        player_fkey: row.player ?? '',
        proposals: proposals.map(({ wire }) =>
          wire.t_202_sponsor_logo_url
            ? { ...wire, t_202_sponsor_logo_url: origin + wire.t_202_sponsor_logo_url }
            : wire,
        ),
      })),
      market_class_codes: plan.tabs,
      sgp_mode: plan.isSingleOnly ? 0 : 1,
      player_fkey: plan.player ?? '',
    };
  }

  private proposalOf(outcome: Outcome, row: Row, rowIndex: number, former: Map<string, WireProposal>, now: number) {
    const { plan, key } = this;
    const { type, claim, line = '' } = outcome;
    const rowKey = `${key}.r${rowIndex}`;
    const proposalKey = `${rowKey}.${type}${line && `@${line}`}`;
    const pinned = this.pinned.get(proposalKey);
    const coeff = pinned?.coeff ?? outcome.extras?.coeff ?? priceOf(claim.chance);
    const isAllButDecided = claim.chance < 0.015 || claim.chance > 0.985;
    const wire: WireProposal = {
      proposal_fkey: proposalKey,
      market_fkey: key,
      group_fkey: rowKey,
      grouping_tag: `${key}.${outcome.choice}`,
      player_fkey: plan.player ?? row.player ?? '',
      type,
      market_proposal_type: type,
      t_121_event_info: this.event.title,
      t_131_market_name: outcome.marketName ?? plan.name,
      t_132_market_note: '',
      t_141_selection_name: outcome.name,
      t_142_selection_param_1: line,
      t_151_cell_text_1: outcome.cell ?? '',
      status: this.state === 'open' && !isAllButDecided ? Status.CONST_733_ACTIVE : Status.CONST_748_SUSPENDED,
      leadership_flag: 1,
      parlay_calibrate: 1,
      parlays_not_allowed: plan.isSingleOnly ? 1 : 0,
      sgp_mode: plan.isSingleOnly ? 0 : 1,
      ...changeOf(former.get(proposalKey), coeff, now),
      ...outcome.extras,
      ...pinned,
      coeff,
    };
    return { wire, claim, market: this };
  }
}

function changeOf(former: WireProposal | undefined, coeff: number, now: number) {
  if (!former) return { prev_coeff: 0, change_type: Change.CONST_121_NEW, coeff_updated_utc: now };
  const { prev_coeff, change_type, coeff_updated_utc } = former;
  if (coeff === former.coeff) return { prev_coeff, change_type, coeff_updated_utc };
  const change = coeff > former.coeff ? Change.CONST_135_COEFF_UP : Change.CONST_136_COEFF_DOWN;
  return { prev_coeff: former.coeff, change_type: change, coeff_updated_utc: now };
}

export const isOpen = ({ wire }: Proposal) => wire.status === Status.CONST_733_ACTIVE;
