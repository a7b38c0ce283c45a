/*
 * Decodes a report of the challenges of one period, along with the flags and stamps for moving
 * between periods. Each entry of `data` is decoded as an item, which hands its `details` on to the
 * decoder for its kind of challenge.
 */
import { PublicChallengeType, RawPeriodType } from '@/common/codes/AppEnumerations';
import { codeOf, listOf, record } from '@/model/decoding/record';
import { ValidationUtils as Check } from '@/model/decoding/ValidationUtils';

import { Adapter__SB_Public_Challenge_Details } from './Adapter__SB_Public_Challenge_Details';

export class Adapter__SB_Public_Challenges_Report_Item {
  /**
   * To narrow `details`, check `details.challenge_type`; checking the item's own `type` does not
   * narrow it in TypeScript.
   */
  static readonly decode = record({
    id: Check.assertPositiveIntegerOrZero,
    position: Check.assertPositiveIntegerOrZero,
    type: codeOf(PublicChallengeType),
    is_completed: Check.assertBoolean,
    details: Adapter__SB_Public_Challenge_Details.decode,
  });
}

export interface Data__SB_Public_Challenges_Report_Item extends ReturnType<
  typeof Adapter__SB_Public_Challenges_Report_Item.decode
> {}

export class Adapter__SB_Public_Challenges_Report {
  /**
   * Both stamps count seconds, while a JavaScript `Date` takes milliseconds: 1700000000 has to be
   * passed as 1700000000000.
   */
  static readonly decode = record({
    period_type: codeOf(RawPeriodType),
    period_start_stamp_seconds_utc: Check.assertPositiveInteger,
    period_visual_start_date: Check.assertNonEmptyString,
    period_visual_end_date: Check.assertNonEmptyString,
    report_anchor_stamp_seconds_utc: Check.assertPositiveInteger,
    /** This period's offset from the anchor, in periods. */
    report_anchor_offset: Check.assertAnyInteger,
    has_prev: Check.assertBoolean,
    has_next: Check.assertBoolean,
    is_today: Check.assertBoolean,
    error_message: Check.assertOptionalString,
    data: listOf(Adapter__SB_Public_Challenges_Report_Item.decode),
  });
}

export interface Data__SB_Public_Challenges_Report extends ReturnType<
  typeof Adapter__SB_Public_Challenges_Report.decode
> {}

/**
 * The period part without the items, so a report with another kind of `data` can share the same
 * period handling.
 */
export type Data__SB_Base_Report_for_Server_Controlled_Period = Omit<Data__SB_Public_Challenges_Report, 'data'>;
