import { BetProposalTypes } from '@/common/codes/AppEnumerations';

import type { League } from './channels';
import { NAME_COLUMN } from './gameMarkets';
import { Subfeed } from './Market';
import type { Names } from './Names';
import { SportEvent } from './SportEvent';
import { Tab } from './tabs';
import { HOUR } from '../Clock';

const LAST_IN_THE_LIST = 100_000;
const TITLE_CHANCES = [0.24, 0.17];

/** Who wins the league: two favourites and the field. The season outlasts the day, so picks on it stay open. */
export function futureOf(id: number, league: League, names: Names, now: number): SportEvent {
  const [away, home] = [names.side(league.sport.sides), names.side(league.sport.sides)];
  const event = new SportEvent({
    id,
    title: `${league.name} Champion`,
    home,
    away,
    startsAt: Math.ceil(now / HOUR) * HOUR + 60 * 24 * HOUR,
    channel: league.id,
    filters: [league.id],
    weight: LAST_IN_THE_LIST,
    note: 'To win the championship',
  });
  const type = BetProposalTypes.CONST_7791;
  const rows = () =>
    [away.name, home.name, 'Any other team'].map((name, index) => {
      const chance = TITLE_CHANCES[index] ?? TITLE_CHANCES.reduce((rest, taken) => rest - taken, 1);
      return { name, outcomes: [{ type, name, choice: 'winner', claim: { chance, isMet: () => false } }] };
    });
  // The card has three columns; the odds are in the last one.
  const columns = [NAME_COLUMN, [1, ''], [2, ''], [type, 'Winner']] as const;
  event.offer(
    [{ name: 'Champion', subfeed: Subfeed.showcase, tabs: [Tab.popular], columns, rows, isSingleOnly: true }],
    now,
  );
  return event;
}
