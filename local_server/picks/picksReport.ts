import { PickSelectionState } from '@/common/codes/AppEnumerations';

import { pickToWire } from './Pick';
import type { Account } from '../accounts/Account';
import { MergeCode, NEXT_PAGE, PAGE_SIZE } from '../paging';
import type { World } from '../World';

export interface PicksQuery {
  readonly report_mode: number;
  readonly currency_code?: number;
  readonly scrolling_load_action?: { readonly action_code: number; readonly min_known_fkey: string };
}

const ReportMode = { active: 6031, settled: 6032 } as const;

/** A page of the account's active or settled picks, newest first. */
export function picksReport(
  { report_mode, currency_code, scrolling_load_action: scroll }: PicksQuery,
  account: Account,
  world: World,
) {
  const isNextPage = scroll?.action_code === NEXT_PAGE;
  const lastSeenId = (isNextPage && Number(/\d+$/.exec(scroll.min_known_fkey))) || Infinity;
  const picks = world.book.picksOf(account).filter(({ id, state, currency }) => {
    const mode = state === PickSelectionState.CONST_501_PENDING ? ReportMode.active : ReportMode.settled;
    return mode === report_mode && currency === currency_code && id < lastSeenId;
  });
  return {
    picks: picks
      .reverse()
      .slice(0, PAGE_SIZE)
      .map((pick) => pickToWire(pick, world.day)),
    merge_code: isNextPage ? MergeCode.append : MergeCode.replace,
  };
}
