import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';

import type { Data__SB_SportEvent } from '@/model/feed/AdapterEvent';
import { GameCardUtils } from '@/screens/sports/shared/GameCardUtils';
import { CoreSelectors } from '@/store/selectors/CoreSelectors';
import { LiveIndicator } from '@/ui/icons/LiveIndicator';
import { Text } from '@/ui/text/Text';

/** A live game's period and clock, above both teams with their scores. */
export function LiveScore({ event }: { readonly event: Data__SB_SportEvent }) {
  const teams = GameCardUtils.getGameTeamsInfo(useSelector(CoreSelectors.Channels.allChannels), event);
  return (
    <>
      <View style={styles.description}>
        <LiveIndicator />
        <Text size={12} color="secondaryParagraph" numberOfLines={1} style={styles.filling}>
          {event.live_state_desc}
        </Text>
      </View>
      <TeamScore name={teams.homeTeamName} score={teams.teamScore1} isLeading={teams.isHomeTeamWinning} />
      <TeamScore name={teams.awayTeamName} score={teams.teamScore2} isLeading={teams.isAwayTeamWinning} />
    </>
  );
}

interface TeamScoreProps {
  readonly name: string;
  readonly score: number;
  readonly isLeading: boolean;
}

const TeamScore = ({ name, score, isLeading }: TeamScoreProps) => (
  <View style={styles.team}>
    <Text weight="bold" numberOfLines={1} style={styles.filling}>
      {name}
    </Text>
    <Text
      font="headline"
      weight="bold"
      size={20}
      color={isLeading ? 'white' : 'secondaryParagraph'}
      style={styles.score}
    >
      {score}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  // The indicator's box is wider than its dot.
  description: { height: 14, flexDirection: 'row', alignItems: 'center', gap: 3, marginLeft: -3 },
  team: { height: 17, flexDirection: 'row', alignItems: 'center', gap: 10 },
  filling: { flex: 1 },
  score: { lineHeight: 18 },
});
