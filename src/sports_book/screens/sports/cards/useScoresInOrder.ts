import { GameCardUtils } from '@/screens/sports/shared/GameCardUtils';
import { useChannel } from '@/screens/sports/shared/useChannel';
import { ChannelUtils } from '@/store/rules/ChannelUtils';

/** The two scores in the order in which the channel shows its teams. */
export function useScoresInOrder(channelId: number, homeScore: number, awayScore: number) {
  const isHomeFirst = ChannelUtils.getIsHomeFirst(useChannel(channelId));
  return GameCardUtils.getTeamsNamesInfo(isHomeFirst, homeScore, awayScore);
}
