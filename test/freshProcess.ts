import type { AppStateStatus } from 'react-native';

/** Resets all module state, for testing singleton services. Require them again afterwards. */
export function freshProcess() {
  jest.resetModules();
  const listeners: Record<string, (state: AppStateStatus) => void> = {};
  jest.doMock('react-native-web/dist/exports/AppState', () => ({
    addEventListener: (event: string, listener: () => void) => (listeners[event] = listener),
  }));
  return { goTo: (state: AppStateStatus) => listeners.change?.(state) };
}

/** A fresh process whose store is connected and subscribed to. */
export const launchLiveApp = () => ({
  ...freshProcess(),
  ...jest.requireActual<typeof import('./liveApp')>('./liveApp'),
});

export type LiveApp = ReturnType<typeof launchLiveApp>;
