import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';

import type { LoadingContainerHandle } from './RegularLoadingContainer';

/**
 * Runs the request of a `RegularLoadingContainer` at every focus, the first one included: give the container `ref` and
 * `skipInitialRequest`. `reload` runs it at other times.
 */
export function useRequestOnFocus() {
  const ref = useRef<LoadingContainerHandle>(null);
  const reload = useCallback(() => void ref.current?.handleRequest(), []);
  useFocusEffect(reload);
  return [ref, reload] as const;
}
