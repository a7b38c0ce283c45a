import { ScrollView } from 'react-native';

import { AppTheme } from '@/common/AppTheme';
import type { TopEventStats } from '@/model/social/eventStats';
import { ActivityFeedRefreshControl } from '@/screens/social/shared/feed/ActivityFeedRefreshControl';
import { useNonAuthedPlaqueHeight } from '@/ui/screen/useNonAuthedPlaqueHeight';
import { useSpaceForTicketChip } from '@/ui/screen/useSpaceForTicketChip';

import { PopularParlays } from './parlay/PopularParlays';
import { PopularProposalsGroup } from './PopularProposalsGroup';
import { PopularUpcomingGames } from './PopularUpcomingGames';

interface Props {
  readonly topEventsResponse: TopEventStats | null;
  readonly handleRefresh?: () => void;
  readonly isRefreshing: boolean;
  readonly testID?: string;
}

/** The games, proposals and parlays that the community picks most. */
export function SummaryTabContent({ topEventsResponse: stats, handleRefresh, isRefreshing, testID }: Props) {
  const paddingBottom = useNonAuthedPlaqueHeight() + useSpaceForTicketChip(40);
  if (!stats) return null;
  return (
    <ScrollView
      testID={testID}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={{ paddingTop: AppTheme.TAB_FILTER_HEIGHT, paddingBottom }}
      refreshControl={
        handleRefresh && (
          <ActivityFeedRefreshControl
            progressViewOffset={AppTheme.TAB_FILTER_HEIGHT}
            refreshing={isRefreshing}
            onRefresh={handleRefresh}
          />
        )
      }
    >
      <PopularUpcomingGames stats_events={stats.stats_events} />
      {stats.proposals_groups.map((group, index) => (
        <PopularProposalsGroup key={index} group={group} />
      ))}
      <PopularParlays popularParlays={stats.popular_parlays} />
    </ScrollView>
  );
}
