import { buildValue } from './buildValues';

// Expo's development server reserves `?platform=`, so use `#platform=` there.
const asked = /[?&#]platform=(\w+)/.exec(globalThis.location?.href ?? '')?.[1];

/** The web build simulates an iPhone; in development, `?platform=android` simulates an Android phone. */
export const platformName: 'ios' | 'android' =
  asked === 'android' && buildValue('ENV') === 'development' ? 'android' : 'ios';
