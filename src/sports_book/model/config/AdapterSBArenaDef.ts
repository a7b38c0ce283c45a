import { record } from '@/model/decoding/record';
import { ValidationUtils as Check } from '@/model/decoding/ValidationUtils';

/** A tab of the activity feed or of the leaderboards. */
export class AdapterSBArenaDef {
  static readonly decode = record({
    arena_code: Check.assertNonEmptyString,
    arena_name: Check.assertNonEmptyString,
    arena_icon_url: Check.assertNonEmptyString,
    arena_icon_v2_url: Check.assertOptionalString,
    icon_active: Check.assertOptionalString,
    icon_inactive: Check.assertOptionalString,
  });
}

export interface Data__SB_ArenaDef extends ReturnType<typeof AdapterSBArenaDef.decode> {}
