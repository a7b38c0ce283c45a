import { buildValue } from './buildValues';

// Expo's development server takes `?platform=` as meant for itself, so there it is `#platform=`.
const asked = /[?&#]platform=(\w+)/.exec(globalThis.location?.href ?? '')?.[1];

/** The browser plays an iPhone; in development `?platform=android` makes it an Android phone. */
export const platformName: 'ios' | 'android' =
  asked === 'android' && buildValue('ENV') === 'development' ? 'android' : 'ios';
