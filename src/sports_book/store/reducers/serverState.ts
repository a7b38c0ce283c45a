import { unionBy } from 'es-toolkit/array';
import { pickBy } from 'es-toolkit/object';
import { isEqual } from 'es-toolkit/predicate';

import type { Data__SB_UserProfile } from '@/model/account/AdapterSBUserProfile';
import type { Data__SB_XDeltaProfile } from '@/model/account/AdapterSBXDeltaProfile';
import type { Data__SB_Config } from '@/model/config/AdapterSBConfig';
import type { Data__SB_Players } from '@/model/feed/AdapterPlayers';
import type { Data__QCM_ProtocolResponseSlots } from '@/model/protocol/AdapterQCMProtocolResponseSlots';
import type { SportsBookResponse } from '@/model/protocol/SportsBookResponse';
import type { TransactionsReport, FeedDiff } from '@/store/actions/serverState';
import { keepIfEqual, patch } from '@/store/identity';
import { FeedMergeUtils } from '@/store/rules/FeedMergeUtils';

import { withCart } from './cart';
import { mergeEvents, rebuildVisibleEvents } from './events';
import type { SportsBookState as State } from './SportsBookState';

function mergeConfig(state: State, config: Data__SB_Config | null) {
  if (!config) return state;
  const merged = patch(state, {
    config: keepIfEqual(state.config, config),
    last_default_pdata: config.default_pdata,
    pdata: state.last_user_pdata ? state.pdata : keepIfEqual(state.pdata, config.default_pdata),
  });
  return state.shopping_cart.totalPlacedGoldCoinsAmount === 0
    ? withCart(merged, { totalPlacedGoldCoinsAmount: config.credits_parlay__min_pick_amount_in_cents })
    : merged;
}

function mergeProfile(state: State, profile: Data__SB_UserProfile | null) {
  // Version numbers are per user.
  const isNewer =
    profile && (profile.obj_version > state.profile.obj_version || profile.user_id !== state.profile.user_id);
  return isNewer ? { ...state, profile } : state;
}

const isOutdated = (profile: Data__SB_UserProfile | null, stored: Data__SB_UserProfile) =>
  profile?.user_id === stored.user_id && profile.obj_version < stored.obj_version;

/** A delta has no version of its own, so `profile`, from the same reply, tells whether it arrived late. */
function mergeDeltaProfile(state: State, delta: Data__SB_XDeltaProfile | null, profile: Data__SB_UserProfile | null) {
  if (!delta || isOutdated(profile, state.profile)) return state;
  const { user_pdata, ...lastSeen } = delta;
  // A kind of notification with no update arrives as null, or as an id that is not positive.
  const updated = pickBy(lastSeen, (value) => (typeof value === 'number' ? value > 0 : value !== null));
  const merged = {
    ...state,
    last_user_pdata: user_pdata,
    pdata: keepIfEqual(state.pdata, user_pdata),
    x_delta_profile: patch(state.x_delta_profile, updated),
  };
  return merged.pdata === state.pdata ? merged : rebuildVisibleEvents(merged);
}

function mergePlayers(state: State, players: Data__SB_Players | null) {
  const updated = pickBy(players ?? {}, (player, key) => !isEqual(player, state.players[key]));
  return patch(state, { players: patch(state.players, updated) });
}

function mergeMarkets(state: State, updates: FeedDiff['inplay_subfeeds_update']) {
  if (!updates?.length) return state;
  const submittedItems = state.shopping_cart_ui.isTicketProcessing ? state.shopping_cart.items : null;
  return patch<State>(state, FeedMergeUtils.mergeDataFeedUpdate(state, updates, submittedItems));
}

export function mergeFeedDiff(state: State, diff: FeedDiff) {
  state = mergeEvents(state, diff.prematch_conflicts, diff.inplay_conflicts);
  state = mergeMarkets(state, diff.prematch_subfeeds_update);
  return mergeMarkets(state, diff.inplay_subfeeds_update);
}

export function mergeReply(state: State, reply: SportsBookResponse) {
  state = mergeConfig(state, reply.config);
  state = mergeProfile(state, reply.profile);
  state = mergeDeltaProfile(state, reply.x_delta_profile, reply.profile);
  state = mergePlayers(state, reply.players);
  state = mergeFeedDiff(state, reply);
  return patch(state, {
    points_transaction_report: reply.points_transaction_report ?? state.points_transaction_report,
    today_challenges_report: reply.today_challenges_report ?? state.today_challenges_report,
    slide_card_brands: reply.slide_card_brands ?? state.slide_card_brands,
  });
}

export function mergeSlots(state: State, slots: Data__QCM_ProtocolResponseSlots) {
  state = mergeDeltaProfile(state, slots.deltaProfile, slots.profile);
  state = mergeProfile(state, slots.profile);
  state = mergeConfig(state, slots.config);
  state = mergePlayers(state, slots.players);
  return mergeFeedDiff(state, {
    prematch_conflicts: slots.prematchConflicts,
    inplay_conflicts: slots.inplayConflicts,
    prematch_subfeeds_update: slots.prematchSubfeedsUpdate,
    inplay_subfeeds_update: slots.inplaySubfeedsUpdate,
  });
}

/** The server may send all transactions or only the newer ones; it always sends all open orders. */
export function mergeTransactions(state: State, report: TransactionsReport) {
  const stored = state.lastTransactionsReport;
  const transactions = unionBy(report.transactions, stored.transactions, (transaction) => transaction.id);
  return patch(state, {
    lastTransactionsReport: keepIfEqual(stored, { transactions, unfinishedOrders: report.unfinished_orders }),
  });
}
