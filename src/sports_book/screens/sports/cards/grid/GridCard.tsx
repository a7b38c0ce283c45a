/*
 * Shows an event as a table: a header with the start time and column labels, a row of odds for
 * each team, and a footer. The texts and the slots are two grids with the same indexes, so a row's
 * name, its column labels and its cells are found by position alone. The number of text rows
 * decides whether the draw is shown, so one component serves both the 2x3 and the 3x3 kinds.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { CardColumnHeader } from '@/screens/sports/cards/CardColumnHeader';
import { CardRegularFooter } from '@/screens/sports/cards/CardRegularFooter';
import { cardSizes } from '@/screens/sports/cards/cardSizes';
import type { GameCardGrid } from '@/screens/sports/cards/records/GameCard';
import { SharedCardContainer } from '@/screens/sports/cards/SharedCardContainer';
import { EventStartTime } from '@/screens/sports/shared/EventStartTime';

import { CardRowHeader } from './CardRowHeader';
import { CardSingleProposal } from './CardSingleProposal';

/**
 * Indexes into both grids. They start at 1 because column 0 contains the names.
 */
const CELL_COLUMNS = [1, 2, 3];
/**
 * The place in this list is the group, and the group's data is in row group + 1. The list is cut
 * to the number of text rows less the header: 3 rows give [1, 2], and 4 rows give [1, 2, -1]. The
 * header row must therefore be present even when its labels are empty.
 */
const TEAM_POSITIONS = [1, 2, -1] as const;

interface Props {
  readonly cardData: GameCardGrid;
  readonly testID: string;
}

/** A row of three odds for each team, and a third row where a game can end in a draw. */
export const GridCard = memo(function GridCard({ cardData: card, testID }: Props) {
  // The cells' test IDs count across the rows: the last cell of the second row is 1 * 3 + 2 = 5,
  // and a third row continues with 6 to 8.
  const { eventConflictFkey, channelId, isLive, topGridTexts, shoppingCartProposalItems } = card;
  // There is no third entry, so the draw's row falls back to an empty logo.
  const logos = [card.logos.homeTeamLogo, card.logos.awayTeamLogo];

  return (
    <SharedCardContainer testID={`${testID}.SharedCardContainer`} type={card.type}>
      <View style={styles.header}>
        <View style={styles.start}>
          <EventStartTime
            testID={`${testID}.EventStartTime`}
            isLive={isLive}
            startDateStamp={card.eventStartDateStamp}
            liveDesc={card.liveStateDesc}
          />
        </View>
        {CELL_COLUMNS.map((column) => (
          <CardColumnHeader key={column} label={topGridTexts[0]?.[column] ?? ''} />
        ))}
      </View>
      {TEAM_POSITIONS.slice(0, topGridTexts.length - 1).map((teamPosition, group) => (
        <View key={teamPosition} style={styles.group}>
          <CardRowHeader
            testID={`${testID}.CardRowHeader.${group}`}
            eventConflictFkey={eventConflictFkey}
            channelId={channelId}
            teamName={topGridTexts[group + 1]?.[0]}
            logo={logos[group] ?? ''}
            teamPosition={teamPosition}
            isLive={isLive}
            liveScoreHome={card.liveScoreHome}
            liveScoreAway={card.liveScoreAway}
          />
          {CELL_COLUMNS.map((column, place) => (
            <CardSingleProposal
              key={column}
              testID={`${testID}.CardSingleProposal.${group * CELL_COLUMNS.length + place}`}
              cellParamsHolder={shoppingCartProposalItems[group + 1]?.[column]}
            />
          ))}
        </View>
      ))}
      <CardRegularFooter
        testID={`${testID}.CardRegularFooter`}
        eventConflictFkey={eventConflictFkey}
        channelId={channelId}
        eventNote={card.eventNote}
        marketsCount={card.marketsCount}
      />
    </SharedCardContainer>
  );
});

/**
 * The groups have equal flex, so two or three rows divide the available height evenly. In the
 * header, the start time takes the width that the column labels leave.
 */
const styles = StyleSheet.create({
  header: {
    height: 33,
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: 10,
    paddingRight: cardSizes.gridPaddingRight - cardSizes.cellGap,
  },
  start: { flex: 1 },
  group: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: cardSizes.cellGap,
    marginBottom: 7,
    paddingLeft: 10,
    paddingRight: cardSizes.gridPaddingRight,
  },
});
