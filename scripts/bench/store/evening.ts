import { range } from 'es-toolkit/math';

import { DiffUpdateType } from '@/common/codes/AppEnumerations';
import { wireConfig } from '@test/fixtures/config';
import { wireBetGroup, wireEvent, wireMarket, wirePackedUpdate, wireProposal } from '@test/fixtures/feed';
import { wireProfile } from '@test/fixtures/profile';
import type { WireSlots } from '@test/fixtures/replies';

// Wire data for an evening of games: events with four showcase markets each. The first event is opened.

const SHOWCASE_MARKETS = 4;
const OPENED_MARKETS = 300;
const SHOWCASE_SUBFEED = 3_000_001;
const OPENED_SUBFEED = 1_000_001;
export const OPENED_EVENT = 0;
/** Frames only touch events that the smallest evening has, so the same frames work for every size. */
export const FEWEST_EVENTS = 30;

export const eventKey = (event: number) => `${410_000 + event}_c_p_${7_000 + event}_inplay`;

/** Three lines with two sides each. */
function market(event: number, subfeed_code: number, index: number, revision_id: number) {
  const market_fkey = `${410_000 + event}_m_${subfeed_code}_${index}`;
  const groups = range(3).map((line) =>
    wireBetGroup({
      group_tag: `line_${line}`,
      proposals: range(2).map((side) =>
        wireProposal({
          proposal_fkey: `${market_fkey}_p_${line}_${side}`,
          market_fkey,
          t_142_selection_param_1: `${line + 0.5}`,
          t_151_cell_text_1: `${line + 0.5}`,
          coeff: (side ? -1 : 1) * (105 + ((revision_id * 5 + index) % 200)),
          coeff_updated_utc: 1_700_000_000_000 + revision_id * 1000,
        }),
      ),
    }),
  );
  return wireMarket({ conflict_fkey: eventKey(event), market_fkey, subfeed_code, revision_id, groups });
}

const update = (event: number, subfeed_code: number, indexes: number[], revision_id: number) =>
  wirePackedUpdate({
    conflict_fkeys: [eventKey(event)],
    subfeed_code,
    revision_id,
    update_type: revision_id === 1 ? DiffUpdateType.CONST_137_REPLACE : DiffUpdateType.CONST_138_INCREMENTAL,
    market_updates: indexes.map((index) => market(event, subfeed_code, index, revision_id)),
  });

export const firstReply = (events: number): WireSlots => ({
  sb_config: wireConfig(),
  sb_user_profile: wireProfile(),
  active_inplay_conflicts: range(events).map((event) => wireEvent({ conflict_fkey: eventKey(event) })),
  inplay_subfeeds_updates: [
    ...range(events).map((event) => update(event, SHOWCASE_SUBFEED, range(SHOWCASE_MARKETS), 1)),
    update(OPENED_EVENT, OPENED_SUBFEED, range(OPENED_MARKETS), 1),
  ],
});

/** The text of the nth live frame. Half of the changed markets are the opened event's, the others one per event. */
export function frame(number: number, changedMarkets: number) {
  const revision = number + 2;
  const ofOpened = (changedMarkets + (number % 2)) >> 1;
  const updates = range(changedMarkets - ofOpened).map((offset) =>
    update((number * 7 + offset) % FEWEST_EVENTS, SHOWCASE_SUBFEED, [(number + offset) % SHOWCASE_MARKETS], revision),
  );
  if (ofOpened > 0) {
    const indexes = range(ofOpened).map((offset) => (number * 13 + offset * 7) % OPENED_MARKETS);
    updates.push(update(OPENED_EVENT, OPENED_SUBFEED, indexes, revision));
  }
  return JSON.stringify({ inplay_subfeeds_update: updates });
}
