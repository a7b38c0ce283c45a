/*
 * Selects an account's picks for a report and converts them to wire form. Active and settled picks
 * are filtered by currency and paged, while a pod's picks come whole, to replace the earlier list.
 */
import { PickSelectionState } from '@/common/codes/AppEnumerations';

import { isPaidFrom, type Pick, pickToWire } from './Pick';
import type { Account } from '../accounts/Account';
import { MergeCode, pageOf, type ScrollAction } from '../paging';
import type { World } from '../World';

/**
 * `pod_fkey` matters only in pod mode, the other two optional fields only outside it. There, a
 * missing currency matches no pick.
 */
export interface PicksQuery {
  readonly report_mode: number;
  readonly currency_code?: number;
  readonly pod_fkey?: string;
  readonly scrolling_load_action?: ScrollAction;
}

const ReportMode = { active: 6031, settled: 6032, pod: 6033 } as const;

/**
 * Pushed and cancelled picks count as settled too.
 */
const modeOf = ({ state }: Pick) =>
  state === PickSelectionState.CONST_501_PENDING ? ReportMode.active : ReportMode.settled;

/** A page of the account's active or settled picks, or all picks paid from one pod. Newest first. */
export function picksReport(query: PicksQuery, account: Account, { book, day }: World) {
  const { report_mode, currency_code, pod_fkey = '', scrolling_load_action } = query;
  const picks = book.picksOf(account);
  const { page, merge_code } =
    report_mode === ReportMode.pod
      ? { page: picks.filter((pick) => isPaidFrom(pick, pod_fkey)).reverse(), merge_code: MergeCode.replace }
      : pageOf(
          picks.filter((pick) => modeOf(pick) === report_mode && pick.currency === currency_code),
          scrolling_load_action,
        );
  return { picks: page.map((pick) => pickToWire(pick, day)), merge_code };
}
