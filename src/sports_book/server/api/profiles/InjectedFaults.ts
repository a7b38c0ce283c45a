import { AppUtilsCore } from '@/common/AppUtilsCore';

import type { AppProfile } from './AppProfile';

/** The faults that a developer's app profile injects into one request. */
export interface InjectedFaults {
  readonly delay: number;
  /** The request goes to a path that does not exist. */
  readonly networkError: boolean;
  /** The server gets the request, and its answer is thrown away. */
  readonly postResponseError: boolean;
}

function randomDelay(profile: AppProfile) {
  if (profile.inject_network_delays_0) return AppUtilsCore.randomInt(500, 1000);
  if (profile.inject_network_delays_1) return AppUtilsCore.randomInt(3000, 5000);
  if (profile.inject_network_delays_2) return AppUtilsCore.randomInt(10000, 15000);
  if (profile.inject_network_delay_in_millis > 0) return profile.inject_network_delay_in_millis;
  return profile.inject_nasty ? AppUtilsCore.randomInt(500, 900) : 0;
}

export function randomFaults(profile: AppProfile): InjectedFaults {
  const postResponseError = profile.inject_nasty && AppUtilsCore.randomInt(0, 100) > 50;
  const networkError = profile.inject_random_network_errors_1 && AppUtilsCore.randomInt(0, 5) > 3;
  return { delay: randomDelay(profile) || (networkError ? 1 : 0), networkError, postResponseError };
}
