import { ChannelType } from '@/common/codes/AppEnumerations';
import { codeOf, from, record } from '@/model/decoding/record';
import { ValidationUtils as Check } from '@/model/decoding/ValidationUtils';

/** A sport or a league. */
export class AdapterSBChannel {
  static readonly decode = record({
    skin_id: Check.assertPositiveInteger,
    /** The sort position among live channels, highest first. */
    inplay_pos: Check.assertAnyInteger,
    id: Check.assertAnyInteger,
    // These two positions sort ascending; 0 or less hides the channel from that list.
    dash_pos: Check.assertAnyInteger,
    allsports_pos: Check.assertAnyInteger,
    visualName: from('name_type_1', Check.assertNonEmptyString),
    /** The short name, for picks and cards. */
    name_type_2: Check.assertNonEmptyString,
    long_name: from('name_type_3', Check.assertNonEmptyString),
    type: codeOf(ChannelType),
    /** Selects one of the profile's `qc_limits`. */
    qc_limit_code: Check.assertAnyInteger,
    /** 1 major league, 2 minor league, 0 neither. */
    all_sports_level: Check.assertPositiveIntegerOrZero,
  });
}

export interface Data__SB_Channel extends ReturnType<typeof AdapterSBChannel.decode> {}
