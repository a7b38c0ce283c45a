import { DeviceUptimeClock } from './DeviceUptimeClock';

/** A reading further ahead of the last sample than this is not trusted. */
const MAX_LEAD_MILLIS = 500;

let initialServerStamp = -1;
/** The device's time at `initialServerStamp`. */
let initialDeviceStamp = -1;
let latestKnownServerStamp = -1;

/** The server's time, in milliseconds since the epoch; -1 while it is not known. */
export const ServerClock = {
  /** Call once per process, right after the reply. Assumes that the server answered halfway through the request. */
  async init(serverStampMillis: number, deviceStampBeforeRequest: number) {
    if (ServerClock.is_initialized()) {
      throw new Error(`[init] (ServerClock.init__server_utc_stamp_millis > 0) [${initialServerStamp}]`);
    }
    initialDeviceStamp = (deviceStampBeforeRequest + DeviceUptimeClock.native_device_uptime_millis()) / 2;
    initialServerStamp = serverStampMillis;
    latestKnownServerStamp = serverStampMillis;
  },

  is_initialized: () => initialServerStamp > 0,

  install_latest_known_server_utc_stamp_millis(stamp: number) {
    latestKnownServerStamp = stamp;
  },

  /** The server time in the latest reply; it does not advance between replies. */
  get_latest_known_server_utc_stamp_millis: () => latestKnownServerStamp,

  /** The server's time now. Before `init` it is -1, or the device's time when not `strict`. */
  server_stamp_millis(strict = true) {
    if (initialServerStamp === -1) return strict ? -1 : Date.now();
    const sample = DeviceUptimeClock.get_last_device_uptime_millis();
    const now = Date.now();
    const deviceStamp = now > sample && now < sample + MAX_LEAD_MILLIS ? now : sample;
    return initialServerStamp + (deviceStamp - initialDeviceStamp);
  },
};
