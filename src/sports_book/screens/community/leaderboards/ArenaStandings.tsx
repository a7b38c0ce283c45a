import { useRef } from 'react';

import type { Leaderboard, LeaderboardPeriod } from '@/model/social/leaderboards';
import { scrollingErrorProps } from '@/screens/social/shared/feed/PanelScrollView';
import { SocialFeedAPI } from '@/server/social/SocialFeedAPI';
import { useRefocus } from '@/ui/hooks/useRefocus';
import { RegularLoadingContainer } from '@/ui/status/RegularLoadingContainer';
import type { TabFilterItem } from '@/ui/tabs/TabFilter';

import { SocialListEmpty } from './SocialListEmpty';
import { type ArenaTabsHeader, StandingsList, type StandingsListRef } from './StandingsList';
import { DateSelectionTabs } from './week/DateSelectionTabs';
import { periodOf, useWeeklyReport } from './week/useWeeklyReport';

interface Props {
  readonly arena: TabFilterItem<string>;
  /** The week last shown, in any arena. */
  readonly week: LeaderboardPeriod | undefined;
  readonly header: ArenaTabsHeader;
  readonly onWeekShown: (week: LeaderboardPeriod) => void;
  readonly onSelectFirstArena: () => void;
}

/** Loads and shows the weeks of one arena. */
export function ArenaStandings({ arena, week, header, onWeekShown, onSelectFirstArena }: Props) {
  const list = useRef<StandingsListRef>(null);
  const { report, load } = useWeeklyReport<Leaderboard>(({ period_meta }) => onWeekShown(period_meta));
  const arenaCode = report?.arena_code ?? arena.value;

  const loadShownWeek = () => load(SocialFeedAPI.safeBackgroundGetLeaderboard(arenaCode, periodOf(week)));
  useRefocus(() => void loadShownWeek());

  function handleOffsetChange(offset: number) {
    list.current?.scrollToOffset({ offset: 0, animated: true });
    void load(SocialFeedAPI.safeBlockingGetLeaderboard(arenaCode, periodOf(week, offset)));
  }

  return (
    <RegularLoadingContainer onRequest={loadShownWeek} isRequestBackground={!!report} {...scrollingErrorProps}>
      {report?.data.length ? (
        <StandingsList listRef={list} leaderboard={report} header={header} />
      ) : (
        <SocialListEmpty arena={arena} profile={report?.profile} onSelectFirstArena={onSelectFirstArena} />
      )}
      {report && <DateSelectionTabs periodMeta={report.period_meta} onOffsetChange={handleOffsetChange} />}
    </RegularLoadingContainer>
  );
}
