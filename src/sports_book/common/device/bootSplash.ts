import { hide, preventAutoHideAsync, setOptions } from 'expo-splash-screen';

/** Keeps the platform's own splash over the app until it is told to go. */
export const holdBootSplash = () => void preventAutoHideAsync();

export function hideBootSplash() {
  setOptions({ fade: true });
  hide();
}
