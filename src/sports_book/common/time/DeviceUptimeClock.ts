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

/** Samples of the device's wall clock, which the user can set; -1 before the first. */
export const DeviceUptimeClock = {
  /** The start-up runs again after a log-out; one timer is enough. */
  init() {
    AppStateManager.clearSingleInterval(TIMER_KEY);
    // Without the tick on activation, the first requests after a pause would carry the time at which it began.
    AppStateManager.initInterval(takeSample, SAMPLE_PERIOD_MILLIS, TIMER_KEY, { ticksOnActivation: true });
  },
  native_device_uptime_millis: takeSample,
  get_last_device_uptime_millis: () => lastSample,
  get_relative_uptime_millis: () => (firstSample === -1 ? -1 : lastSample - firstSample),
};
