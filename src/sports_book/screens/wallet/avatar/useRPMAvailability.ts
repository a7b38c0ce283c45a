import { isPlainObject } from 'es-toolkit/predicate';
import { useEffect, useState } from 'react';

import { HttpClient } from '@/server/api/http/HttpClient';
import { AppStore } from '@/store/AppStore';
import { SportsBookSelectors } from '@/store/selectors/SportsBookSelectors';

const TIMEOUT_MILLIS = 10_000;
const NO_CACHE = { 'Cache-Control': 'no-cache', Pragma: 'no-cache', Expires: '0' };

/** Despite its name, `rpm_status_check_substring` names the member of the reply that must be set. */
async function isVendorAvailable() {
  const config = SportsBookSelectors.getSportsBookConfig(AppStore.staticGetState());
  const { rpm_status_check_url: url, rpm_status_check_substring: member } = config;
  if (!url) return false;
  try {
    const { data } = await HttpClient.send('', { method: 'GET', url, headers: NO_CACHE, timeout: TIMEOUT_MILLIS });
    return isPlainObject(data) && Object.hasOwn(data, member) && !!data[member];
  } catch {
    return false;
  }
}

/** Asks once, on mount, whether the avatar vendor can be reached. */
export function useRPMAvailability() {
  const [state, setState] = useState({ isLoading: true, isRPMAvailable: false });
  useEffect(() => {
    void isVendorAvailable().then((isRPMAvailable) => setState({ isLoading: false, isRPMAvailable }));
  }, []);
  return state;
}
