import { AppUtilsCore } from '@/common/AppUtilsCore';
import { guarded } from '@/common/async/guarded';
import { PhoneVerificationMode } from '@/common/codes/verificationModes';
import { getTrackingStatus } from '@/common/device/tracking';
import { RootNavigation, type StackEntry } from '@/common/navigation/RootNavigation';
import { PersistentStorage } from '@/common/storage/PersistentStorage';
import { AppStore } from '@/store/AppStore';
import { AppSelectors } from '@/store/selectors/AppSelectors';

import { SignInResult } from './SignInResult';

const HOME: StackEntry = { name: 'HomeScreenTabs' };

export const openStack = (...routes: StackEntry[]) => RootNavigation.reset({ index: routes.length - 1, routes });

/** Leaves this one screen above the home tabs. Tabs that are open already stay as they were left. */
export function openAboveHome(screen: StackEntry) {
  const open = RootNavigation.getRootState()?.routes.find(({ name }) => name === HOME.name);
  const home = { ...HOME, key: open?.key, state: open?.state };
  openStack(home, screen);
}

/** What iOS shows once, before the home tabs first open. */
async function firstScreen(): Promise<StackEntry> {
  if (!AppUtilsCore.isPlatformIos) return HOME;
  const isSignedIn = AppSelectors.isAuthenticated(AppStore.staticGetState());
  if (!isSignedIn && !PersistentStorage.areSportsBookOnboardScreensDisplayed()) return { name: 'OnboardingScreen' };
  const tracking = await guarded('getTrackingStatus', getTrackingStatus);
  return tracking === 'not-determined' ? { name: 'TrackingTransparencyScreen' } : HOME;
}

/**
 * The one rule for every road into the app, at its start and after a sign-in; a visitor gives no result.
 * A gate opens above the home tabs, so that back leads there, and no screen of the road stays in the stack.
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
      // Tabs that are open already keep their place.
      return isStarting ? openStack(await firstScreen()) : RootNavigation.navigate('HomeScreenTabs');
  }
}
