import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { useSelector } from 'react-redux';

import { AppTheme } from '@/common/AppTheme';
import { Constants } from '@/common/config/Constants';
import type { TopEventStats } from '@/model/social/eventStats';
import { AppUtils } from '@/store/AppUtils';
import type { AppState } from '@/store/rootReducer';
import { AppSelectors } from '@/store/selectors/AppSelectors';
import { CoreSelectors } from '@/store/selectors/CoreSelectors';
import { SocialSelectors } from '@/store/selectors/SocialSelectors';
import { TabFilter, type TabFilterItem } from '@/ui/tabs/TabFilter';
import { useCollapsibleHeader } from '@/ui/tabs/useCollapsibleHeader';

import { ArenaTab } from './ArenaTab';
import { SummaryTab } from './SummaryTab';

const SUMMARY: TabFilterItem<string> = { value: Constants.activitySummaryTabCode, label: 'Summary' };

const selectViewer = (state: AppState) =>
  AppSelectors.isAuthenticated(state) ? SocialSelectors.combinedAuthenticatedUserProfile(state).user_fkey : 'visitor';

/** The tab filter over the Summary or the feed of one arena. */
export function ActivityFeed({ shouldOpenGlobalTab }: { readonly shouldOpenGlobalTab: boolean }) {
  const arenas = AppUtils.mapArenasToTabFilter(useSelector(CoreSelectors.Miscellaneous.activityFeedArenas));
  const viewer = useSelector(selectViewer);
  const [chosen, setChosen] = useState(SUMMARY.value);
  const [topEventStats, setTopEventStats] = useState<TopEventStats | null>(null);
  const { handleScroll, headerY, collapsibleHeaderY, reset } = useCollapsibleHeader(AppTheme.TAB_FILTER_HEIGHT);

  // The chosen arena can leave the list: some codes contain the user's key.
  const selected = (shouldOpenGlobalTab ? arenas[0] : arenas.find(({ value }) => value === chosen)) ?? SUMMARY;
  if (selected.value !== chosen) setChosen(selected.value);

  // Each tab and each user gets a new body, which loads itself. So no card, late reply or spinner carries over, and a
  // visitor's cards, which lack relations and own reactions, do not outlast a sign-in.
  const bodyKey = `${viewer}/${selected.value}`;
  useEffect(reset, [bodyKey, reset]);

  const handleSelectHighStakesFilter = () => {
    const highStakes = arenas.find(({ label }) => label.toLowerCase() === 'high stakes');
    if (highStakes) setChosen(highStakes.value);
  };

  return (
    <View style={styles.frame}>
      <Animated.View testID="ActivityFeed.filter" style={[styles.filter, headerY]}>
        <TabFilter
          isGlowingTabBar
          data={[SUMMARY, ...arenas]}
          selectedValue={selected}
          onPress={({ value }) => setChosen(value)}
        />
      </Animated.View>
      {selected === SUMMARY ? (
        <SummaryTab key={bodyKey} stats={topEventStats} onLoaded={setTopEventStats} />
      ) : (
        <ArenaTab
          key={bodyKey}
          arena={selected}
          collapsibleHeaderY={collapsibleHeaderY}
          handleScroll={handleScroll}
          handleSelectHighStakesFilter={handleSelectHighStakesFilter}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1, overflow: 'hidden' },
  filter: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 1 },
});
