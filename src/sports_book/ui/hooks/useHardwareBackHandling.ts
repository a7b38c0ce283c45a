import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';

import { onBackButton } from '@/common/device/onBackButton';

/**
 * Calls `handler` on Android's back button while the calling screen has the focus.
 * Unless `consume` is set, the navigator then goes back as usual.
 */
export function useHardwareBackHandling(handler?: () => void, consume = true) {
  useFocusEffect(
    useCallback(
      () =>
        onBackButton(() => {
          handler?.();
          return consume;
        }),
      [handler, consume],
    ),
  );
}
