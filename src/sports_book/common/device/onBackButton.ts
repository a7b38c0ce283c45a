import { BackHandler } from 'react-native';

/** Android's back button. The newest handler is asked first, and true keeps the press from the rest. Gives the way to stop. */
export function onBackButton(handler: () => boolean) {
  const subscription = BackHandler.addEventListener('hardwareBackPress', handler);
  return () => subscription.remove();
}
