import { PlayerLevelLeaderboardUpgrading, SocialUserRelationStatus } from '@/common/codes/SocialEnumerations';
import type { LevelLeague, LevelLeagueRow } from '@/model/social/leaderboards';
import { SocialUtils } from '@/model/social/SocialUtils';

export const SEPARATOR = 'separator';

export type LeagueEntry = LevelLeagueRow | typeof SEPARATOR;

type Groups = Pick<LevelLeague, 'top_users' | 'middle_users' | 'bottom_users'>;

export const entriesOf = ({ top_users, middle_users, bottom_users }: Groups): LeagueEntry[] => [
  ...top_users,
  ...(top_users.length > 0 ? ([SEPARATOR] as const) : []),
  ...middle_users,
  ...(bottom_users.length > 0 ? ([SEPARATOR] as const) : []),
  ...bottom_users,
];

/**
 * The user's place among the entries, counted from 1, or 0 if they have none. Tied players share a rank, so the rank is
 * looked for only when the user's row is not listed.
 */
export function ownPlaceOf(entries: readonly LeagueEntry[], own: LevelLeagueRow) {
  if (SocialUtils.isUnranked(own.rank)) return { place: 0, isListed: false };
  const placeBy = (field: 'user_fkey' | 'rank') =>
    entries.findIndex((entry) => entry !== SEPARATOR && entry[field] === own[field]) + 1;
  const place = placeBy('user_fkey');
  return { place: place || placeBy('rank'), isListed: place > 0 };
}

/** Stands in for a user for whom the server sends no row. */
export const unrankedRowOf = ({
  user_fkey,
  username,
}: Pick<LevelLeagueRow, 'user_fkey' | 'username'>): LevelLeagueRow => ({
  user_fkey,
  username,
  social_amount_won: 0,
  rank: 0,
  upgrading: PlayerLevelLeaderboardUpgrading.SAME,
  relation: SocialUserRelationStatus.CONST__4239__NONE,
  hit_rate: 0,
  score: '0',
});
