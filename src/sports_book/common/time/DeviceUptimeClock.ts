import { AppStateManager } from '@/common/AppStateManager';

const TIMER_KEY = 'DeviceUptimeClock';
const SAMPLE_PERIOD_MILLIS = 24;

let firstSample = -1;
let lastSample = -1;

function takeSample() {
  lastSample = Date.now();
  if (firstSample === -1) firstSample = lastSample;
  return lastSample;
}

/** Samples the device's wall clock, which the user can change. Values are -1 before the first sample. */
export const DeviceUptimeClock = {
  /** Idempotent, because startup runs again after a logout. */
  init() {
    AppStateManager.clearSingleInterval(TIMER_KEY);
    // Tick on activation, or the first requests after a resume would carry the time the app was paused.
    AppStateManager.initInterval(takeSample, SAMPLE_PERIOD_MILLIS, TIMER_KEY, { ticksOnActivation: true });
  },
  native_device_uptime_millis: takeSample,
  update_last_device_uptime_millis: () => void takeSample(),
  get_last_device_uptime_millis: () => lastSample,
  get_relative_uptime_millis: () => (firstSample === -1 ? -1 : lastSample - firstSample),
};
