import { useSelector } from 'react-redux';

import { AppSelectors } from '@/store/selectors/AppSelectors';

export const NON_AUTHED_PLAQUE_HEIGHT = 120;

/** The space to keep free at the bottom of a tab's screen, less the `offset` that the screen leaves anyway. */
export const useNonAuthedPlaqueHeight = (offset = 0) =>
  useSelector(AppSelectors.isAuthenticated) ? 0 : NON_AUTHED_PLAQUE_HEIGHT - offset;
