import { RootNavigation } from './RootNavigation';

/**
 * Returns a function that goes back from the screen that is open now, for when a request or a dialog has ended. It does
 * nothing if another screen is open by then: a notice, the back button or a log-out may have changed it.
 */
export function backFromHere() {
  const key = RootNavigation.getCurrentRoute()?.key;
  return () => {
    if (RootNavigation.getCurrentRoute()?.key === key) RootNavigation.goBack();
  };
}
