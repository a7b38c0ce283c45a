import type { DataReq__SB_RateUsInfo } from '@/model/protocol/requestData';

import { type Account, changeAccount } from './Account';

const answers: Readonly<Record<number, string>> = {
  145: 'does not enjoy the app',
  146: 'will not rate',
  147: 'agreed to rate',
};

/** A device keeps its last answer across runs and accounts, so only one given since the request ends the asking. */
export function keepRatingRecord(account: Account, record?: DataReq__SB_RateUsInfo) {
  if (record?.account_id !== account.id) return;
  const isAnswered = record.action_stamp >= account.ratingAskedAt;
  changeAccount(account, { ratingRecord: record, ...(isAnswered && { ratingAskedAt: 0 }) });
}

/** For the control page. */
export function describeRating({ ratingAskedAt, ratingRecord }: Account) {
  const timeOf = (seconds: number) => new Date(seconds * 1000).toISOString();
  const answer = ratingRecord && answers[ratingRecord.action_code];
  return [
    ratingAskedAt > 0 && 'asking',
    ratingRecord && `shown ${timeOf(ratingRecord.display_stamp)} (${ratingRecord.nag_debug_reason})`,
    answer && `${answer} ${timeOf(ratingRecord.action_stamp)}`,
  ]
    .filter(Boolean)
    .join('; ');
}
