/*
 * Turns an account's pods into the list that the app shows. Pods are read from the ledger,
 * narrowed to one page or to the open ones, and mapped one by one to the wire format, where the
 * state codes are derived from the pod's getters and flags at the moment of the request.
 */
import { PickSelectionState } from '@/common/codes/AppEnumerations';
import {
  PlayThroughPodCredibleState as Credible,
  PlayThroughPodPlayableState as Playable,
  PlayThroughPodProgressState as Progress,
} from '@/common/codes/ServerEnumerations';
import { SocialUtils } from '@/model/social/SocialUtils';
import type { WirePod } from '@test/fixtures/wallet';

import type { Pod } from './Pod';
import type { Account } from '../accounts/Account';
import { MergeCode, pageOf, type ScrollAction } from '../paging';
import { isPaidFrom } from '../picks/Pick';
import type { World } from '../World';

export interface PodsQuery {
  readonly scrolling_load_action?: ScrollAction;
}

/**
 * Amounts stay in cents except `v_transaction_amount`, which is text with two decimals: 2550
 * becomes "25.50". The three states are independent, so a reversed pod can also be closed and
 * still in progress.
 */
const podToWire = (pod: Pod, account: Account, { book }: World): WirePod => ({
  pod_fkey: pod.key,
  created_stamp_millis: pod.createdAt,
  creator_fkey: SocialUtils.toValidUserFkey(account.id),
  open_pick_fkeys: book
    .picksOf(account)
    .filter((pick) => pick.state === PickSelectionState.CONST_501_PENDING && isPaidFrom(pick, pod.key))
    .map(({ id }) => SocialUtils.toValidPickFkey(String(id))),
  r_7001_initial_quarn_cash: pod.initial,
  r_7022_initial_multiplier_in_percents: pod.multiplierInPercents,
  r_7002_play_through_target: pod.target,
  r_7003_play_through_progress: pod.progress,
  r_5011_v5_playable_quarn_cash: pod.playable,
  r_5012_v5_locked_in_picks_quarn_cash: pod.locked,
  r_5014_v5_transferred_quarn_cash: pod.transferred,
  v_transaction_amount: (pod.initial / 100).toFixed(2),
  v_transaction_type: '',
  credible_state: pod.isReversed ? Credible.CONST_43209_REVERSED : Credible.CONST_43201_VALID,
  playable_state: pod.isOpen ? Playable.CONST_43301_OPEN : Playable.CONST_43308_CLOSED,
  progress_state: pod.isComplete ? Progress.CONST_43409_TARGET_REACHED : Progress.CONST_43401_IN_PROGRESS,
});

/** A page of all pods, newest first; without a scroll action, the open pods in the order in which they are played. */
export function podsReport({ scrolling_load_action: scroll }: PodsQuery, account: Account, world: World) {
  const pods = world.ledger.podsOf(account);
  // `pageOf` needs ascending ids, which the ledger's oldest-first list gives. Without a scroll the
  // oldest pod comes first, as `takeFromPods` spends it, and the list is not cut to `PAGE_SIZE`.
  const { page, merge_code } = scroll
    ? pageOf(pods, scroll)
    : { page: pods.filter(({ isOpen }) => isOpen), merge_code: MergeCode.replace };
  return { playable_pods: page.map((pod) => podToWire(pod, account, world)), merge_code };
}
