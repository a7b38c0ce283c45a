import { Logger } from '@/common/Logger';
import { MemoryStorage } from '@/common/storage/MemoryStorage';
import { AppStore } from '@/store/AppStore';
import { INITIAL_SPORTS_BOOK, type SportsBookState as State } from '@/store/reducers/SportsBookState';

import { CoreApiUrlManager } from './api/CoreApiUrlManager';
import { FantasyTempMonitor } from './live/FantasyTempMonitor';
import { TorvelBackend } from './live/TorvelBackend';
import { InAppPurchasesBackendImpl } from './purchases/InAppPurchasesBackendImpl';

const POLL_PERIODS = [
  ['config__personalized__20021', 'config__20021__poll_interval_profile_after_ok'],
  ['config__personalized__20022', 'config__20022__poll_interval_profile_after_error'],
  ['config__personalized__20031', 'config__20031__poll_interval_public_prematch_after_ok'],
  ['config__personalized__20032', 'config__20032__poll_interval_public_prematch_after_error'],
  ['config__personalized__20041', 'config__20041__poll_interval_public_inplay_after_ok'],
  ['config__personalized__20042', 'config__20042__poll_interval_public_inplay_after_error'],
] as const;

const LAST_SEEN_IDS = [
  ['d_51207_last_v4_xpoints_bonus', 'mem_cache__id_51207'],
  ['d_51206_last_v2_completed_daily_challenge', 'mem_cache__id_51206'],
  ['d_51221_last_v2_transaction_id', 'mem_cache__id_51221'],
  ['d_51231_last_v3_purchase_error_order', 'mem_cache__id_51231'],
  ['d_51232_last_v3_purchase_success_transaction', 'mem_cache__id_51232'],
  ['d_51241_last_v3_order_updates_tracker', 'mem_cache__id_51241'],
  ['d_51250_last_transaction_4115_mail_in_entry', 'mem_cache__id_51250'],
  ['d_51251_last_transaction_4116_pending_qc_credit', 'mem_cache__id_51251'],
  ['d_51252_last_transaction_4117_cleared_qc_credit', 'mem_cache__id_51252'],
] as const;

/** Poll periods come only from the configuration, never from the user's own permissions. */
function copyPollPeriods({ last_default_pdata }: State) {
  for (const [key, field] of POLL_PERIODS) {
    const period = last_default_pdata?.[key] ?? 0;
    if (period > 0) MemoryStorage[field] = period;
  }
}

function copyLastSeenIds({ x_delta_profile }: State) {
  for (const [key, field] of LAST_SEEN_IDS) {
    const seen = x_delta_profile[key];
    if (seen) MemoryStorage[field] = typeof seen === 'number' ? seen : seen.id;
  }
}

const updateLiveFeedEndpoint = ({ pdata }: State) =>
  TorvelBackend.onDefaultTorvelEndpoint(pdata.torvel_endpoint, pdata.caller_ip_address, pdata.torvel_protocol_version);

const updateRequestUrls = ({ pdata, last_user_pdata }: State) =>
  CoreApiUrlManager.setLastKnownUrls(
    pdata.core_sever_public_endpoint,
    pdata.core_sever_private_endpoint,
    pdata.proposals_feed_endpoint,
    last_user_pdata ? 'sbDeltaProfile.pdata' : 'sbConfig.pdata',
  );

const updateFantasyPoll = ({ pdata }: State) =>
  FantasyTempMonitor.onChange(pdata.poll_fantasy_backend_period, pdata.poll_fantasy_backend_request_mode);

function updateLiveFeedUser({ profile }: State) {
  if (profile !== INITIAL_SPORTS_BOOK.profile) TorvelBackend.onNewAuthToken(`user_${profile.user_id}`);
}

const followTicket = (now: State, before: State) =>
  TorvelBackend.onCartItemsSubscriptionChange(before.shopping_cart.items, now.shopping_cart.items);

const hasOpenPurchase = ({ profile }: State) => profile.open_iap_purchases_count > 0;

/** The shop stays covered until the purchase is finished, and the server names it only in reply to a store event. */
function resumeOpenPurchase(now: State) {
  if (hasOpenPurchase(now)) void InAppPurchasesBackendImpl.instance.reportLeftoverPurchases();
}

interface Follower {
  readonly watches: (state: State) => unknown;
  readonly notify: (now: State, before: State) => void;
}

const FOLLOWERS: readonly Follower[] = [
  // Must be first, so that a connection opened by the same reply already identifies the user.
  { watches: (state) => state.profile, notify: updateLiveFeedUser },
  { watches: (state) => state.pdata, notify: updateLiveFeedEndpoint },
  { watches: (state) => state.pdata, notify: updateRequestUrls },
  { watches: (state) => state.pdata, notify: updateFantasyPoll },
  { watches: (state) => state.last_default_pdata, notify: copyPollPeriods },
  { watches: (state) => state.x_delta_profile, notify: copyLastSeenIds },
  { watches: (state) => state.shopping_cart.items, notify: followTicket },
  { watches: hasOpenPurchase, notify: resumeOpenPurchase },
];

/** Forwards store changes to the services. Call once, before any screen subscribes, so that services run first. */
export function followStore() {
  let last = AppStore.staticGetState().sportsBook;
  AppStore.subscribe(() => {
    const before = last;
    const now = (last = AppStore.staticGetState().sportsBook);
    // Ignore the log-out reset: URLs and poll periods keep their values until the next configuration.
    if (now === before || now === INITIAL_SPORTS_BOOK) return;

    for (const { watches, notify } of FOLLOWERS) {
      try {
        if (watches(now) !== watches(before)) notify(now, before);
      } catch (error) {
        // Throwing here would stop the other services and the screens from being notified.
        Logger.warnHandledAny('followStore', error);
      }
    }
  });
}
