import { platformName } from './platform';

export const isNotchedIphone = platformName === 'ios';

export const getUniqueDeviceId = async (): Promise<string | null> => 'browser';
