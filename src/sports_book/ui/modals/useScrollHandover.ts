import { type AnimatedRef, useAnimatedProps } from 'react-native-reanimated';

import type { SheetMotion } from './useSheetMotion';

export type ScrollHandover = Partial<{ bounces: boolean; scrollEnabled: boolean }> | undefined;

/** Keeps a sheet's list from scrolling or bouncing while the sheet itself moves. Returns the list's animated props. */
export function useScrollHandover(_list: AnimatedRef<never>, { progress, isAnimating }: SheetMotion): ScrollHandover {
  return useAnimatedProps(() => ({ bounces: progress.get() === 1, scrollEnabled: !isAnimating.get() }));
}
