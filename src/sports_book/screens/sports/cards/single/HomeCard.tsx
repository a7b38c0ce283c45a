/*
 * Sets two teams opposite each other above a row of odds cells, with the live score or a "versus"
 * picture between them. The number of slots selects a two-way or three-way layout, and that layout
 * gives one width to both the teams and the cells, so that each team stands above its own odds.
 * Only the teams and the centre are inside the link to the event; the cells are outside it and
 * handle their own touches.
 */
import { Image } from 'expo-image';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppTheme } from '@/common/AppTheme';
import { Constants } from '@/common/config/Constants';
import { CardNote } from '@/screens/sports/cards/CardNote';
import { CardTeamLogo } from '@/screens/sports/cards/CardTeamLogo';
import { CardTeamName } from '@/screens/sports/cards/CardTeamName';
import { EventLink } from '@/screens/sports/cards/EventLink';
import type { GameCard1x1 } from '@/screens/sports/cards/records/GameCard';
import { SharedCardContainer } from '@/screens/sports/cards/SharedCardContainer';
import { OddsCell } from '@/screens/sports/shared/odds_cell/OddsCell';
import { cardWidth } from '@/ui/layout/CardContainer';

import { CardHomeHeader } from './CardHomeHeader';
import { CardHomeLiveScore } from './CardHomeLiveScore';

/**
 * A static require of a picture gives a numeric asset id, which Image accepts as a source.
 */
const versusLabel: number = require('@/assets/pictures/versusLabel.webp');

/**
 * Positions are group indexes in display order. On a card 360 wide each cell is 144, so two cells
 * and the side paddings of 15 leave 42 points between the teams.
 */
const TWO_WAY = { positions: [0, 1], width: cardWidth / 2.5, namePadding: 10 };
/** The draw is the market's last group, but is shown between the teams. */
const THREE_WAY = { positions: [0, 2, 1], width: (cardWidth - 60) / 3, namePadding: AppTheme.isNarrow ? 0 : 10 };

interface Props {
  readonly cardData: GameCard1x1;
  readonly testID: string;
}

/** Two teams face to face, each above its moneyline. */
export const HomeCard = memo(function HomeCard({ cardData: card, testID }: Props) {
  // Names and logos are read at the first and second places in both layouts; only the odds cells
  // are reordered.
  const { eventConflictFkey, channelId, isLive, eventNote, teamNames, logos, shoppingCartProposalItems } = card;
  // Exactly three slots select the draw layout. With any other number two cells are drawn, and a
  // missing slot reaches its cell as undefined. On a card 360 wide, three-way cells are (360 - 60)
  // / 3 = 100 wide, which leaves two gaps of 15. The test IDs use the group's index, so the draw
  // in the middle is number 2.
  const { positions, width, namePadding } = shoppingCartProposalItems.length === 3 ? THREE_WAY : TWO_WAY;

  // An event of the MMA channel keeps the "versus" picture while it is live. An empty note hides
  // the container's footer.
  return (
    <SharedCardContainer testID={`${testID}.SharedCardContainer`} type={card.type} isFooterHidden={!eventNote}>
      <CardHomeHeader
        testID={`${testID}.CardHomeHeader`}
        eventConflictFkey={eventConflictFkey}
        channelId={channelId}
        isLive={isLive}
        liveStateDesc={card.liveStateDesc}
        eventStartDateStamp={card.eventStartDateStamp}
        marketsCount={card.marketsCount}
      />
      <EventLink eventConflictFkey={eventConflictFkey} channelId={channelId} style={styles.faceOff}>
        <Side
          testID={`${testID}.CardTeamName.0`}
          name={teamNames[0]}
          logo={logos.homeTeamLogo}
          width={width}
          padding={namePadding}
        />
        <View style={styles.centre}>
          {isLive && channelId !== Constants.mmaChannelId ? (
            <CardHomeLiveScore
              channelId={channelId}
              liveScoreHome={card.liveScoreHome}
              liveScoreAway={card.liveScoreAway}
            />
          ) : (
            <Image source={versusLabel} accessibilityLabel="versus" contentFit="contain" style={styles.versus} />
          )}
        </View>
        <Side
          testID={`${testID}.CardTeamName.1`}
          name={teamNames[1]}
          logo={logos.awayTeamLogo}
          width={width}
          padding={namePadding}
        />
      </EventLink>
      <View style={styles.odds}>
        {positions.map((position) => (
          <OddsCell
            key={position}
            testID={`${testID}.CardHomeProposal.${position}.CardCellWrapper`}
            coeffTestID={`${testID}.CardHomeProposal.${position}.coeff`}
            cellParamsHolder={shoppingCartProposalItems[position]}
            width={width}
            height={40}
          />
        ))}
      </View>
      <CardNote note={eventNote} />
    </SharedCardContainer>
  );
});

interface SideProps {
  /**
   * Undefined when the market has fewer groups than teams to show.
   */
  readonly name: string | undefined;
  readonly logo: string;
  readonly width: number;
  readonly padding: number;
  readonly testID: string;
}

/**
 * The name is centred in the height under the crest, or in the full height when there is no logo.
 * The small top padding is applied only with a crest, so that it does not push a lone name off
 * centre.
 */
const Side = ({ name, logo, width, padding, testID }: SideProps) => (
  <View style={[styles.side, !!logo && styles.sideWithLogo, { width, paddingHorizontal: padding }]}>
    {!!logo && <CardTeamLogo uri={logo} size="large" />}
    <View style={styles.name}>
      <CardTeamName testID={testID} teamName={name} />
    </View>
  </View>
);

/**
 * The centre is only 30 wide, but the live score in it is 110 and extends 40 points past each
 * side. Centring the children keeps that overflow even.
 */
const styles = StyleSheet.create({
  faceOff: { flex: 1, flexDirection: 'row', justifyContent: 'space-between', paddingHorizontal: 15 },
  side: { alignItems: 'center' },
  sideWithLogo: { paddingTop: 4 },
  name: { flex: 1, alignSelf: 'stretch', justifyContent: 'center' },
  centre: { width: 30, alignItems: 'center', justifyContent: 'center' },
  versus: { width: 20, height: 25 },
  odds: { flexDirection: 'row', justifyContent: 'space-between', paddingHorizontal: 15, paddingBottom: 15 },
});
