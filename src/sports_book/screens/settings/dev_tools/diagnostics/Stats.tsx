/*
 * Shows account and UI mode facts from three kinds of source. Store values arrive through
 * selectors and update by themselves, the local UI mode is polled because its manager is a plain
 * object, and the tracking status is requested once on mount. Values that belong to an account
 * pass through `toValue`, which replaces them with a fixed text while nobody is signed in.
 */
import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';

import { AppUIModesManager } from '@/common/AppUIModesManager';
import { getTrackingStatus, type TrackingStatus } from '@/common/device/tracking';
import { Title } from '@/screens/settings/dev_tools/Title';
import type { AppState } from '@/store/rootReducer';
import { AppSelectors } from '@/store/selectors/AppSelectors';
import { CoreSelectors } from '@/store/selectors/CoreSelectors';
import { SportsBookSelectors } from '@/store/selectors/SportsBookSelectors';
import { usePolledValue } from '@/ui/hooks/usePolledValue';

import { attributeStateToString, identityStatusToString, toValue } from './accountTexts';
import { Row } from './Row';

const { Attributes, ServerAppUIModes } = CoreSelectors;

const READ_PERIOD_MILLIS = 500;

/**
 * Typed over the full `TrackingStatus` union, so a new status fails to compile until it has a text
 * here.
 */
const TRACKING_TEXTS: Record<TrackingStatus, string> = {
  authorized: 'Authorized',
  denied: 'Denied',
  'not-determined': 'Not-Determined',
};

/**
 * The first flag that is set wins: with both the light and the light iOS flags on, the answer is
 * "Light". "Full" means that none of the three is set.
 */
function serverModeOf(state: AppState) {
  if (ServerAppUIModes.isLightEnabled(state)) return 'Light';
  if (ServerAppUIModes.isLightIOSEnabled(state)) return 'Light iOS';
  return ServerAppUIModes.isAndroidLightModeEnabled(state) ? 'Light Android' : 'Full';
}

/**
 * The order decides when several flags hold at once: a mode that is both temporary and permanent
 * reads "Temporary". "Default" is left for when none of the four is set.
 */
function localModeLabel() {
  if (AppUIModesManager.isTemporaryMode) return 'Temporary';
  if (AppUIModesManager.isDisabledMode) return 'Disabled';
  if (AppUIModesManager.isExcludedMode) return 'Excluded';
  return AppUIModesManager.isPermanentMode ? 'Permanent' : 'Default';
}

/**
 * A missing reason becomes an empty string, for which `Row` leaves out the second line.
 */
const readLocalMode = () => ({ label: localModeLabel(), reason: AppUIModesManager.restrictionReason ?? '' });

/** Who is signed in, how far they are verified, and which UI modes apply. */
export function Stats() {
  const isAuthenticated = useSelector(AppSelectors.isAuthenticated);
  const userId = useSelector(CoreSelectors.userId);
  const serverMode = useSelector(serverModeOf);
  const email = useSelector(Attributes.emailValue);
  const emailState = useSelector(Attributes.emailState);
  const phone = useSelector(Attributes.phoneValue);
  const phoneState = useSelector(Attributes.phoneState);
  const identity = useSelector(SportsBookSelectors.getIdentityVerificationStatus);
  const localMode = usePolledValue(readLocalMode, READ_PERIOD_MILLIS);

  // Stays empty until the request settles, so a signed-in user first sees a blank value.
  const [tracking, setTracking] = useState('');
  // A failed request puts its error text in the row instead of leaving an unhandled rejection. The
  // effect runs on mount, so a status changed later shows after the panel is opened again.
  useEffect(() => {
    getTrackingStatus().then(
      (status) => setTracking(TRACKING_TEXTS[status]),
      (error: unknown) => setTracking(String(error)),
    );
  }, []);

  return (
    <>
      <Title title="Stats:" />
      <Row label="User ID" value={toValue(isAuthenticated, userId)} />
      <Row label="ATT Status" value={toValue(isAuthenticated, tracking)} />
      <Row label="Server App UI Mode" value={serverMode} />
      <Row label="Local App UI Mode" value={localMode.label} detail={localMode.reason} />
      <Row label="Email" value={toValue(isAuthenticated, email)} detail={attributeStateToString(emailState)} />
      <Row label="Phone Number" value={toValue(isAuthenticated, phone)} detail={attributeStateToString(phoneState)} />
      <Row label="Identity Verification" value={identityStatusToString(isAuthenticated, identity)} />
    </>
  );
}
