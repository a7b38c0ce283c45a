/*
 * Shows a page-by-page list of the user's picks for a given mode and currency. The loading
 * container gets loadFirstPage as its request, and its children are either the empty notice or the
 * feed, which calls loadNextPage when its end is reached. The items and both loaders come from one
 * usePagedReport call, so they belong to the same report.
 */
import type { CurrencyMode } from '@/common/codes/AppEnumerations';
import type { Data__SB_Pick } from '@/model/picks/AdapterSBPick';
import { ActivityFeedList } from '@/screens/social/shared/feed/ActivityFeedList';
import { Card } from '@/screens/social/shared/pick_card/Card';
import type { PicksReportMode } from '@/server/api/PrivateCoreApi';
import { usePagedReport } from '@/ui/hooks/usePagedReport';
import { ListEmpty } from '@/ui/status/ListEmpty';
import { RegularLoadingContainer } from '@/ui/status/RegularLoadingContainer';
import { TabFlashList } from '@/ui/tabs/TabFlashList';
import { TAB_BAR_HEIGHT } from '@/ui/tabs/TopTabs';

import { myPicksReport } from './myPicksReport';

interface Props {
  readonly mode: PicksReportMode;
  readonly currency: CurrencyMode;
}

/**
 * Pushes the error layout down by the tab bar's height, so that it starts below the bar.
 */
const belowTabBar = { container: { marginTop: TAB_BAR_HEIGHT } };

/**
 * Defined outside the component, so the list gets the same function on every render.
 */
const renderCard = ({ item }: { item: Data__SB_Pick }) => <Card pick={item} isHeaderSimplified isOwnPickFooter />;

/** One tab of My Picks. It loads once, when it mounts: give it another `key` for another currency. */
export function MyPicksList({ mode, currency }: Props) {
  const { items, loadFirstPage, loadNextPage } = usePagedReport(myPicksReport(mode, currency));
  return (
    <RegularLoadingContainer onRequest={loadFirstPage} errorLayoutStyle={belowTabBar}>
      {items.length === 0 ? (
        <ListEmpty type="myPicks" />
      ) : (
        <ActivityFeedList
          ListComponent={TabFlashList}
          data={items}
          renderItem={renderCard}
          onEndReached={loadNextPage}
        />
      )}
    </RegularLoadingContainer>
  );
}
