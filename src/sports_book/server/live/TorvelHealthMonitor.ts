export enum THealthState {
  CONST_DISCONNECTED = -1,
  CONST_CONNECTING = 0,
  CONST_CONNECTED = 1,
  CONST_RECONNECTING = 2,
  CONST_DISCONNECTING = 3,
}

const STATE_NAMES: Record<THealthState, string> = {
  [THealthState.CONST_DISCONNECTED]: 'Disconnected',
  [THealthState.CONST_CONNECTING]: 'Connecting',
  [THealthState.CONST_CONNECTED]: 'Connected',
  [THealthState.CONST_RECONNECTING]: 'Reconnecting',
  [THealthState.CONST_DISCONNECTING]: 'Disconnecting',
};

export const ANONYMOUS_AUTH_TOKEN = 'anon';

let healthState = THealthState.CONST_DISCONNECTED;
let lastIpAddress = 'unknown';
let lastAuthToken = ANONYMOUS_AUTH_TOKEN;

/** The state of the live connection, and the identity that the app sends on it. */
export const TorvelHealthMonitor = {
  getHealthStateName: () => STATE_NAMES[healthState],
  /** The device's IP address as the core server saw it. */
  get lastIpAddress() {
    return lastIpAddress;
  },
  /** "anon", or "user_" plus the user id. An identifier, not a secret: it also appears in the feed's URL. */
  get lastAuthToken() {
    return lastAuthToken;
  },
  handleHealthChange(state: THealthState) {
    healthState = state;
  },
  setLastIpAddress(address: string) {
    lastIpAddress = address;
  },
  setLastAuthToken(token: string) {
    lastAuthToken = token;
  },
};
