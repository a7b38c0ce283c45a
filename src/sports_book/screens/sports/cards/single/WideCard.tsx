/*
 * Draws one event between two competitors as a card with a header line, a tappable row for each
 * side and a footer. The card data is first narrowed to a live tennis match or null, and that one
 * value decides the name column's width, the score header, the score cells and the separator, so
 * these appear and vanish together. Both rows and the footer receive the same event key and
 * channel.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppTheme } from '@/common/AppTheme';
import { Constants } from '@/common/config/Constants';
import { CardColumnHeader } from '@/screens/sports/cards/CardColumnHeader';
import { CardRegularFooter } from '@/screens/sports/cards/CardRegularFooter';
import { CardTeamName } from '@/screens/sports/cards/CardTeamName';
import { EventLink } from '@/screens/sports/cards/EventLink';
import { type GameCard1x1, type GameCardTennis, tennisGameCardGuard } from '@/screens/sports/cards/records/GameCard';
import { SharedCardContainer } from '@/screens/sports/cards/SharedCardContainer';
import { EventStartTime } from '@/screens/sports/shared/EventStartTime';
import { OddsCell } from '@/screens/sports/shared/odds_cell/OddsCell';
import { cardWidth } from '@/ui/layout/CardContainer';

import { TENNIS_STATS_WIDTH, TennisLiveStats } from './TennisLiveStats';

/**
 * Each number is an index into `teamNames` and `shoppingCartProposalItems`, so a row pairs a name
 * with the odds at the same index.
 */
const POSITIONS = [0, 1] as const;
/**
 * Also part of the separator's offset, so a change here moves the name cells and the separator
 * together.
 */
const NAME_LEFT = 15;
/**
 * Together with the odds cell's 30% this must leave room for the left margin: on a card 360 wide,
 * 15 + 223.2 + 108 leaves 13.8 spare.
 */
const NAME_WIDTH = 0.62 * cardWidth;
/**
 * The name cell gives up the width of the stats, so that the odds keep their place when a match
 * goes live.
 */
const NAME_WIDTH_BESIDE_SCORE = NAME_WIDTH - TENNIS_STATS_WIDTH;

interface Props {
  /**
   * `memo` compares props shallowly, so changed data must arrive as a new object to be drawn.
   */
  readonly cardData: GameCard1x1 | GameCardTennis;
  readonly testID: string;
}

/** Tennis, eSports, horse racing and poker: a row for each side, with its moneyline. Only tennis shows live play. */
export const WideCard = memo(function WideCard({ cardData: card, testID }: Props) {
  const { eventConflictFkey, channelId } = card;
  // The guard lets `sets`, `games` and `points` be read without casts. A live card of another kind
  // gives null too, and its start time is then told that the event is not live.
  const match = tennisGameCardGuard(card) && card.isLive ? card : null;
  // Shared by the header and the rows, which keeps the score header above the score cells.
  const nameCell = match ? styles.nameCellBesideScore : styles.nameCell;
  const rowID = (position: number) => `${testID}.CardSingleWideNameContainer.${position}`;

  return (
    <SharedCardContainer testID={`${testID}.CardSharedContainer`} type={card.type}>
      <View style={styles.header}>
        <View style={nameCell}>
          <EventStartTime
            testID={`${testID}.CardSingleWideHeader.eventStartTime`}
            isLive={!!match}
            liveDesc={card.liveStateDesc}
            startDateStamp={card.eventStartDateStamp}
          />
        </View>
        {match && <TennisLiveStats.Header />}
        <CardColumnHeader label="Moneyline" containerStyle={styles.moneyline} />
      </View>
      <View style={styles.sides}>
        {POSITIONS.map((position) => (
          <EventLink
            key={position}
            testID={rowID(position)}
            eventConflictFkey={eventConflictFkey}
            channelId={channelId}
            accessible={false}
            hitSlop={Constants.hitSlops.small}
            style={styles.side}
          >
            <View style={nameCell}>
              <CardTeamName
                testID={`${rowID(position)}.CardTeamName.${position}`}
                teamName={card.teamNames[position]}
                style={styles.name}
              />
            </View>
            {match && (
              <TennisLiveStats.TeamStats
                channelId={channelId}
                teamPosition={position}
                sets={match.sets}
                games={match.games}
                points={match.points}
              />
            )}
            <OddsCell
              testID={`${rowID(position)}.proposal`}
              coeffTestID={`${rowID(position)}.proposal.coeff`}
              cellParamsHolder={card.shoppingCartProposalItems[position]}
              width={0.3 * cardWidth}
              height={45}
            />
          </EventLink>
        ))}
        {match && <TennisLiveStats.Separator statsLeft={NAME_LEFT + NAME_WIDTH_BESIDE_SCORE} />}
      </View>
      <CardRegularFooter
        testID={`${testID}.CardSingleWideFooter`}
        eventConflictFkey={eventConflictFkey}
        channelId={channelId}
        eventNote={card.eventNote}
        marketsCount={card.marketsCount}
      />
    </SharedCardContainer>
  );
});

/**
 * The padding lies inside the width, so it shortens the room for the name without moving the next
 * cell.
 */
const nameCellOf = (width: number) => ({ width, marginLeft: NAME_LEFT, paddingRight: AppTheme.isNarrow ? 5 : 30 });

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center' },
  moneyline: { flex: 1, marginTop: 0, marginRight: 10 },
  sides: { flex: 1 },
  side: { flex: 1, flexDirection: 'row', alignItems: 'center', marginBottom: 10 },
  nameCell: nameCellOf(NAME_WIDTH),
  nameCellBesideScore: nameCellOf(NAME_WIDTH_BESIDE_SCORE),
  name: { textAlign: 'left' },
});
