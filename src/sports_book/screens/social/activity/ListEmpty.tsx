import { useSelector } from 'react-redux';

import { AppTheme } from '@/common/AppTheme';
import { ActivityFeedRefreshControl } from '@/screens/social/shared/feed/ActivityFeedRefreshControl';
import { ListEmptyFooter } from '@/screens/social/shared/feed/ListEmptyFooter';
import { panelStyle, PanelScrollView } from '@/screens/social/shared/feed/PanelScrollView';
import { isFollowingsArena, isFriendsArena } from '@/screens/social/shared/feed/personalArenas';
import { SocialSelectors } from '@/store/selectors/SocialSelectors';
import { ListEmpty as EmptyState } from '@/ui/status/ListEmpty';
import type { TabFilterItem } from '@/ui/tabs/TabFilter';

interface Props {
  readonly selectedValue: TabFilterItem<string>;
  readonly isRefreshing: boolean;
  readonly onFeedRefresh: () => void;
  readonly onSelectHighStakesFilter: () => void;
  readonly onSelectLeaderboardFilter: () => void;
}

/** What an arena without picks shows. */
export function ListEmpty({ selectedValue, isRefreshing, onFeedRefresh, ...links }: Props) {
  const profile = useSelector(SocialSelectors.socialMyProfile);
  const isPersonal = isFollowingsArena(selectedValue.value) || isFriendsArena(selectedValue.value);
  const followsNobody = profile !== null && profile.count_following <= 0;

  return (
    <PanelScrollView
      refreshControl={
        <ActivityFeedRefreshControl
          progressViewOffset={AppTheme.TAB_FILTER_HEIGHT}
          refreshing={isRefreshing}
          onRefresh={onFeedRefresh}
        />
      }
    >
      <EmptyState type={isPersonal && followsNobody ? 'activityFeedFriends' : 'myPicks'} containerStyle={panelStyle}>
        <ListEmptyFooter
          selectedFilter={selectedValue}
          onHighStakes={links.onSelectHighStakesFilter}
          onLeaderboard={links.onSelectLeaderboardFilter}
        />
      </EmptyState>
    </PanelScrollView>
  );
}
