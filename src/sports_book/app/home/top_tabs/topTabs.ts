import type { ComponentType } from 'react';

import type { RouteParams } from '@/common/navigation/routes';
import { ChallengesScreen } from '@/screens/community/challenges/ChallengesScreen';
import { LeaderBoardScreen } from '@/screens/community/leaderboards/LeaderBoardScreen';
import { SportsBookScreen } from '@/screens/sports/SportsBookScreen';
import { PlayThroughProgressScreen } from '@/screens/wallet/play_through/PlayThroughProgressScreen';
import type { AppState } from '@/store/rootReducer';
import { AppSelectors } from '@/store/selectors/AppSelectors';
import { CoreSelectors } from '@/store/selectors/CoreSelectors';
import { getIsCashMode } from '@/store/selectors/inputs';

interface TopTabConfig {
  readonly name: NonNullable<RouteParams<'HOME'>>['screen'];
  readonly label: string;
  /** Runs when the tab is first opened. */
  readonly getScreen: () => ComponentType;
  readonly isPresent: (state: AppState) => boolean;
}

const topTabs: readonly TopTabConfig[] = [
  {
    name: 'Sports',
    label: 'Make Free Picks',
    getScreen: () => SportsBookScreen,
    isPresent: () => true,
  },
  {
    name: 'Leaderboards',
    label: 'Leaderboards',
    getScreen: () => LeaderBoardScreen,
    isPresent: (state) =>
      !getIsCashMode(state) && !CoreSelectors.Miscellaneous.leaderboardAccessConfig(state).isDisabled,
  },
  {
    name: 'Challenges',
    label: 'Challenges',
    getScreen: () => ChallengesScreen,
    isPresent: (state) => !getIsCashMode(state),
  },
  {
    name: 'PlayThrough',
    label: 'Prize Play-Through',
    getScreen: () => PlayThroughProgressScreen,
    isPresent: (state) => getIsCashMode(state) && AppSelectors.isAuthenticated(state),
  },
];

/** From left to right. */
export const getTopTabs = (state: AppState) => topTabs.filter((tab) => tab.isPresent(state));
