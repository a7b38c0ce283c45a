import { DiffUpdateType } from '@/common/codes/AppEnumerations';
import type { PackedSubfeedRevision } from '@/server/api/CommonUtils';
import type { WirePackedUpdate } from '@test/fixtures/feed';

import { type Market, Subfeed } from '../sport/Market';
import type { SportEvent } from '../sport/SportEvent';
import type { List } from '../sport/SportsDay';
import type { World } from '../World';

/** The markets that an app wants updates for. */
export interface Interest {
  /** Whether the app wants the market on the event's card. */
  readonly showsCard: (event: SportEvent) => boolean;
  /** Keys of the events for which the app wants every market. */
  readonly events: ReadonlySet<string>;
  /** Keys of the players whose alternative lines the app wants. */
  readonly players: ReadonlySet<string>;
}

const keyOf = (eventKey: string, subfeed: number) => `${eventKey} ${subfeed}`;

function isWanted({ event, plan }: Market, { showsCard, events, players }: Interest): boolean {
  if (plan.player) return players.has(plan.player);
  return events.has(event.key) || (plan.subfeed === Subfeed.showcase && showsCard(event));
}

export const eventsOf = (list: List, { day, origin }: World) =>
  day.events.filter(({ phase }) => phase === list).map((event) => event.toWire(origin));

/** Tracks which market revisions one app has, to work out which updates it needs. */
export class FeedView {
  private held = new Map<string, number>();

  constructor(
    private readonly world: World,
    revisions: readonly PackedSubfeedRevision[] = [],
  ) {
    for (const { subfeed_code, revision_code, revision_id, conflict_fkeys } of revisions) {
      if (revision_code !== world.revisionCode) continue;
      for (const key of conflict_fkeys) this.held.set(keyOf(key, subfeed_code), revision_id);
    }
  }

  /** Returns the updates that the app is missing. Afterwards it is assumed to have exactly what `interest` covers. */
  catchUp(interest: Interest): Record<List, WirePackedUpdate[]> {
    const updates: Record<List, WirePackedUpdate[]> = { prematch: [], inplay: [] };
    const held = new Map<string, number>();
    for (const event of this.world.day.events) {
      const wanted = event.markets.filter((market) => isWanted(market, interest));
      for (const subfeed of new Set(wanted.map(({ plan }) => plan.subfeed))) {
        const markets = wanted.filter(({ plan }) => plan.subfeed === subfeed);
        const newest = Math.max(...markets.map(({ revision }) => revision));
        const key = keyOf(event.key, subfeed);
        const known = this.held.get(key) ?? -1;
        held.set(key, newest);
        if (known >= newest) continue;
        updates[event.phase === 'inplay' ? 'inplay' : 'prematch'].push({
          subfeed_code: subfeed,
          revision_code: this.world.revisionCode,
          revision_id: newest,
          // Always incremental: a replacement that arrives late would overwrite newer odds with older ones.
          update_type: DiffUpdateType.CONST_138_INCREMENTAL,
          market_updates: markets
            .filter(({ revision }) => revision > known)
            .map((market) => market.toWire(this.world.origin)),
          conflict_fkeys: [event.key],
        });
      }
    }
    this.held = held;
    return updates;
  }
}
