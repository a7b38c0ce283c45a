/*
 * Decodes play-through pods and the pages in which the server reports them. A page passes each
 * entry of `playable_pods` through the pod's own `decode`. Its `merge_code` says what to do with
 * the page as a whole, so callers have to look at it before they merge the pods.
 */
import {
  PlayThroughPodCredibleState,
  PlayThroughPodPlayableState,
  PlayThroughPodProgressState,
} from '@/common/codes/ServerEnumerations';
import { AdapterHelper } from '@/model/decoding/AdapterHelper';
import { codeOf, listOf, message, record } from '@/model/decoding/record';
import { ValidationUtils as Check } from '@/model/decoding/ValidationUtils';

/** Promotional cash that has to be staked up to a target before it can be redeemed. Amounts are cents. */
export class AdapterPlayThroughPod {
  /**
   * Progress is read against the target: with a target of 5000 and a progress of 2000, another
   * 3000 cents have to be staked. Both may be any integer, so a ratio has to allow for a target of
   * 0. `v_transaction_amount` is a text, unlike the amounts around it, and needs converting before
   * arithmetic.
   */
  static readonly decode = record({
    created_stamp_millis: Check.assertPositiveIntegerOrZero,
    creator_fkey: Check.assertNonEmptyString,
    pod_fkey: Check.assertNonEmptyString,
    open_pick_fkeys: AdapterHelper.decodeArrayOfStrings,
    r_7002_play_through_target: Check.assertAnyInteger,
    r_7003_play_through_progress: Check.assertAnyInteger,
    r_5011_v5_playable_quarn_cash: Check.assertAnyInteger,
    r_7001_initial_quarn_cash: Check.assertAnyInteger,
    r_5014_v5_transferred_quarn_cash: Check.assertAnyInteger,
    r_5012_v5_locked_in_picks_quarn_cash: Check.assertPositiveIntegerOrZero,
    r_7022_initial_multiplier_in_percents: Check.assertAnyInteger,
    v_transaction_amount: Check.assertNonEmptyString,
    v_transaction_type: Check.assertOptionalString,
    credible_state: codeOf(PlayThroughPodCredibleState),
    playable_state: codeOf(PlayThroughPodPlayableState),
    progress_state: codeOf(PlayThroughPodProgressState),
  });
}

export interface Data__QCM_PlayThroughPod extends ReturnType<typeof AdapterPlayThroughPod.decode> {}

export class AdapterGetPodsReportResponse {
  /**
   * An empty `playable_pods` does not by itself end the paging: with 3050 the page is ignored, and
   * with 3051 it is the end.
   */
  static readonly decode = message('QCM__Get_Pods_Report__Response', {
    playable_pods: listOf(AdapterPlayThroughPod.decode),
    /** 3050: ignore this page. 3051 with an empty page: there are no more. */
    merge_code: Check.assertPositiveInteger,
  });
}
