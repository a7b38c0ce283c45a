import { BackHandler } from 'react-native';

/**
 * Subscribes to Android's back button and returns an unsubscribe function.
 * The newest handler runs first; returning true stops the others from running.
 */
export function onBackButton(handler: () => boolean) {
  const subscription = BackHandler.addEventListener('hardwareBackPress', handler);
  return () => subscription.remove();
}
