/*
 * Shows a sport's leagues as a section that folds in two independent steps: the whole section, and
 * the minor leagues inside it. Heights are not measured but computed from row counts.
 */
import { memo, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppTheme } from '@/common/AppTheme';
import type { Data__SB_Channel } from '@/model/config/AdapterSBChannel';
import { ChannelUtils, type LeagueGroup } from '@/store/rules/ChannelUtils';

import { ExpandLeaguesItem } from './ExpandLeaguesItem';
import { FoldingRows } from './FoldingRows';
import { LeagueItem } from './LeagueItem';
import { MenuItemSubHeader } from './MenuItemSubHeader';

/** One sport: its major leagues and, behind "Show More", the minor ones. */
export const MajorLeagueItem = memo(function MajorLeagueItem({ leagueConfig }: { readonly leagueConfig: LeagueGroup }) {
  // A count, not a flag, because the header takes it as half turns and so gets a growing number.
  // Even counts are open: 0 is open, 1 closed, 2 open again.
  const [presses, setPresses] = useState(0);
  // Kept apart from `presses`, so closing and reopening the section leaves the minor leagues as
  // they were.
  const [areMinorsShown, setMinorsShown] = useState(false);
  const isOpen = presses % 2 === 0;
  const majors = ChannelUtils.extractMajorLeagues(leagueConfig.data);
  const minors = ChannelUtils.extractMinorLeagues(leagueConfig.data);
  const hasMinors = minors.length > 0;
  // The extra row is the "Show More" button. With 3 majors and 4 minors this is 4, and the section
  // is 8 rows high when expanded and 0 when closed. It fades only below 4.
  const usualRows = majors.length + (hasMinors ? 1 : 0);
  const minorRows = areMinorsShown ? minors.length : 0;

  const toRow = (league: Data__SB_Channel) => (
    <LeagueItem key={league.id} league={league} eventsCount={ChannelUtils.getLeaguesCount([league], leagueConfig)} />
  );

  return (
    <View style={styles.section}>
      <MenuItemSubHeader
        skinId={leagueConfig.skinId}
        eventsCount={leagueConfig.totalCount}
        isOpen={isOpen}
        halfTurns={presses}
        onPress={() => setPresses(presses + 1)}
      />
      <FoldingRows rows={isOpen ? usualRows + minorRows : 0} opaqueFrom={usualRows}>
        {majors.map(toRow)}
        {hasMinors && (
          <>
            <FoldingRows rows={minorRows} opaqueFrom={minors.length}>
              {minors.map(toRow)}
            </FoldingRows>
            <ExpandLeaguesItem isExpanded={areMinorsShown} onPress={() => setMinorsShown(!areMinorsShown)} />
          </>
        )}
      </FoldingRows>
    </View>
  );
});

const styles = StyleSheet.create({
  section: { borderBottomWidth: 1, borderBottomColor: AppTheme.colors.whiteOpacity(0.06) },
});
