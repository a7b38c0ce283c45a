/*
 * Turns live feed commands into JSON frames, and an endpoint into a connection URL. Both carry a
 * fresh header from `requestHeader`, which draws on one shared sequence counter.
 */
import { AppUtilsCore } from '@/common/AppUtilsCore';
import { DevConstants } from '@/common/config/DevConstants';
import { platformName } from '@/common/device/platform';
import { PersistentStorage } from '@/common/storage/PersistentStorage';
import { DeviceUptimeClock } from '@/common/time/DeviceUptimeClock';
import { ServerClock } from '@/common/time/ServerClock';
import type { PackedSubfeedRevision } from '@/server/api/CommonUtils';
import { EnvUtils } from '@/server/api/EnvUtils';

import { QuarnWebSocketStats } from './QuarnWebSocketStats';
import { TorvelHealthMonitor } from './TorvelHealthMonitor';

/**
 * Created once when the module loads, so it stays the same across reconnects and changes with the
 * next app start.
 */
const appStartToken = AppUtilsCore.randomString(8);
/**
 * Shared by URLs and frames: if the connection URL takes 0, the first frame built after it has 1.
 */
let nextSeqNo = 0;

/**
 * Stamps, address and token are read at the moment of the call, so build a message just before
 * sending it.
 */
const requestHeader = () => ({
  device_x_id: `${platformName}.${PersistentStorage.cachedDeviceId}`,
  app_x_version: EnvUtils.appVersionPlusCapability,
  app_install_token: PersistentStorage.cachedInstallToken,
  app_start_token: appStartToken,
  ip_address: TorvelHealthMonitor.lastIpAddress,
  auth_token: TorvelHealthMonitor.lastAuthToken,
  device_local_stamp_millis: Date.now(),
  // The estimate can have a fraction of a millisecond.
  device_server_stamp_millis: Math.round(ServerClock.server_stamp_millis()),
  app_uptime_millis: DeviceUptimeClock.get_relative_uptime_millis(),
  seq_no: nextSeqNo++,
  platform: DevConstants.isDevMode ? 'dev' : 'prod',
});

/**
 * The server gets a list of commands, here with a single entry.
 */
const frame = (command: object) => JSON.stringify({ header: requestHeader(), commands: [command] });

const connStats = (activeSubscriptionsCount: number) => ({ ...QuarnWebSocketStats, activeSubscriptionsCount });

/** Builds every message that the app sends to the live feed, as a string. Each call consumes one `seq_no`. */
export const MessageFactory = {
  // The endpoint must not have a query string yet, as `?` is added here. A socket that reconnects
  // with the same URL repeats its `seq_no` and stamps.
  connectionUrl(endpoint: string) {
    // `URLSearchParams` takes pairs of strings, and it escapes them.
    const fields = Object.entries(requestHeader()).map(([key, value]) => [key, String(value)]);
    return `${endpoint}?${new URLSearchParams(fields)}`;
  },

  subscribeRequest: (topic: string) => frame({ name: 'TCommand___Subscribe', topic }),

  unsubscribeRequest: (topic: string) => frame({ name: 'TCommand___Unsubscribe', topic }),

  declareConnectRequest: (topicCount: number, packed_subfeed_revisions: readonly PackedSubfeedRevision[]) =>
    frame({ name: 'TCommand___DeclareConnect', conn_stats: connStats(topicCount), packed_subfeed_revisions }),

  clientHeartbeatRequest: (topicCount: number) =>
    frame({ name: 'TCommand___ClientHeartbeat', conn_stats: connStats(topicCount) }),
};
