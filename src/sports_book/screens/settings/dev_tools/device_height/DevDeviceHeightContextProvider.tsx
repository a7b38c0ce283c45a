import { createContext, type ReactNode, use, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppTheme } from '@/common/AppTheme';
import { PersistentStorage } from '@/common/storage/PersistentStorage';

export const FULL_HEIGHT = 100;

interface FrameSetting {
  readonly enabled: boolean;
  readonly setEnabled: (enabled: boolean) => void;
  /** In whole percent of the screen. */
  readonly height: number;
  readonly setHeight: (height: number) => void;
}

const DevDeviceHeightContext = createContext<FrameSetting>({
  enabled: false,
  setEnabled: () => {},
  height: FULL_HEIGHT,
  setHeight: () => {},
});

export const useDevDeviceHeight = () => use(DevDeviceHeightContext);

/** Lets a developer lay the app out as on a shorter phone. Outside development the stored flag reads as off. */
export function DevDeviceHeightContextProvider({ children }: { readonly children: ReactNode }) {
  const [enabled, setEnabled] = useState(() => PersistentStorage.getDevDeviceHeightEnabled());
  const [height, setHeight] = useState(() => PersistentStorage.getDevDeviceHeight() || FULL_HEIGHT);
  useEffect(() => {
    PersistentStorage.setDevDeviceHeightEnabled(enabled);
    PersistentStorage.setDevDeviceHeight(height);
  }, [enabled, height]);

  // Both views stay when the frame is off, so that switching it does not remount the app.
  return (
    <DevDeviceHeightContext value={{ enabled, setEnabled, height, setHeight }}>
      <View style={[styles.filling, enabled && styles.surround]}>
        <View
          testID="DevDeviceHeight.frame"
          style={enabled ? [styles.frame, { height: `${height}%` }] : styles.filling}
        >
          {children}
        </View>
      </View>
    </DevDeviceHeightContext>
  );
}

const styles = StyleSheet.create({
  filling: { flex: 1 },
  surround: { justifyContent: 'center', backgroundColor: AppTheme.colors.primary },
  frame: { overflow: 'hidden' },
});
