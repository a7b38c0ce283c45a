import { once } from 'es-toolkit/function';

import { AppStateManager } from '@/common/AppStateManager';
import { AppUIModesManager } from '@/common/AppUIModesManager';
import { logFailure } from '@/common/async/logFailure';
import { CommonLocationManager } from '@/common/CommonLocationManager';
import { AppConfig } from '@/common/config/AppConfig';
import { DevConstants } from '@/common/config/DevConstants';
import { QuarnException } from '@/common/errors/QuarnException';
import { RestrictedModalService } from '@/common/overlays/RestrictedModalService';
import { MemoryStorage } from '@/common/storage/MemoryStorage';
import { PersistentStorage } from '@/common/storage/PersistentStorage';
import { AppTokensManager } from '@/server/api/AppTokensManager';
import { PublicCoreApi } from '@/server/api/PublicCoreApi';
import { SessionGuard } from '@/server/api/SessionGuard';
import { SportsBookMonitor } from '@/server/live/SportsBookMonitor';
import { TorvelBackend } from '@/server/live/TorvelBackend';
import { CoreLocationManager } from '@/server/location/CoreLocationManager';
import { LegacyLocationManager } from '@/server/location/LegacyLocationManager';
import { LocationCheckStatus, type LocationState } from '@/server/location/LocationCheckStatus';
import { InAppPurchasesBackendImpl } from '@/server/purchases/InAppPurchasesBackendImpl';
import {
  AppUIHideModalProgressIndicator,
  AppUIShowModalDialogAction,
  AppUIShowModalProgressIndicator,
} from '@/store/actions/appUI';

import { enterApp, openStack } from './enterApp';
import { gateOf, type SignInResult } from './SignInResult';
import { SportsBookSignInBIF } from './SportsBookSignInBIF';
import { startPlatform } from './startPlatform';

/** How the caller shows that the start-up is busy, or has failed. */
export interface StartUpDisplay {
  show(): void;
  hide(): void;
  /** `code` is -1 if the failure has no error code. */
  showError(message: string, title: string, code: number): void;
}

const PING_PERIOD_MILLIS = 60000;

const overlays: StartUpDisplay = {
  show: () =>
    AppUIShowModalProgressIndicator.dispatchShowModalProgressIndicator(AppConfig.modalProgressBarEnforceIndicatorMode),
  hide: AppUIHideModalProgressIndicator.dispatchHideModalProgressIndicator,
  showError: (message, title) => AppUIShowModalDialogAction.dispatchShowErrorDialog(title, message),
};

const keepPinging = once(() => {
  const ping = () => void PublicCoreApi.safeBackgroundPingRequest();
  AppStateManager.initInterval(ping, PING_PERIOD_MILLIS, 'pingRequest', { ticksOnActivation: true });
});

function enableBackgroundRefresh() {
  MemoryStorage.enableBackgroundRefresh = true;
  void logFailure('InAppPurchasesBackendImpl.init', () => InAppPurchasesBackendImpl.instance.init());
}

function fetchDataFromServer() {
  MemoryStorage.enableSportsBookMonitor = true;
  return Promise.all([
    AppTokensManager.hasSavedCredentials && SportsBookSignInBIF.authenticateWithSavedTokensOnStartup(),
    PublicCoreApi.nonBlockingNoErrorModalInitPublicData(),
  ]);
}

/** One start-up run, from the splash or a passed location check to the first screen. A log-out cancels it. */
class DataStartUp {
  private readonly session = new SessionGuard();

  constructor(private readonly display: StartUpDisplay) {}

  runFromStart = () =>
    this.reportingFailure(async () => {
      await logFailure('cleanupUnusedData', PersistentStorage.cleanupUnusedData);
      await AppTokensManager.initOnStartup();
      this.display.show();
      // The ping reply also includes the location vendor and the restricted states.
      await PublicCoreApi.executeSyncTimeWithServerRequest();
      SportsBookMonitor.init();
      keepPinging();
      // An unknown vendor falls back to the Radar check, so that nobody plays unchecked.
      await (CommonLocationManager.isInternalLocationVendor ? this.internalGate() : this.radarGate());
    });

  runAfterLocationCheck = () => this.reportingFailure(() => this.loadData());

  private async internalGate() {
    if (DevConstants.disabledLocationVerification) return this.loadData();
    const region = await LegacyLocationManager.verifyLocationByIp();
    if (AppUIModesManager.isDefaultMode) return this.loadData();
    this.display.hide();
    RestrictedModalService.show(region, this.runAfterLocationCheck, false);
    enableBackgroundRefresh();
  }

  private async radarGate() {
    const { CONST_1_PERMISSION_DENIED, CONST_2_TO_RUN_OR_PASSED } = LocationCheckStatus;
    const stopAt = (locationState: LocationState) =>
      openStack({ name: 'VerifyLocationScreen', params: { locationState } });

    if (!(await CoreLocationManager.checkPermissionGranted())) {
      const isDenied = (await CoreLocationManager.getPermissionStatus()) === 'DENIED';
      return stopAt({ status: isDenied ? CONST_1_PERMISSION_DENIED : CONST_2_TO_RUN_OR_PASSED, debugInfo: '' });
    }
    const result = await CoreLocationManager.init(false);
    return result.status === CONST_2_TO_RUN_OR_PASSED ? this.loadData() : stopAt(result);
  }

  private async loadData() {
    this.session.assertCurrent();
    this.display.show();
    await fetchDataFromServer();
    this.session.assertCurrent();
    await this.enter();
  }

  private enter(gate?: SignInResult) {
    this.display.hide();
    enableBackgroundRefresh();
    TorvelBackend.enableSubscribe();
    return enterApp(gate);
  }

  private async reportingFailure(work: () => Promise<void>) {
    try {
      await work();
    } catch (failure) {
      if (!this.session.isCurrent) return;
      const gate = gateOf(failure);
      if (gate) return this.enter(gate);
      this.display.hide();
      const [title, message] = QuarnException.getVisualErrorTextsForException(failure);
      this.display.showError(message, title, failure instanceof QuarnException ? failure.error_code : -1);
    }
  }
}

/** Takes the app from the boot splash to its first screen. These functions never throw and are safe to rerun. */
export const InitAppProvider = {
  init: startPlatform,
  /** Restores the tokens, syncs the clock, checks the location, loads the initial data and opens the first screen. */
  initDataProvider: (display: StartUpDisplay) => new DataStartUp(display).runFromStart(),
  /** Loads the initial data and opens the first screen, for a user whose location has just been checked. */
  verifyDataProvider: (display = overlays) => new DataStartUp(display).runAfterLocationCheck(),
};
