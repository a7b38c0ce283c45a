import { EventStatus } from '@/common/codes/AppEnumerations';
import type { WireEvent } from '@test/fixtures/feed';

import { CATEGORY } from './channels';
import { Market, type MarketPlan, type Proposal } from './Market';
import type { Side } from './Names';
import { CONFLICT_CLASS } from './tabs';

export type Phase = 'prematch' | 'inplay' | 'ended' | 'cancelled';

export interface Listing {
  readonly id: number;
  readonly title: string;
  readonly home: Side;
  readonly away: Side;
  readonly startsAt: number;
  readonly channel: number;
  /** Every channel that shows it. */
  readonly filters: readonly number[];
  /** Its position in a list, starting at 1. */
  readonly weight: number;
  readonly note?: string;
  readonly isOffer?: boolean;
}

/** Anything that has a card in the app: a game, a boosted offer, a season's winner. */
export class SportEvent {
  phase: Phase = 'prematch';
  markets: readonly Market[] = [];
  /** The newest revision of any of its markets. */
  revision = 0;

  constructor(readonly listing: Listing) {}

  /** The app treats a live game as a different event with different markets; only the number stays the same. */
  get key() {
    return `${this.listing.id}_${this.phase === 'inplay' ? 'inplay' : 'prematch'}`;
  }

  get title() {
    return this.listing.title;
  }

  /** The market on its card. */
  get showcase(): Market {
    return this.markets[0]!;
  }

  get proposals(): Proposal[] {
    return this.markets.flatMap((market) => market.proposals);
  }

  /** The phase that decides how picks on this event are settled. */
  get outcome(): Phase {
    return this.phase;
  }

  offer(plans: readonly MarketPlan[], now: number) {
    this.markets = plans.map((plan, index) => new Market(this, plan, index));
    this.price(now);
  }

  price(now: number) {
    for (const market of this.markets) market.price(now);
  }

  toWire(origin: string): WireEvent {
    const { home, away, startsAt, channel, filters, weight, note = '', isOffer } = this.listing;
    return {
      conflict_fkey: this.key,
      channel_id: channel,
      event_start_timestamp_utc: startsAt,
      home_team_name: home.name,
      home_team_logo: home.crest ? origin + home.crest : '',
      away_team_name: away.name,
      away_team_logo: away.crest ? origin + away.crest : '',
      live_state_desc: '',
      live_home_score: 0,
      live_away_score: 0,
      live_x_score_home: '',
      live_x_score_away: '',
      event_note: note,
      filter_ids: filters,
      estimated_markets_count: this.markets.length,
      live_status: EventStatus.CONST_733_ACTIVE,
      conflict_class_code: CONFLICT_CLASS,
      pcats: [CATEGORY],
      weight,
      offer_type: isOffer ? channel : -1,
    };
  }
}
