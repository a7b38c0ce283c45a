/*
 * Combines the sign-in state, the stored profile and the row from the server into one row to show
 * as the user's own.
 */
import { useSelector } from 'react-redux';

import type { LeaderboardRow } from '@/model/social/leaderboards';
import { AppSelectors } from '@/store/selectors/AppSelectors';
import { SocialSelectors } from '@/store/selectors/SocialSelectors';

import type { ListItemRow } from './standings/ListItem';

/** The user's standing: the server's, or else an unranked one made from their profile. Null for a visitor. */
export function useOwnRow(currentUser: LeaderboardRow | null): ListItemRow | null {
  const isAuthenticated = useSelector(AppSelectors.isAuthenticated);
  const user = useSelector(SocialSelectors.combinedAuthenticatedUserProfile);
  const profile = useSelector(SocialSelectors.socialMyProfile);
  // Comes after the selectors because hooks must run in the same order on each render. It also
  // means that a visitor gets null even when a row is passed in.
  if (!isAuthenticated) return null;
  return (
    currentUser ?? {
      ...user,
      user_type: profile?.user_type,
      player_level_icon: profile?.player_levels.current.icon,
      relation: undefined,
      rank: 0,
      social_amount_won: 0,
      hit_rate: 0,
      score: null,
    }
  );
}
