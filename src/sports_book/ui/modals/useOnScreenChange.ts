import type { NavigationState, PartialState } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import { RootNavigation } from '@/common/navigation/RootNavigation';

/** The keys of the focused routes, from the root stack's to the innermost tab's. */
function focusedKeys(state: NavigationState | PartialState<NavigationState> | null | undefined): string[] {
  const route = state?.routes[state.index ?? 0];
  return route?.key ? [route.key, ...focusedKeys(route.state)] : [];
}

/** Calls `onChange` when the focused screen or tab loses the focus. Unlike `useFocusEffect`, it works outside screens. */
export function useOnScreenChange(onChange?: () => void) {
  const notify = useEffectEvent(() => onChange?.());
  useEffect(() => {
    let previous = focusedKeys(RootNavigation.getRootState());
    return RootNavigation.navigationRef.addListener('state', () => {
      const current = focusedKeys(RootNavigation.getRootState());
      // A nested navigator that mounts late only adds keys.
      if (previous.some((key) => !current.includes(key))) notify();
      previous = current;
    });
  }, []);
}
