import { AppUtilsCore } from '@/common/AppUtilsCore';
import { logFailure } from '@/common/async/logFailure';
import { PhoneVerificationMode } from '@/common/codes/verificationModes';
import { getTrackingStatus } from '@/common/device/tracking';
import { RootNavigation, type StackEntry } from '@/common/navigation/RootNavigation';
import { PersistentStorage } from '@/common/storage/PersistentStorage';
import { AppStore } from '@/store/AppStore';
import { AppSelectors } from '@/store/selectors/AppSelectors';

import { SignInResult } from './SignInResult';

const HOME: StackEntry = { name: 'HomeScreenTabs' };

export const openStack = (...routes: StackEntry[]) => RootNavigation.reset({ index: routes.length - 1, routes });

/** Resets the stack to the home tabs with this screen on top. Tabs that are already open keep their state. */
export function openAboveHome(screen: StackEntry) {
  const open = RootNavigation.getRootState()?.routes.find(({ name }) => name === HOME.name);
  const home = { ...HOME, key: open?.key, state: open?.state };
  openStack(home, screen);
}

/** Returns the home tabs, or on iOS a one-time screen that must come before them. */
async function firstScreen(): Promise<StackEntry> {
  if (!AppUtilsCore.isPlatformIos) return HOME;
  const isSignedIn = AppSelectors.isAuthenticated(AppStore.staticGetState());
  if (!isSignedIn && !PersistentStorage.areSportsBookOnboardScreensDisplayed()) return { name: 'OnboardingScreen' };
  const tracking = await logFailure('getTrackingStatus', getTrackingStatus);
  return tracking === 'not-determined' ? { name: 'TrackingTransparencyScreen' } : HOME;
}

/**
 * Opens the right screen after the start-up or a sign-in. `result` is undefined for a signed-out user.
 * A gate's screen opens on top of the home tabs, so that Back leads there and no sign-in screen stays in the stack.
 */
export async function enterApp(
  result?: SignInResult,
  phoneMode = PhoneVerificationMode.CONST_3_REQUIRED_AFTER_SIGN_IN,
) {
  const isStarting = RootNavigation.getRootState()?.routes[0]?.name !== HOME.name;
  switch (result) {
    case SignInResult.CONST_1903_PROFILE_NOT_COMPLETED:
      return openAboveHome({ name: 'CompleteProfileScreen', params: { isLaunchedOnAppInit: isStarting } });
    case SignInResult.CONST_1905_PHONE_NUMBER_REQUIRED:
      return openAboveHome({ name: 'VerifyPhoneNumberScreen', params: { mode: phoneMode } });
    case SignInResult.CONST_1906_TERMS_NOT_ACCEPTED:
      return openAboveHome({ name: 'TermsOfUseAcceptanceScreen' });
    default:
      // Tabs that are already open keep their state.
      return isStarting ? openStack(await firstScreen()) : RootNavigation.navigate('HomeScreenTabs');
  }
}
