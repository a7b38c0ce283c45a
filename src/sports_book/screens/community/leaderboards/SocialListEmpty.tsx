/*
 * Fills the place of the standings when a week has none, with a message and ways to go on. The
 * arena's code and the counts in the user's profile pick the message, and the footer receives two
 * handlers: one asks the screen for its first arena, the other navigates away to the activity
 * screen. The bottom offset keeps the panel clear of the week bar.
 */
import { RootNavigation } from '@/common/navigation/RootNavigation';
import type { Leaderboard } from '@/model/social/leaderboards';
import { ListEmptyFooter } from '@/screens/social/shared/feed/ListEmptyFooter';
import { PanelScrollView, panelStyle } from '@/screens/social/shared/feed/PanelScrollView';
import { isFollowingsArena, isFriendsArena } from '@/screens/social/shared/feed/personalArenas';
import type { ListEmptyType } from '@/ui/status/emptyStates';
import { ListEmpty } from '@/ui/status/ListEmpty';
import type { TabFilterItem } from '@/ui/tabs/TabFilter';

import { WEEK_BAR_HEIGHT } from './week/DateSelectionTabs';

interface Props {
  readonly arena: TabFilterItem<string>;
  readonly profile: Leaderboard['profile'] | undefined;
  readonly onSelectFirstArena: () => void;
}

/**
 * A count of 0 and a missing profile are treated alike: 3 friends give 'leaderboardFriends', while
 * 0 friends or no profile give 'leaderboardNoFriends'. The counts matter only for the two personal
 * arenas.
 */
function typeOf(arenaCode: string, profile: Props['profile']): ListEmptyType {
  if (isFriendsArena(arenaCode)) return profile?.count_friends ? 'leaderboardFriends' : 'leaderboardNoFriends';
  if (isFollowingsArena(arenaCode)) return profile?.count_following ? 'leaderboardFollowing' : 'leaderboardNoFollowing';
  return 'leaderboardGeneral';
}

const handleHighStakesPress = () => RootNavigation.navigate('ACTIVITY', { shouldOpenGlobalTab: true });

/** What an arena shows in a week without standings. */
export const SocialListEmpty = ({ arena, profile, onSelectFirstArena }: Props) => (
  <PanelScrollView bottomOffset={WEEK_BAR_HEIGHT}>
    <ListEmpty type={typeOf(arena.value, profile)} containerStyle={panelStyle}>
      <ListEmptyFooter selectedFilter={arena} onLeaderboard={onSelectFirstArena} onHighStakes={handleHighStakesPress} />
    </ListEmpty>
  </PanelScrollView>
);
