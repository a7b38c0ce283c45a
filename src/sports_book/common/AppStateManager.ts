import { AppState, type AppStateStatus } from 'react-native';

import { crashReporter } from './device/crashReporter';

interface Timer {
  readonly callback: () => void;
  readonly interval: number;
  readonly key: string;
  readonly ticksOnActivation: boolean;
  id: ReturnType<typeof setInterval>;
}

let appState: AppStateStatus = 'unknown';
let timers: Timer[] = [];
let nextHandle = 0;
const onActivation = new Map<number, () => void>();
const onDeactivation = new Map<number, () => void>();

function register(callbacks: Map<number, () => void>, callback: () => void) {
  callbacks.set(nextHandle, callback);
  return nextHandle++;
}

function handleChange(nextState: AppStateStatus) {
  if (nextState === appState) return;
  appState = nextState;
  const isActive = nextState === 'active';

  for (const timer of timers) clearInterval(timer.id);
  if (isActive) {
    for (const timer of timers) timer.id = setInterval(timer.callback, timer.interval);
    for (const timer of timers) if (timer.ticksOnActivation) timer.callback();
  }
  for (const callback of [...(isActive ? onActivation : onDeactivation).values()]) callback();
}

AppState.addEventListener('change', handleChange);
AppState.addEventListener('memoryWarning', () => crashReporter.breadcrumb('Received memory warning', 'log'));

/** Named timers that pause while the app is not in the foreground, and foreground/background callbacks. */
export const AppStateManager = {
  /** Starts at once. With `ticksOnActivation` it also ticks on a return to the foreground, before any callback. */
  initInterval(callback: () => void, interval: number, key: string, { ticksOnActivation = false } = {}) {
    const id = setInterval(callback, interval);
    timers.push({ callback, interval, key, ticksOnActivation, id });
    return id;
  },

  clearSingleInterval(key: string) {
    for (const timer of timers) if (timer.key === key) clearInterval(timer.id);
    timers = timers.filter((timer) => timer.key !== key);
  },

  /** Returns a handle that stays valid when other callbacks are removed. */
  runOnAppActivation: (callback: () => void) => register(onActivation, callback),
  runOnAppDeactivation: (callback: () => void) => register(onDeactivation, callback),
  removeCallbackOnAppActivation: (handle: number) => void onActivation.delete(handle),
};
