import { useEffect, useRef, useState } from 'react';

import { AppStateManager } from '@/common/AppStateManager';
import { guarded } from '@/common/async/guarded';
import { geolocation } from '@/common/device/geolocation';
import { QuarnException } from '@/common/errors/QuarnException';
import { CoreLocationManager } from '@/server/location/CoreLocationManager';
import { LocationCheckStatus, type LocationState } from '@/server/location/LocationCheckStatus';
import { InitAppProvider } from '@/server/session/InitAppProvider';
import { AppUIShowModalDialogAction } from '@/store/actions/appUI';
import { AppUtils } from '@/store/AppUtils';
import { useOneAtATime } from '@/ui/hooks/useOneAtATime';

/** Not the dialog for exceptions: for a location's failure that one would end the app. */
function showFailure(failure: unknown) {
  const [title, message] = QuarnException.getVisualErrorTextsForException(failure);
  AppUIShowModalDialogAction.dispatchShowErrorDialog(title, message);
}

const openSettings = () => guarded('openSettings', geolocation.openSettings);

/** The state of the gate screen, and the one action that can change it. */
export function useLocationCheck(initialState: LocationState) {
  const [state, setState] = useState(initialState);
  const isInSettings = useRef(false);
  const isDenied = state.status === LocationCheckStatus.CONST_1_PERMISSION_DENIED;
  const isUnavailable = state.status === LocationCheckStatus.CONST_0_NOT_AVAILABLE_HERE;

  const recheck = useOneAtATime(async () => {
    const result = await CoreLocationManager.init(true).catch(showFailure);
    if (result) setState(result);
    if (result?.status === LocationCheckStatus.CONST_2_TO_RUN_OR_PASSED) await InitAppProvider.verifyDataProvider();
  });

  // A closed state has no button, and the app outlives being put away: whoever has travelled gets in by coming back.
  useEffect(() => {
    if (!isDenied && !isUnavailable) return;
    const handle = AppStateManager.runOnAppActivation(() => {
      // Android's own question is a trip to the background too: there only a return from the settings counts.
      if (isUnavailable || AppUtils.isPlatformIos || isInSettings.current) recheck();
      isInSettings.current = false;
    });
    return () => AppStateManager.removeCallbackOnAppActivation(handle);
  }, [isDenied, isUnavailable, recheck]);

  const proceed = async () => {
    if (state.status === LocationCheckStatus.CONST_2_TO_RUN_OR_PASSED) return recheck();
    if (isDenied && AppUtils.isPlatformAndroid && (await geolocation.canAskAgain())) return recheck();
    isInSettings.current = true;
    await openSettings();
  };

  return { state, proceed };
}
