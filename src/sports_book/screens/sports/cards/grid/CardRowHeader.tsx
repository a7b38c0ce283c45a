/*
 * Renders the start of a grid row as a link to the event: the crest, the name and, while the event
 * is live, the score. The home and away scores pass through useScoresInOrder, and teamPosition
 * picks one of the two results.
 */
import { memo } from 'react';
import { StyleSheet } from 'react-native';

import { cardSizes } from '@/screens/sports/cards/cardSizes';
import { CardTeamLogo } from '@/screens/sports/cards/CardTeamLogo';
import { CardTeamName } from '@/screens/sports/cards/CardTeamName';
import { EventLink } from '@/screens/sports/cards/EventLink';
import { useScoresInOrder } from '@/screens/sports/cards/useScoresInOrder';
import { Text } from '@/ui/text/Text';

/**
 * Extends the touch area below and to the left of the row without changing the layout.
 */
const REACH = { bottom: 20, left: 20 };

interface Props {
  readonly eventConflictFkey: string;
  readonly channelId: number;
  readonly teamName: string | undefined;
  /**
   * An empty string shows no crest, which is what GridCard passes for the draw.
   */
  readonly logo: string;
  /** -1 is the row of neither team: the draw. */
  readonly teamPosition: 1 | 2 | -1;
  /**
   * Adds the score, except on the draw's row. On the narrowest phones it also removes the crest,
   * which makes room for that score.
   */
  readonly isLive: boolean;
  readonly liveScoreHome: number;
  readonly liveScoreAway: number;
  readonly testID: string;
}

export const CardRowHeader = memo(function CardRowHeader({ channelId, logo, teamPosition, testID, ...props }: Props) {
  // The draw's row calls this too and shows neither score, because a hook must not be called
  // conditionally.
  const { teamScore1, teamScore2 } = useScoresInOrder(channelId, props.liveScoreHome, props.liveScoreAway);
  return (
    <EventLink
      testID={testID}
      eventConflictFkey={props.eventConflictFkey}
      channelId={channelId}
      hitSlop={REACH}
      style={styles.row}
    >
      {!!logo && (cardSizes.hasLiveCrest || !props.isLive) && <CardTeamLogo uri={logo} size="small" />}
      <CardTeamName testID={`${testID}.CardTeamName`} teamName={props.teamName} style={styles.name} />
      {props.isLive && teamPosition !== -1 && (
        <Text font="headline" size={20} weight="bold" style={styles.score}>
          {teamPosition === 1 ? teamScore1 : teamScore2}
        </Text>
      )}
    </EventLink>
  );
});

const styles = StyleSheet.create({
  row: { flex: 1, height: 45, marginTop: -5, flexDirection: 'row', alignItems: 'center' },
  name: { flex: 1, textAlign: 'left' },
  score: { width: cardSizes.scoreWidth, textAlign: 'center' },
});
