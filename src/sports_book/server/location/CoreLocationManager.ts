import { AppUIModesManager } from '@/common/AppUIModesManager';
import { resultWithin } from '@/common/async/resultWithin';
import { CommonLocationManager, type LocationCheck } from '@/common/CommonLocationManager';
import { AppConfig } from '@/common/config/AppConfig';
import { DevConstants } from '@/common/config/DevConstants';
import { crashReporter } from '@/common/device/crashReporter';
import { geolocation } from '@/common/device/geolocation';
import { platformName } from '@/common/device/platform';
import { radarSdk } from '@/common/device/radarSdk';
import { sha256 } from '@/common/device/sha256';
import { QuarnException } from '@/common/errors/QuarnException';
import { PersistentStorage } from '@/common/storage/PersistentStorage';
import { responseOf } from '@/model/protocol/ApiResult';
import { MixPanelGeneral } from '@/server/analytics/MixPanelGeneral';
import type { UserRecord } from '@/server/analytics/UserRecord';
import { PublicCoreApi } from '@/server/api/PublicCoreApi';
import { AppUIHideModalProgressIndicator, AppUIShowModalProgressIndicator } from '@/store/actions/appUI';

import { answeredCheck, failedCheck, NO_POSITION_MESSAGE } from './checkRecords';
import { LocationCheckStatus, type LocationState } from './LocationCheckStatus';

const TRACK_TIMEOUT_MILLIS = 5000;

/** The steps that location checks have reached since launch. Support reads the flags in this order. */
const reached = { isPermissionGranted: false, radarSdkInitialized: false, radarResponse: false, coreResponse: false };

const plain = (status: LocationCheckStatus): LocationState => ({ status, debugInfo: '' });

async function debugText(regionCode: string) {
  const deviceId = PersistentStorage.cachedDeviceId;
  return [
    AppConfig.marketingVersion,
    regionCode,
    platformName[0],
    (await sha256(deviceId)).slice(0, 5),
    deviceId.slice(-5),
    PersistentStorage.getLastLoggedAccountId(),
    ...Object.values(reached).map(Number),
  ].join('/');
}

function recordCheck(check: LocationCheck) {
  CommonLocationManager.setIpCheckResult(check);
  CommonLocationManager.setGeocodeCheckResult(check);
}

/** The core server, not the location service, decides which US state the user is in. */
async function confirmedRegion() {
  const track = await resultWithin(TRACK_TIMEOUT_MILLIS, radarSdk.trackOnce());
  reached.radarResponse = true;
  if (!track) {
    MixPanelGeneral.trackLocationCheckStatus('timeout');
    throw new QuarnException(QuarnException.ERROR_9996__COORDINATES_PHYSICAL_LOCATION_FAILURE, NO_POSITION_MESSAGE);
  }
  const reply = responseOf(await PublicCoreApi.safeBlockingRegisterRadarSDKCallBackData(track));
  reached.coreResponse = true;
  return DevConstants.enforceRadarDetectedState || reply.usa_state_code;
}

async function check(shouldAsk: boolean): Promise<LocationState> {
  radarSdk.initialize();
  reached.radarSdkInitialized = true;
  if (shouldAsk) {
    const answer = await geolocation.requestPermission();
    if (!(await CoreLocationManager.checkPermissionGranted())) {
      const { CONST_1_PERMISSION_DENIED, CONST_3_PERMISSION_UNDECIDED } = LocationCheckStatus;
      return plain(answer === 'NOT_DETERMINED' ? CONST_3_PERMISSION_UNDECIDED : CONST_1_PERMISSION_DENIED);
    }
    AppUIShowModalProgressIndicator.dispatchShowModalProgressIndicator(AppConfig.modalProgressBarEnforceIndicatorMode);
  }
  const region = await confirmedRegion();
  CommonLocationManager.setModeByRegionCode(region);
  recordCheck(answeredCheck(region));
  MixPanelGeneral.trackLocationCheckStatus('success');
  return AppUIModesManager.isDisabledMode
    ? { status: LocationCheckStatus.CONST_0_NOT_AVAILABLE_HERE, debugInfo: await debugText(region) }
    : plain(LocationCheckStatus.CONST_2_TO_RUN_OR_PASSED);
}

/** The location check used when the vendor is "radar". */
export const CoreLocationManager = {
  getPermissionStatus: () => geolocation.getPermission(),

  async checkPermissionGranted() {
    reached.isPermissionGranted = (await geolocation.getPermission()) === 'GRANTED_FOREGROUND';
    return reached.isPermissionGranted;
  },

  /** Throws if the check cannot be completed, so a failure never returns the status that lets the user in. */
  async init(shouldAskForPermission: boolean): Promise<LocationState> {
    try {
      return await check(shouldAskForPermission);
    } catch (failure) {
      // Timeouts and failed requests are `QuarnException`s, and were already reported where they occurred.
      if (!(failure instanceof QuarnException)) {
        MixPanelGeneral.trackLocationCheckStatus('error');
        crashReporter.report(failure);
        recordCheck(failedCheck(failure));
      }
      throw failure;
    } finally {
      AppUIHideModalProgressIndicator.dispatchHideModalProgressIndicator();
    }
  },

  initUserDataOnAuthSuccess: (user: UserRecord) => radarSdk.setUser(String(user.userId), user),
  forgetUser: () => radarSdk.setUser('', {}),
};
