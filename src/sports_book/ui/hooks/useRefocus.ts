import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useRef } from 'react';

import { useStableHandler } from './useStableHandler';

/** Calls `onRefocus` whenever the user comes back to the screen, but not for the focus that it mounts with. */
export function useRefocus(onRefocus: () => void) {
  const isFirstFocus = useRef(useNavigation().isFocused());
  useFocusEffect(
    useStableHandler(() => {
      if (!isFirstFocus.current) onRefocus();
      isFirstFocus.current = false;
    }),
  );
}
