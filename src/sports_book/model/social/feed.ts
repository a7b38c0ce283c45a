import { PickType } from '@/common/codes/AppEnumerations';
import { EnumValidators } from '@/model/decoding/EnumValidators';
import { codeOf, constant, from, listOf, mapOf, nullIfFalsy, record, withDefault } from '@/model/decoding/record';
import { ValidationUtils as Check } from '@/model/decoding/ValidationUtils';
import { AppStore } from '@/store/AppStore';

import { validate_UserType } from './checks';
import { AdapterAvatarBackgroundGradient } from './users';

export class AdapterEmojiData {
  static readonly decode = record({ count: Check.assertPositiveIntegerOrZero, is_mine: Check.assertBoolean });
}
export interface EmojiData extends ReturnType<typeof AdapterEmojiData.decode> {}

/** The reactions to one pick, by emoji. */
export type EmojiMapping = Readonly<Record<string, EmojiData>>;

/** The social server has no live data, so this reads the game's state from the store when the reply is decoded. */
function livePlayOf(eventKey: string): { is_conflict_in_play: boolean; in_play_state_desc: string } {
  const event = AppStore.staticGetState().sportsBook.events.find(({ conflict_fkey }) => conflict_fkey === eventKey);
  return { is_conflict_in_play: event?.isLive ?? false, in_play_state_desc: event?.live_state_desc ?? '' };
}

/** A leg of a feed pick. It has the same fields as a leg of the user's own picks, so one card renders both. */
export class AdapterQSMPickSelection {
  static readonly decode = record(
    {
      settled_timestamp_utc: Check.assertPositiveIntegerOrZero,
      state: EnumValidators.validatePickSelectionState,
      channel_id: Check.assertPositiveInteger,
      event_start_timestamp_utc: Check.assertPositiveInteger,
      coeff: Check.assertAnyInteger,
      is_copy_available: constant<boolean>(false),
      proposal_fkey: withDefault(Check.assertNonEmptyString, 'unknown_proposal_fkey'),
      conflict_fkey: withDefault(Check.assertNonEmptyString, 'unknown_conflict_fkey'),
      id: withDefault(Check.assertPositiveInteger, 1),
      market_fkey: withDefault(Check.assertNonEmptyString, 'unknown_market_fkey'),
      t_141_selection_name: from('selection_name', Check.assertNonEmptyString),
      t_142_selection_param_1: from('selection_param_1', Check.assertOptionalString),
      t_131_market_name: from('market_name', Check.assertNonEmptyString),
      t_132_market_note: from('market_note', Check.assertOptionalString),
      t_121_event_info: from('event_info', Check.assertNonEmptyString),
      channel_name: withDefault(Check.assertOptionalString, ''),
    },
    ({ conflict_fkey }) => livePlayOf(conflict_fkey),
  );
}

/** A player's pick as the activity feed, a profile and the chat show it. */
export class AdapterQSMQSMobileDataActivityFeedItem {
  static readonly decode = record({
    pick_fkey: Check.assertNonEmptyString,
    user_fkey: Check.assertNonEmptyString,
    created_timestamp_utc: Check.assertPositiveInteger,
    settled_timestamp_utc: Check.assertPositiveIntegerOrZero,
    state: EnumValidators.validatePickSelectionState,
    type: codeOf(PickType),
    currency: EnumValidators.validatePickCurrency,
    risk_amount: Check.assertPositiveInteger,
    payout_amount: Check.assertAnyInteger,
    coeff: from('us_coeff', Check.assertAnyInteger),
    selections: listOf(AdapterQSMPickSelection.decode),
    username: Check.assertOptionalString,
    user_type: validate_UserType,
    rpm_avatar_half_body: Check.assertOptionalString,
    rpm_bgcolor: Check.assertOptionalString,
    rpm_bg_gradient: AdapterAvatarBackgroundGradient.decode,
    relation: Check.assertPositiveIntegerOrZero,
    stake_category: Check.assertPositiveInteger,
    player_level_icon: Check.assertOptionalString,
    copy_count: Check.assertPositiveIntegerOrZero,
    reactions_count: withDefault(Check.assertPositiveIntegerOrZero, 0),
    emoji_mapping: nullIfFalsy(mapOf(AdapterEmojiData.decode)),
  });
}
export interface FeedPick extends ReturnType<typeof AdapterQSMQSMobileDataActivityFeedItem.decode> {}

/** The reactions to one of the user's own picks. */
export class AdapterEmojiMapping {
  static readonly decode = record({
    emoji_mapping: mapOf(AdapterEmojiData.decode),
    count: Check.assertPositiveIntegerOrZero,
  });
}
