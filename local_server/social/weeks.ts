import { PickSelectionState } from '@/common/codes/AppEnumerations';

import type { Community } from './Community';
import type { Member } from './Member';
import { DAY } from '../Clock';
import { Random } from '../Random';

const WEEK = 7 * DAY;
/** Midnight on a Sunday in US Eastern time. Daylight saving time is ignored. */
const FIRST_SUNDAY = Date.UTC(1970, 0, 4, 5);
/** How far back the leaderboards, badges and statistics reach. */
export const PAST_WEEKS = 8;

export const weekAt = (millis: number) => Math.floor((millis - FIRST_SUNDAY) / WEEK);
export const startOf = (week: number) => FIRST_SUNDAY + week * WEEK;

/** What a member achieved in a week. */
export interface Result {
  readonly member: Member;
  picks: number;
  hits: number;
  won: number;
}

export const scoreOf = ({ hits, won }: Result) => 12 * hits + Math.round(won / 1000);
export const hitRateOf = ({ picks, hits }: Pick<Result, 'picks' | 'hits'>) =>
  picks ? Math.round((100 * hits) / picks) : null;

/** A generated result for the part of the week before this day. It is the same for the same seed. */
function pastOf(member: Member, week: number, seed: number): Result {
  const random = new Random(seed + 7919 * week + 104_729 * member.id);
  const picks = member.skill ? Math.round(random.between(14, 20 + 9 * member.level)) : 0;
  const hits = Math.round(picks * Math.max(0, (member.skill ?? 0) + random.between(-0.06, 0.06)));
  return { member, picks, hits, won: Math.round(hits * random.between(1200, 2400) * member.level ** 1.8) };
}

/** Every member's result for a week, best first: the generated history plus the coin picks settled since. */
export function resultsOf(community: Community, week: number): Result[] {
  const results = new Map(community.members.map((member) => [member, pastOf(member, week, community.world.seed)]));
  for (const { owner, pick, isOpen, isInCoins } of community.posts) {
    const result = results.get(owner);
    if (!result || isOpen || !isInCoins || weekAt(pick.settledAt) !== week) continue;
    result.picks++;
    if (pick.state !== PickSelectionState.CONST_511_SETTLED_AS_WIN) continue;
    result.hits++;
    result.won += pick.payout;
  }
  return [...results.values()].sort((a, b) => scoreOf(b) - scoreOf(a));
}
