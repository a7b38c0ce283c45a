/*
 * Hands the library the window metrics known at launch, so children need not wait for a
 * measurement.
 */
import type { ReactNode } from 'react';
import { initialWindowMetrics, SafeAreaProvider as NativeProvider } from 'react-native-safe-area-context';

export const SafeAreaProvider = ({ children }: { readonly children: ReactNode }) => (
  <NativeProvider initialMetrics={initialWindowMetrics}>{children}</NativeProvider>
);
