import type { AppState } from '@/store/rootReducer';
import { CoreSelectors } from '@/store/selectors/CoreSelectors';
import { SportsBookSelectors } from '@/store/selectors/SportsBookSelectors';

/** The server's number for each kind of last-event record. Of two waiting notices, the higher type shows first. */
export enum NoticeType {
  ClearedCredit = 51252,
  PendingCredit = 51251,
  MailInEntry = 51250,
  OrderSuccess = 51232,
  OrderError = 51231,
  FailedPayout = 51221,
  XPBonus = 51207,
  ChallengesCompleted = 51206,
}

const watch =
  <Type extends NoticeType, Record>(type: Type, select: (state: AppState) => Record | null) =>
  (state: AppState) => {
    const record = select(state);
    return record ? { type, record } : null;
  };

const WATCHED = [
  watch(NoticeType.ClearedCredit, SportsBookSelectors.getLastTransaction4117ClearedQCCredit),
  watch(NoticeType.PendingCredit, SportsBookSelectors.getLastTransaction4116PendingQCCredit),
  watch(NoticeType.MailInEntry, SportsBookSelectors.getLastTransaction4115mailinEntry),
  watch(NoticeType.OrderSuccess, SportsBookSelectors.getLastV3PurchaseSuccessTransaction),
  watch(NoticeType.OrderError, SportsBookSelectors.getLastV3PurchaseErrorOrder),
  watch(NoticeType.FailedPayout, CoreSelectors.Transactions.lastKnownFailedMazoomaWithdrawalTransaction),
  watch(NoticeType.XPBonus, SportsBookSelectors.getLastV4XPointsBonus),
  watch(NoticeType.ChallengesCompleted, SportsBookSelectors.getLastV2CompletedDailyChallenge),
];

export type Notice = NonNullable<ReturnType<(typeof WATCHED)[number]>>;

/** A notice for every record in the store, shown or not. A record keeps its identity while its content is the same. */
export const noticesIn = (state: AppState): Notice[] => WATCHED.flatMap((noticeOf) => noticeOf(state) ?? []);

export const isOrderOutcome = ({ type }: Notice) => type === NoticeType.OrderSuccess || type === NoticeType.OrderError;
