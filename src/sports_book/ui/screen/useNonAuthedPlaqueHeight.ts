import { useSelector } from 'react-redux';

import { AppSelectors } from '@/store/selectors/AppSelectors';

export const NON_AUTHED_PLAQUE_HEIGHT = 120;

/** The space to reserve at the bottom of a tab's screen, minus the `offset` that the screen already leaves. */
export const useNonAuthedPlaqueHeight = (offset = 0) =>
  useSelector(AppSelectors.isAuthenticated) ? 0 : NON_AUTHED_PLAQUE_HEIGHT - offset;
