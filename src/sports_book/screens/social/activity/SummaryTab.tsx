import { useNewestReply } from '@/common/async/useNewestReply';
import type { TopEventStats } from '@/model/social/eventStats';
import { scrollingErrorProps } from '@/screens/social/shared/feed/PanelScrollView';
import { SummaryTabContent } from '@/screens/social/summary/SummaryTabContent';
import { SocialFeedAPI } from '@/server/social/SocialFeedAPI';
import { useForegroundInterval } from '@/ui/hooks/useForegroundInterval';
import { useRefreshing } from '@/ui/hooks/useRefreshing';
import { RegularLoadingContainer } from '@/ui/status/RegularLoadingContainer';

const RELOAD_PERIOD_MILLIS = 300_000;

interface Props {
  /** The parent keeps the last reply, so a return to this tab shows it while the next one loads. */
  readonly stats: TopEventStats | null;
  readonly onLoaded: (stats: TopEventStats) => void;
}

/** Loads the Summary and keeps it up to date. */
export function SummaryTab({ stats, onLoaded }: Props) {
  const load = useNewestReply(onLoaded);

  const reload = () => load(SocialFeedAPI.safeBackgroundGetTopEventStats());
  const [isRefreshing, handleFeedRefresh] = useRefreshing(reload);
  useForegroundInterval('activityFeedSummary', RELOAD_PERIOD_MILLIS, isRefreshing, () => void reload());

  return (
    <RegularLoadingContainer
      {...scrollingErrorProps}
      isRequestBackground={stats !== null}
      onRequest={() => load(SocialFeedAPI.safeBlockingGetTopEventStats())}
    >
      <SummaryTabContent
        testID="SummaryTabContent"
        topEventsResponse={stats}
        handleRefresh={handleFeedRefresh}
        isRefreshing={isRefreshing}
      />
    </RegularLoadingContainer>
  );
}
