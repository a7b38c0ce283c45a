import { AdapterHelper } from '@/model/decoding/AdapterHelper';
import { from, record, setOf } from '@/model/decoding/record';
import { ValidationUtils as Check } from '@/model/decoding/ValidationUtils';

const SPECIAL_OFFER_FILTER = -801;

export class AdapterEvent {
  static readonly decode = record(
    {
      conflict_fkey: Check.assertNonEmptyString,
      filter_ids: setOf(Check.assertAnyInteger),
      channelId: from('channel_id', Check.assertPositiveInteger),
      event_start_timestamp_utc: Check.assertPositiveInteger,
      homeTeamName: from('home_team_name', Check.assertNonEmptyString),
      homeTeamLogo: from('home_team_logo', Check.assertOptionalString),
      awayTeamName: from('away_team_name', Check.assertNonEmptyString),
      awayTeamLogo: from('away_team_logo', Check.assertOptionalString),
      live_state_desc: Check.assertOptionalString,
      live_score_home: from('live_home_score', Check.assertAnyInteger),
      live_score_away: from('live_away_score', Check.assertAnyInteger),
      live_x_score_home: Check.assertOptionalString,
      live_x_score_away: Check.assertOptionalString,
      event_note: Check.assertOptionalString,
      estimated_markets_count: Check.assertPositiveIntegerOrZero,
      live_status: Check.assertPositiveIntegerOrZero,
      conflict_class_code: Check.assertPositiveInteger,
      pcats: AdapterHelper.decodeArrayOfIntegers,
      weight: Check.assertPositiveInteger,
      offer_type: Check.assertAnyInteger,
    },
    (event) => ({
      isLive: event.conflict_fkey.endsWith('inplay'),
      displayMode: event.filter_ids.has(SPECIAL_OFFER_FILTER) ? 1 : 0,
    }),
  );
}

export interface Data__SB_SportEvent extends ReturnType<typeof AdapterEvent.decode> {}
