import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';

import { onBackButton } from '@/common/device/onBackButton';
import { useIsBackTaken } from '@/ui/modals/Portal';

/**
 * Calls `handler` on Android's back button while the calling screen has the focus.
 * Unless `consume` is set, the navigator then goes back as usual.
 */
export function useHardwareBackHandling(handler?: () => void, consume = true) {
  // A screen that opens under an overlay subscribes later, and would otherwise come first.
  const isTaken = useIsBackTaken();
  useFocusEffect(
    useCallback(
      () =>
        onBackButton(() => {
          if (isTaken) return false;
          handler?.();
          return consume;
        }),
      [handler, consume, isTaken],
    ),
  );
}
