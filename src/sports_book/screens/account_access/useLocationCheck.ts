import { useEffect, useRef, useState } from 'react';

import { AppStateManager } from '@/common/AppStateManager';
import { logFailure } from '@/common/async/logFailure';
import { geolocation } from '@/common/device/geolocation';
import { QuarnException } from '@/common/errors/QuarnException';
import { CoreLocationManager } from '@/server/location/CoreLocationManager';
import { LocationCheckStatus, type LocationState } from '@/server/location/LocationCheckStatus';
import { InitAppProvider } from '@/server/session/InitAppProvider';
import { AppUIShowModalDialogAction } from '@/store/actions/appUI';
import { AppUtils } from '@/store/AppUtils';
import { useOneAtATime } from '@/ui/hooks/useOneAtATime';

/** Avoids the exception dialog, which would exit the app for a location failure. */
function showFailure(failure: unknown) {
  const [title, message] = QuarnException.getVisualErrorTextsForException(failure);
  AppUIShowModalDialogAction.dispatchShowErrorDialog(title, message);
}

const openSettings = () => logFailure('openSettings', geolocation.openSettings);

/** The state of the location screen, and the one action that can change it. */
export function useLocationCheck(initialState: LocationState) {
  const [state, setState] = useState(initialState);
  const isInSettings = useRef(false);
  const isDenied = state.status === LocationCheckStatus.CONST_1_PERMISSION_DENIED;

  const recheck = useOneAtATime(async () => {
    const result = await CoreLocationManager.init(true).catch(showFailure);
    if (result) setState(result);
    if (result?.status === LocationCheckStatus.CONST_2_TO_RUN_OR_PASSED) await InitAppProvider.verifyDataProvider();
  });

  useEffect(() => {
    if (!isDenied) return;
    const handle = AppStateManager.runOnAppActivation(() => {
      // Android's permission prompt also backgrounds the app, so there only a return from the settings counts.
      if (AppUtils.isPlatformIos || isInSettings.current) recheck();
      isInSettings.current = false;
    });
    return () => AppStateManager.removeCallbackOnAppActivation(handle);
  }, [isDenied, recheck]);

  const proceed = async () => {
    if (state.status === LocationCheckStatus.CONST_2_TO_RUN_OR_PASSED) return recheck();
    if (isDenied && AppUtils.isPlatformAndroid && (await geolocation.canAskAgain())) return recheck();
    isInSettings.current = true;
    await openSettings();
  };

  return { state, proceed };
}
