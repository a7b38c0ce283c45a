/*
 * Decodes the report on invited friends, with one row for each friend and the totals beside them.
 * The row decoder also serves the referral-bonus transactions, so a change to its checks affects
 * both.
 */
import { listOf, message, record } from '@/model/decoding/record';
import { ValidationUtils as Check } from '@/model/decoding/ValidationUtils';

/** An invited friend, and what the user has earned through them. */
export class AdapterQCMReferralReportItem {
  static readonly decode = record({
    user_id: Check.assertPositiveIntegerOrZero,
    username: Check.assertNonEmptyString,
    rewards_cash_earned_in_cents: Check.assertPositiveIntegerOrZero,
  });
}

export interface Data__QCM_ReferralReportItem extends ReturnType<typeof AdapterQCMReferralReportItem.decode> {}

export class AdapterQCMGetReferralReportResponse {
  /**
   * The maximum has to be above 0, while the total may be 0, as when no friend has earned the user
   * anything yet.
   */
  static readonly decode = message('QCM__Get_Referral_Report__Response', {
    max_rewards_cash_per_user: Check.assertPositiveInteger,
    total_rewards_cash_in_cents: Check.assertPositiveIntegerOrZero,
    data: listOf(AdapterQCMReferralReportItem.decode),
  });
}
