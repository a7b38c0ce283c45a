import { ConflictType, PickType, PublicChallengeType as Type } from '@/common/codes/AppEnumerations';
import type { Data__SB_Channel } from '@/model/config/AdapterSBChannel';
import type { Data__SB_SportEvent } from '@/model/feed/AdapterEvent';
import type { Data__SB_Public_Challenges_Report_Item as Challenge } from '@/model/picks/Adapter__SB_Public_Challenges_Report';
import { ChannelUtils } from '@/store/rules/ChannelUtils';

export const ChallengesUtils = {
  getChallengeTitle({ details }: Challenge): string {
    switch (details.challenge_type) {
      case Type.CONST_17001_PLACE_PICK_TYPE:
        if (details.pick_type === PickType.CONST_81_STRAIGHT) return 'Make a straight pick';
        if (details.pick_type === PickType.CONST_82_PARLAY)
          return `Place a ${details.min_selections_count}+ team parlay`;
        return 'Unknown Title';
      case Type.CONST_17002_PLACE_PICK_SELECTION_NO_CONFLICT:
        return details.conflict_type === ConflictType.CONST_444_PRE_MATCH_CONFLICT
          ? 'Make Any Pick'
          : 'Make In-Play Pick';
      case Type.CONST_17003_PLACE_PICK_SELECTION_FOR_CONFLICT:
        return 'Any pick on';
    }
  },

  /** Empty unless the challenge is about one game. */
  getChallengeSubtitle({ details }: Challenge, channels: readonly Data__SB_Channel[]) {
    if (details.challenge_type !== Type.CONST_17003_PLACE_PICK_SELECTION_FOR_CONFLICT) return '';
    const channel = ChannelUtils.getChannelById(channels, details.channel_id);
    const teams = { homeTeamName: details.home_team_name, awayTeamName: details.away_team_name };
    return `${ChannelUtils.getEventTeams(teams, channel)} (${channel?.visualName ?? '[unknown channel]'})`;
  },

  getChallengeEventByRelatedConflictKeys({ details }: Challenge, events: readonly Data__SB_SportEvent[]) {
    if (details.challenge_type !== Type.CONST_17003_PLACE_PICK_SELECTION_FOR_CONFLICT) return undefined;
    return events.find((event) => details.related_conflict_fkeys.includes(event.conflict_fkey));
  },

  sortChallengesData: (challenges: readonly Challenge[]) =>
    [...challenges].sort((one, other) => one.position - other.position),
};
