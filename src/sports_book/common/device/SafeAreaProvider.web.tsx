/*
 * Fills the library's two contexts directly instead of rendering its measuring provider. The frame
 * follows the size of the browser window, while the insets are constants chosen by `platformName`,
 * so code that reads either context works unchanged.
 */
import type { ReactNode } from 'react';
import { useWindowDimensions } from 'react-native';
import { SafeAreaFrameContext, SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { platformName } from './platform';

const insets = {
  ios: { top: 47, bottom: 34, left: 0, right: 0 },
  android: { top: 24, bottom: 0, left: 0, right: 0 },
};

/** Browsers have no safe area, so use the insets of the simulated phone. */
export function SafeAreaProvider({ children }: { readonly children: ReactNode }) {
  const { width, height } = useWindowDimensions();
  return (
    <SafeAreaFrameContext value={{ x: 0, y: 0, width, height }}>
      <SafeAreaInsetsContext value={insets[platformName]}>{children}</SafeAreaInsetsContext>
    </SafeAreaFrameContext>
  );
}
