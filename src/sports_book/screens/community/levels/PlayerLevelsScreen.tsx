/*
 * Loads the league for the user's level and shows it above a bar with the week's dates. Both ways
 * of loading pass their reply through the same load function, so they share one report and one
 * rule for which reply is kept. Each reply also supplies the period for the next request, which
 * keeps the screen on the same week. The bar gets no offset handler, so it has no arrows.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useSelector } from 'react-redux';

import { AppTheme } from '@/common/AppTheme';
import type { LevelLeague } from '@/model/social/leaderboards';
import { DateSelectionTabs } from '@/screens/community/leaderboards/week/DateSelectionTabs';
import { periodOf, useWeeklyReport } from '@/screens/community/leaderboards/week/useWeeklyReport';
import { SocialFeedAPI } from '@/server/social/SocialFeedAPI';
import { SocialSelectors } from '@/store/selectors/SocialSelectors';
import { useRefocus } from '@/ui/hooks/useRefocus';
import { RegularHeader } from '@/ui/screen/RegularHeader';
import { Screen } from '@/ui/screen/Screen';
import { emptyStates } from '@/ui/status/emptyStates';
import { ListEmpty } from '@/ui/status/ListEmpty';
import { RegularLoadingContainer } from '@/ui/status/RegularLoadingContainer';

import { entriesOf, unrankedRowOf } from './leagueEntries';
import { PlayerLevelsList } from './PlayerLevelsList';

/** This week's league of the players on the user's level. */
export function PlayerLevelsScreen() {
  const { bottom } = useSafeAreaInsets();
  const profile = useSelector(SocialSelectors.socialMyProfile);
  const level = profile?.player_levels.current;
  const { report: league, load } = useWeeklyReport<LevelLeague>();

  // Falls back to level 1 when the profile is missing or its level is 0, giving "player_level__1".
  const arenaCode = `player_level__${level?.level || 1}`;
  // Before the first reply this is anchor -1 with offset 0. After it, the anchor and offset are
  // those of the league on show.
  const period = periodOf(league?.period_meta);
  useRefocus(() => void load(SocialFeedAPI.safeGetPlayerLevelsLeaderboard(arenaCode, period)));

  function renderRows(shown: LevelLeague) {
    // The list needs the profile to make an unranked row when the league has none for the user.
    // Until it is there, an empty view fills the space and keeps the date bar at the bottom.
    if (!profile) return <View style={styles.filling} />;
    const entries = entriesOf(shown);
    if (entries.length === 0) return <ListEmpty type="playerLevels" descriptionColor="purple" />;
    return <PlayerLevelsList league={shown} entries={entries} ownRow={shown.current_user ?? unrankedRowOf(profile)} />;
  }

  return (
    <>
      <RegularHeader title={level ? `${level.name} Leaderboard` : 'Leaderboard'} />
      <Screen testID="PlayerLevelsScreen" withTopShadow backgroundColor="white">
        <RegularLoadingContainer
          isRequestBackground={!!league}
          errorImageSource={emptyStates.playerLevels.picture}
          errorLayoutStyle={errorStyles}
          onRequest={() => load(SocialFeedAPI.safeGetPlayerLevelsLeaderboardInBackground(arenaCode, period))}
        >
          {league && (
            <>
              {renderRows(league)}
              <DateSelectionTabs periodMeta={league.period_meta} />
              <View style={[styles.inset, { height: bottom }]} />
            </>
          )}
        </RegularLoadingContainer>
      </Screen>
    </>
  );
}

/**
 * The inset below the date bar has the bar's colour, so the bar seems to reach the bottom edge of
 * the screen.
 */
const styles = StyleSheet.create({ filling: { flex: 1 }, inset: { backgroundColor: AppTheme.colors.purple } });

const errorStyles = StyleSheet.create({ image: { width: 120, height: 120 }, title: { color: AppTheme.colors.purple } });
