import type { AppStateStatus } from 'react-native';

/** Forgets every module's state, for services that live as long as the process. Require them anew after it. */
export function freshProcess() {
  jest.resetModules();
  const listeners: Record<string, (state: AppStateStatus) => void> = {};
  jest.doMock('react-native-web/dist/exports/AppState', () => ({
    addEventListener: (event: string, listener: () => void) => (listeners[event] = listener),
  }));
  return { goTo: (state: AppStateStatus) => listeners.change?.(state) };
}

/** A fresh process whose store is connected and followed. */
export const launchLiveApp = () => ({
  ...freshProcess(),
  ...jest.requireActual<typeof import('./liveApp')>('./liveApp'),
});

export type LiveApp = ReturnType<typeof launchLiveApp>;
