import { hide, preventAutoHideAsync, setOptions } from 'expo-splash-screen';

/** Keeps the native splash screen visible until `hideBootSplash` is called. */
export function holdBootSplash() {
  void preventAutoHideAsync();
}

export function hideBootSplash() {
  setOptions({ fade: true });
  hide();
}
