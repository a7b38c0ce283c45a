import { buildValue } from './buildValues';

const asked = new URLSearchParams(globalThis.location?.search).get('platform');

/** The browser plays an iPhone; in development `?platform=android` makes it an Android phone. */
export const platformName: 'ios' | 'android' =
  asked === 'android' && buildValue('ENV') === 'development' ? 'android' : 'ios';
