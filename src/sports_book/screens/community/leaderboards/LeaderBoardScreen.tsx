/*
 * Keeps what must outlive a single arena's standings: the chosen arena, the shown week and the
 * collapsible header. A press on a tab changes the chosen arena, and the standings below are then
 * mounted afresh under a new key. Because the week is held here, it survives that remount: the old
 * body reports it through onWeekShown and the next one receives it as a prop.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import { useSelector } from 'react-redux';

import { AppTheme } from '@/common/AppTheme';
import type { LeaderboardPeriod } from '@/model/social/leaderboards';
import { AppUtils } from '@/store/AppUtils';
import { AppSelectors } from '@/store/selectors/AppSelectors';
import { CoreSelectors } from '@/store/selectors/CoreSelectors';
import { Screen } from '@/ui/screen/Screen';
import { ListEmpty } from '@/ui/status/ListEmpty';
import { TabFilter } from '@/ui/tabs/TabFilter';
import { useCollapsibleHeader } from '@/ui/tabs/useCollapsibleHeader';

import { ArenaStandings } from './ArenaStandings';

export function LeaderBoardScreen() {
  const arenas = AppUtils.mapArenasToTabFilter(useSelector(CoreSelectors.Miscellaneous.leaderboardArenas));
  const isAuthenticated = useSelector(AppSelectors.isAuthenticated);
  const [chosen, setChosen] = useState<string>();
  const [reloads, setReloads] = useState(0);
  const [week, setWeek] = useState<LeaderboardPeriod>();
  const header = useCollapsibleHeader(AppTheme.TAB_FILTER_HEIGHT);

  // The chosen arena can leave the list: some codes contain the user's key.
  const selected = arenas.find(({ value }) => value === chosen) ?? arenas[0];
  // Setting state during render makes React render this component again before its children. The
  // condition ends the loop, as both sides are equal the next time, or both undefined when there
  // are no arenas. Storing the fallback also means that an arena which leaves the list and returns
  // is not selected again by itself.
  if (selected?.value !== chosen) setChosen(selected?.value);

  function handleSelectFirstArena() {
    setChosen(arenas[0]?.value);
    // If the first arena is already chosen, the line above changes nothing, so this count is what
    // alters the key (from ".../0" to ".../1") and makes the standings load again.
    setReloads(reloads + 1);
  }

  return (
    <Screen testID="LeaderBoardScreen" style={styles.frame}>
      <Animated.View testID="LeaderBoardScreen.arenas" style={[styles.arenas, header.headerY]}>
        <TabFilter isGlowingTabBar data={arenas} selectedValue={selected} onPress={({ value }) => setChosen(value)} />
      </Animated.View>
      {selected ? (
        // Each arena and each user gets a new body, which loads itself, so no row or late reply carries over.
        <ArenaStandings
          key={`${isAuthenticated}/${selected.value}/${reloads}`}
          arena={selected}
          week={week}
          header={header}
          onWeekShown={setWeek}
          onSelectFirstArena={handleSelectFirstArena}
        />
      ) : (
        <ListEmpty type="leaderboardGeneral" />
      )}
    </Screen>
  );
}

const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
  arenas: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 1 },
});
