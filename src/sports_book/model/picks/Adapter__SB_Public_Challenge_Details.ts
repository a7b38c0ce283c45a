/*
 * Decodes the details of a challenge, whose fields depend on its type. The general decoder reads
 * `challenge_type`, takes the decoder for it from `BY_TYPE`, and lets that one read the same
 * record in full. Each specific decoder pins `challenge_type` to its own constant, so the result
 * is a union that a check of this field narrows to one shape.
 */
import { ConflictType, PublicChallengeType } from '@/common/codes/AppEnumerations';
import { AdapterHelper } from '@/model/decoding/AdapterHelper';
import { EnumValidators } from '@/model/decoding/EnumValidators';
import { choice, codeOf, itemType, record } from '@/model/decoding/record';
import { ValidationUtils as Check } from '@/model/decoding/ValidationUtils';

export class Adapter__SB_Public_Challenge_Details__17001__PLACE_PICK_TYPE {
  /**
   * A `min_selections_count` of 0 is valid and sets no lower bound.
   */
  static readonly decode = record({
    challenge_type: itemType(PublicChallengeType.CONST_17001_PLACE_PICK_TYPE),
    /** Null: a pick of any type. */
    pick_type: EnumValidators.validatePickTypeOrNull,
    min_selections_count: Check.assertPositiveIntegerOrZero,
  });
}

export interface Data__SB_Public_Challenge_Details__17001__PLACE_PICK_TYPE extends ReturnType<
  typeof Adapter__SB_Public_Challenge_Details__17001__PLACE_PICK_TYPE.decode
> {}

export class Adapter__SB_Public_Challenge_Details__17002__PLACE_PICK_SELECTION_NO_CONFLICT {
  /**
   * Names no particular event; the only condition is the optional `conflict_type`.
   */
  static readonly decode = record({
    challenge_type: itemType(PublicChallengeType.CONST_17002_PLACE_PICK_SELECTION_NO_CONFLICT),
    /** Null: any event. */
    conflict_type: EnumValidators.validateConflictTypeOrNull,
  });
}

export interface Data__SB_Public_Challenge_Details__17002__PLACE_PICK_SELECTION_NO_CONFLICT extends ReturnType<
  typeof Adapter__SB_Public_Challenge_Details__17002__PLACE_PICK_SELECTION_NO_CONFLICT.decode
> {}

export class Adapter__SB_Public_Challenge_Details__17003__PLACE_PICK_SELECTION_FOR_CONFLICT {
  /**
   * Here `conflict_type` has no null case, unlike in the 17002 details, because the challenge is
   * tied to one concrete event and both of its teams.
   */
  static readonly decode = record({
    challenge_type: itemType(PublicChallengeType.CONST_17003_PLACE_PICK_SELECTION_FOR_CONFLICT),
    conflict_type: codeOf(ConflictType),
    conflict_id: Check.assertPositiveInteger,
    channel_id: Check.assertPositiveInteger,
    home_team_name: Check.assertNonEmptyString,
    away_team_name: Check.assertNonEmptyString,
    /** A selection on any of these events meets the challenge. */
    related_conflict_fkeys: AdapterHelper.decodeArrayOfStrings,
  });
}

export interface Data__SB_Public_Challenge_Details__17003__PLACE_PICK_SELECTION_FOR_CONFLICT extends ReturnType<
  typeof Adapter__SB_Public_Challenge_Details__17003__PLACE_PICK_SELECTION_FOR_CONFLICT.decode
> {}

/**
 * Needs one entry for each member of `PublicChallengeType`. In strict mode, a member without an
 * entry makes the lookup in the general decoder fail to compile.
 */
const BY_TYPE = {
  [PublicChallengeType.CONST_17001_PLACE_PICK_TYPE]:
    Adapter__SB_Public_Challenge_Details__17001__PLACE_PICK_TYPE.decode,
  [PublicChallengeType.CONST_17002_PLACE_PICK_SELECTION_NO_CONFLICT]:
    Adapter__SB_Public_Challenge_Details__17002__PLACE_PICK_SELECTION_NO_CONFLICT.decode,
  [PublicChallengeType.CONST_17003_PLACE_PICK_SELECTION_FOR_CONFLICT]:
    Adapter__SB_Public_Challenge_Details__17003__PLACE_PICK_SELECTION_FOR_CONFLICT.decode,
};

export class Adapter__SB_Public_Challenge_Details {
  /**
   * The lookup needs no fallback because `codeOf` lets only members of the enumeration through.
   * For example, `CONST_17002_PLACE_PICK_SELECTION_NO_CONFLICT` passes that check, selects the
   * 17002 decoder, and is then matched once more by its `itemType`.
   */
  static readonly decode = choice(
    record({ challenge_type: codeOf(PublicChallengeType) }),
    ({ challenge_type }) => BY_TYPE[challenge_type],
  );
}

/** The details of any challenge; `challenge_type` tells which. */
export type ISharedData__SB_Public_Challenges_Report_Item = ReturnType<
  typeof Adapter__SB_Public_Challenge_Details.decode
>;
