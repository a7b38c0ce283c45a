/** Counters for all live connections since launch. Sent to the server in this order; times use the device clock. */
export const QuarnWebSocketStats = {
  c_11_connect: 0,
  c_12_open: 0,
  /** Frames that broke the protocol. */
  c_13_error: 0,
  c_14_on_close: 0,
  /** From the last close to the next attempt. */
  c_18_connect_delay: -1,
  /** From the last attempt to its open. */
  c_19_open_delay: -1,
  c_22_frames_out_skipped: 0,
  c_23_frames_out_sent: 0,
  c_29_bytes_out: 0,
  c_31_frames_in: 0,
  c_39_bytes_in: 0,
  c_41_paused: 0,
  c_42_resumed: 0,
  lastReconnectStampMillis: 0,
  // These three record the first frames since the client last cleared them.
  lastReconnectOutMessageStampMillis: 0,
  lastReconnectInMessageServerStampMillis: 0,
  lastReconnectInMessageLocalStampMillis: 0,
  lastCloseStampMillis: 0,
  lastConnectStampMillis: 0,
  // Failures by layer: WS the socket, QS the subscriptions, TB the client, TU the decoder.
  errorWSSend: 0,
  errorWSOnMessage: 0,
  errorWSOnOpen: 0,
  errorWSClose: 0,
  errorWSError: 0,
  errorQSHeartbeat: 0,
  errorQSSend: 0,
  errorTBOnIncomingMessage: 0,
  errorTBHeartbeat: 0,
  errorTBSubscribe: 0,
  errorTBUnsubscribe: 0,
  errorTBReconnect: 0,
  errorTBDisconnect: 0,
  errorTUDecode: 0,
};

type FailureCounter = Extract<keyof typeof QuarnWebSocketStats, `error${string}`>;

/** Runs a step and increments `counter` if it throws, so the live feed never throws. Returns whether it succeeded. */
export function countingFailure(counter: FailureCounter, step: () => void) {
  try {
    step();
    return true;
  } catch {
    QuarnWebSocketStats[counter]++;
    return false;
  }
}
