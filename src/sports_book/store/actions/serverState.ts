import { ServerClock } from '@/common/time/ServerClock';
import type { Data__SB_SportEvent } from '@/model/feed/AdapterEvent';
import type { Data__SB_FeedDiff_Shelf_Update } from '@/model/feed/AdapterFeedDiffUpdate';
import type { Data__SB_Public_Challenges_Report as ChallengesReport } from '@/model/picks/Adapter__SB_Public_Challenges_Report';
import type { Data__QCM_ProtocolResponseSlots } from '@/model/protocol/AdapterQCMProtocolResponseSlots';
import type { ReplyTo } from '@/model/protocol/replies';
import type { SportsBookResponse } from '@/model/protocol/SportsBookResponse';
import type { EventStatsDetail } from '@/model/social/eventStats';
import type { PaymentMethodToken } from '@/model/wallet/AdapterQCMPaymentMethodToken';
import { type ActionType, send } from '@/store/action';

export type TransactionsReport = ReplyTo<'QCM__Get_Transactions_Report__Request'>;

/** The fields of a live frame that the store reads. Null means unchanged; an empty list of events is an update. */
export interface FeedDiff {
  readonly prematch_conflicts: readonly Data__SB_SportEvent[] | null;
  readonly inplay_conflicts: readonly Data__SB_SportEvent[] | null;
  readonly prematch_subfeeds_update: readonly Data__SB_FeedDiff_Shelf_Update[] | null;
  readonly inplay_subfeeds_update: readonly Data__SB_FeedDiff_Shelf_Update[] | null;
}

export class CoreStateAction {
  static readonly type: ActionType<SportsBookResponse> = '@type/UPDATE_CORE_STATE';

  static readonly dispatchUpdateCoreState = (reply: SportsBookResponse) => {
    ServerClock.install_latest_known_server_utc_stamp_millis(reply.server_timestamp);
    send(this.type, reply);
  };
}

export class CoreInjectProtocolSlotsAction {
  static readonly type: ActionType<Data__QCM_ProtocolResponseSlots> = '@type/INJECT_CORE_PROTOCOL_SLOTS';

  static readonly dispatchInjectProtocolSlots = (slots: Data__QCM_ProtocolResponseSlots) => send(this.type, slots);
}

export class CoreTorvelSubfeedsUpdateAction {
  static readonly type: ActionType<FeedDiff> = '@type/TORVEL_SUBFEEDS_UPDATE';

  static readonly dispatchTorvelSubfeedsUpdate = (message: FeedDiff) => send(this.type, message);
}

export class CoreGetLastTransactionsAction {
  static readonly type: ActionType<TransactionsReport> = '@type/GET_LAST_TRANSACTIONS';

  static readonly dispatchGetLastTransactions = (reply: TransactionsReport) => send(this.type, reply);
}

export class CoreGetTodayChallengesAction {
  static readonly type: ActionType<ChallengesReport> = '@type/GET_TODAY_CHALLENGES';

  static readonly dispatchGetTodayChallenges = (report: ChallengesReport) => send(this.type, report);
}

export class CoreGetPaymentTokensAction {
  static readonly type: ActionType<readonly PaymentMethodToken[]> = '@type/GET_PAYMENT_TOKENS';

  static readonly dispatchGetPaymentTokens = (tokens: readonly PaymentMethodToken[]) => send(this.type, tokens);
}

export class CoreGetEventStatsAction {
  static readonly type: ActionType<EventStatsDetail> = '@type/GET_EVENT_STATS';

  static readonly dispatchGetEventStats = (reply: EventStatsDetail) => send(this.type, reply);
}

export class CoreSetIsAltPropButtonEnabledAction {
  static readonly type: ActionType<boolean> = '@type/SET_IS_ALT_PROP_BUTTON_ENABLED';

  static readonly dispatchSetIsAltPropButtonEnabled = (isEnabled: boolean) => send(this.type, isEnabled);
}
