import { NavigationContainer } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { KeyboardProvider } from 'react-native-keyboard-controller';
import { Provider } from 'react-redux';

import { AppTheme } from '@/common/AppTheme';
import { clipStyle } from '@/common/device/clipStyle';
import { watchPresses } from '@/common/device/lastPressed';
import { SafeAreaProvider } from '@/common/device/SafeAreaProvider';
import { RootNavigation } from '@/common/navigation/RootNavigation';
import { DevDeviceHeightContextProvider } from '@/screens/settings/dev_tools/device_height/DevDeviceHeightContextProvider';
import { AppStore } from '@/store/AppStore';
import { PortalProvider } from '@/ui/modals/Portal';

const { navigationRef } = RootNavigation;

/** The available routes depend on the state, so navigating to a missing route is silently ignored. */
const ignoreAbsentRoute = () => {};

/** The providers that every screen and overlay needs. The overlay layer is innermost so overlays can use the others. */
export const AppContexts = ({ children }: { readonly children: ReactNode }) => (
  <GestureHandlerRootView style={[styles.root, clipStyle]} {...watchPresses}>
    <KeyboardProvider>
      <Provider store={AppStore.store}>
        <NavigationContainer ref={navigationRef} theme={AppTheme.navTheme} onUnhandledAction={ignoreAbsentRoute}>
          <SafeAreaProvider>
            <DevDeviceHeightContextProvider>
              <PortalProvider>{children}</PortalProvider>
            </DevDeviceHeightContextProvider>
          </SafeAreaProvider>
        </NavigationContainer>
      </Provider>
    </KeyboardProvider>
  </GestureHandlerRootView>
);

const styles = StyleSheet.create({ root: { flex: 1, backgroundColor: AppTheme.colors.purple } });
