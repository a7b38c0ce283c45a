import { once } from 'es-toolkit/function';

import { AppStateManager } from '@/common/AppStateManager';
import { MemoryStorage } from '@/common/storage/MemoryStorage';
import { PrivateCoreApi } from '@/server/api/PrivateCoreApi';
import { PublicCoreApi } from '@/server/api/PublicCoreApi';
import { AppStore } from '@/store/AppStore';

import { LiveFeedQualityStats } from './LiveFeedQualityStats';
import { Poll } from './Poll';
import { TorvelBackend } from './TorvelBackend';

const TIMER_KEY = 'SportsBookMonitor';
const TICK_MILLIS = 500;

const isSignedIn = () => AppStore.staticGetState().app.authenticated;

// Polled data reaches the store through the slots of their replies.

const profilePoll = new Poll({
  period: (hasFailed) =>
    MemoryStorage.local_poll_interval_profile_during_monitor_purchase_progress ||
    (hasFailed
      ? MemoryStorage.config__20022__poll_interval_profile_after_error
      : MemoryStorage.config__20021__poll_interval_profile_after_ok),
  run: async () => !(await PrivateCoreApi.safeBackgroundRefreshUserProfile()).error,
});

const prematchPoll = new Poll({
  period: (hasFailed) =>
    hasFailed
      ? MemoryStorage.config__20032__poll_interval_public_prematch_after_error
      : MemoryStorage.config__20031__poll_interval_public_prematch_after_ok,
  run: async () => (await PublicCoreApi.safeBackgroundPrematchFeedUpdate()).response !== null,
});

const inPlayPoll = new Poll({
  period: (hasFailed) =>
    hasFailed
      ? MemoryStorage.config__20042__poll_interval_public_inplay_after_error
      : MemoryStorage.config__20041__poll_interval_public_inplay_after_ok,
  async run() {
    const start = Date.now();
    const { response } = await PublicCoreApi.safeBackgroundInplayFeedUpdate();
    if (response) LiveFeedQualityStats.on_feed_response(Date.now() - start);
    return response !== null;
  },
});

function tick() {
  if (MemoryStorage.enableBackgroundRefresh) {
    if (isSignedIn()) profilePoll.onTick();
    prematchPoll.onTick();
    inPlayPoll.onTick();
  }
  TorvelBackend.onTick();
}

function sportsBookForceUpdate() {
  if (!MemoryStorage.enableSportsBookMonitor || !isSignedIn()) return;
  void PrivateCoreApi.safeBackgroundRefreshUserProfile();
  void PrivateCoreApi.safeBackgroundGetLastTransactions();
}

const markOddsOld = () => void (MemoryStorage.oldOdds = {});

/** Polls the profile, events and odds in addition to the live feed, while the app is in the foreground. */
export const SportsBookMonitor = {
  /** Idempotent, because the start-up may run many times. */
  init: once(() => {
    AppStateManager.initInterval(tick, TICK_MILLIS, TIMER_KEY);
    AppStateManager.runOnAppActivation(sportsBookForceUpdate);
    // Nothing polls in the background, but a submit that waits there may go on, even before the app is active again.
    AppStateManager.runOnAppDeactivation(markOddsOld);
    AppStateManager.runOnAppActivation(markOddsOld);
  }),
  sportsBookForceUpdate,
};
