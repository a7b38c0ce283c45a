import { FeedSyncCode } from '@/common/codes/ServerEnumerations';
import { CommonLocationManager } from '@/common/CommonLocationManager';
import { MemoryStorage } from '@/common/storage/MemoryStorage';
import { DeviceUptimeClock } from '@/common/time/DeviceUptimeClock';
import { ServerClock } from '@/common/time/ServerClock';
import type { PollFantasyRequestMode } from '@/model/config/PollFantasyRequestMode';
import { CoreSetIsAltPropButtonEnabledAction } from '@/store/actions/serverState';

import { CommonUtils } from './CommonUtils';
import { CoreApiCore } from './CoreApiCore';
import { CoreApiUrlManager } from './CoreApiUrlManager';
import { EnvUtils } from './EnvUtils';
import { SessionGuard } from './SessionGuard';

export type PingResult = readonly [
  roundTripMillis: number,
  deviceTimeAtSend: number,
  serverTimestamp: number,
  serverInstanceInfo: string,
  wallClockAtSend: number,
];

/** A slower ping gives too imprecise an estimate of the server's time. */
const GOOD_ROUND_TRIP_MILLIS = 500;

const localMeta = { isPrivate: false };

/** The reply has no fields of its own: events and odds arrive in its slots. */
const feedSync = (code: FeedSyncCode) =>
  ({
    __object_class_name: 'QCM__Public_Feed_Sync__Request',
    localMeta: { ...localMeta, forceAttemptToTorvel: true },
    subfeed_meta: CommonUtils.feedMeta,
    code,
  }) as const;

/** Loads the odds of the opened event and player, and of the ticket. Until this has succeeded, no pick is sent. */
async function loadOdds(code: FeedSyncCode) {
  const old = (MemoryStorage.oldOdds = {});
  const result = await CoreApiCore.safeExecuteBackgroundRequest(feedSync(code));
  if (!result.error && MemoryStorage.oldOdds === old) MemoryStorage.oldOdds = null;
  return result;
}

/** The requests that need no signed-in user. */
export class PublicCoreApi {
  static async executeNonBlockingPingRequest(): Promise<PingResult> {
    const session = new SessionGuard();
    const wallClock = Date.now();
    const sentAt = DeviceUptimeClock.native_device_uptime_millis();
    const { data } = await CoreApiCore.executeNonBlockingNoErrorModalRequest({
      __object_class_name: 'QCM__Ping__Request',
      localMeta,
      message: `ping ${wallClock}`,
    });
    CommonLocationManager.setCachedLocalUSAStatesRestrictions(data.usa_state_restrictions);
    CommonLocationManager.setLocationVendor(data.device_location_vendor);
    CoreApiUrlManager.setLastKnownUrls(
      data.core_sever_public_endpoint,
      data.core_sever_private_endpoint,
      data.proposals_feed_endpoint,
      'ping',
    );
    if (session.isCurrent) {
      CoreSetIsAltPropButtonEnabledAction.dispatchSetIsAltPropButtonEnabled(data.is_alt_prop_button_enabled);
    }
    const roundTrip = DeviceUptimeClock.native_device_uptime_millis() - sentAt;
    return [roundTrip, sentAt, data.server_timestamp, data.server_instance_info, wallClock];
  }

  /** Resolves to undefined when the ping fails. */
  static safeBackgroundPingRequest() {
    return this.executeNonBlockingPingRequest().catch(() => undefined);
  }

  static async executeSyncTimeWithServerRequest() {
    const first = await this.executeNonBlockingPingRequest();
    const second = first[0] > GOOD_ROUND_TRIP_MILLIS ? await this.executeNonBlockingPingRequest() : first;
    const [, sentAt, serverTimestamp] = second[0] < first[0] ? second : first;
    if (!ServerClock.is_initialized()) await ServerClock.init(serverTimestamp, sentAt);
  }

  /** The first load of all events. Throws on failure. */
  static nonBlockingNoErrorModalInitPublicData() {
    return CoreApiCore.executeNonBlockingNoErrorModalRequest(feedSync(FeedSyncCode.CONST_3054_PREMATCH_INPLAY));
  }

  /** Throws on failure too, despite its name. */
  static safeNonBlockingNoErrorModalInitPublicData() {
    return this.nonBlockingNoErrorModalInitPublicData();
  }

  static safeBackgroundPrematchFeedUpdate() {
    return CoreApiCore.safeExecuteBackgroundRequest(feedSync(FeedSyncCode.CONST_3055_PREMATCH));
  }

  static safeBackgroundInplayFeedUpdate() {
    return CoreApiCore.safeExecuteBackgroundRequest(feedSync(FeedSyncCode.CONST_3056_INPLAY));
  }

  static safeBackgroundLoadEventMarkets() {
    return loadOdds(FeedSyncCode.CONST_3061_ENTER_MORE_MARKETS);
  }

  static safeBlockingSyncPublicDataOnChannelSelect() {
    return CoreApiCore.safeExecuteBlockingRequest(feedSync(FeedSyncCode.CONST_3062_SELECT_CHANNEL));
  }

  static safeBackgroundLoadAltPlayerProps() {
    return loadOdds(FeedSyncCode.CONST_3063_ALT_PLAYER_PROPS);
  }

  static safeBackgroundUploadMobileLog(log: string) {
    return CoreApiCore.safeExecuteBackgroundRequest({
      __object_class_name: 'QCM__Upload_Mobile_Log__Request',
      localMeta,
      einfo: EnvUtils.extractEnvData(true),
      winfo: log,
    });
  }

  /** A failure at the app's start shows the error dialog too; the splash screen's panel, under it, offers the retry. */
  static safeBlockingRegisterRadarSDKCallBackData(radarResult: object) {
    return CoreApiCore.safeExecuteBlockingRequest({
      __object_class_name: 'QCM__Register_Radar_SDK_CallBack_Data__Request',
      localMeta,
      raw_sdk_data_encoded_as_string: JSON.stringify(radarResult),
    });
  }

  static safeBackgroundGetFantasyFeedSnapshot(request_mode: PollFantasyRequestMode) {
    return CoreApiCore.safeExecuteBackgroundRequest({
      __object_class_name: 'QCM__Get_Public_Fantasy_Feed_Snapshot__Request',
      localMeta: { ...localMeta, forceAttemptToFantasy: true },
      request_mode,
    });
  }
}
