import { ServerClock } from '@/common/time/ServerClock';

import type { FrameCodec } from './frameCodecs';
import { countingFailure, QuarnWebSocketStats as stats } from './QuarnWebSocketStats';

enum QWebSocketState {
  IDLE,
  SCHEDULE_RECONNECT,
  ESTABLISHING_CONNECTION,
  ACTIVE,
  CLOSED,
}

/** Receives a connection's events until the owner calls `close()`. */
export interface ConnectionOwner {
  /** Called on every open, including the first. */
  hiccuped(): void;
  /** The frames to send on open, after any that `hiccuped` has sent. */
  getMessagesOnConnect(): readonly string[];
  reconnecting(): void;
  message(text: string): void;
}

const SUBPROTOCOL = 'QUARN1.0';
/** Doubled before each wait, so the first is 200 ms. */
const START_INTERVAL_MILLIS = 100;
const MAX_INTERVAL_MILLIS = 2000;

/** A WebSocket to one URL that reconnects after every drop, until `close()` is called. */
export class QuarnWebSocket {
  private state = QWebSocketState.IDLE;
  private interval = START_INTERVAL_MILLIS;
  private nextAttempt: ReturnType<typeof setTimeout> | undefined;
  private socket: WebSocket;

  constructor(
    private readonly url: string,
    private readonly codec: FrameCodec,
    private readonly owner: ConnectionOwner,
  ) {
    this.socket = this.attempt();
  }

  /** Drops the frame when the socket is not open. */
  send(text: string) {
    if (this.state === QWebSocketState.ACTIVE) countingFailure('errorWSSend', () => this.write(text));
    else stats.c_22_frames_out_skipped++;
  }

  close() {
    this.state = QWebSocketState.CLOSED;
    clearTimeout(this.nextAttempt);
    countingFailure('errorWSClose', () => this.socket.close());
  }

  private attempt() {
    stats.c_11_connect++;
    stats.lastConnectStampMillis = Date.now();
    if (stats.lastCloseStampMillis)
      stats.c_18_connect_delay = stats.lastConnectStampMillis - stats.lastCloseStampMillis;

    const socket = new WebSocket(this.url, [SUBPROTOCOL]);
    socket.binaryType = 'arraybuffer';
    socket.onopen = () => countingFailure('errorWSOnOpen', () => this.handleOpen());
    socket.onmessage = ({ data }) => countingFailure('errorWSOnMessage', () => this.handleFrame(data));
    // A failed connection attempt also fires `onclose`.
    socket.onclose = () => this.handleClose();
    this.state = QWebSocketState.ESTABLISHING_CONNECTION;
    return socket;
  }

  private handleOpen() {
    // Android cannot cancel a connection attempt: a socket that was closed while connecting still opens.
    if (this.state === QWebSocketState.CLOSED) return this.socket.close();

    stats.c_12_open++;
    stats.c_19_open_delay = Date.now() - stats.lastConnectStampMillis;
    this.state = QWebSocketState.ACTIVE;
    this.owner.hiccuped();
    for (const text of this.owner.getMessagesOnConnect()) {
      this.write(text);
      stats.lastReconnectOutMessageStampMillis ||= Date.now();
    }
  }

  private handleClose() {
    stats.c_14_on_close++;
    stats.lastCloseStampMillis = Date.now();
    if (this.state === QWebSocketState.CLOSED) return;

    this.state = QWebSocketState.SCHEDULE_RECONNECT;
    this.owner.reconnecting();
    this.interval = Math.min(2 * this.interval, MAX_INTERVAL_MILLIS);
    this.nextAttempt = setTimeout(() => (this.socket = this.attempt()), this.interval);
  }

  private handleFrame(data: string | ArrayBuffer) {
    if (this.state === QWebSocketState.CLOSED) return;
    // Reset the backoff on a frame, not on open: a server that accepts and then closes must not be flooded.
    this.interval = START_INTERVAL_MILLIS;

    if (typeof data === 'string' || data.byteLength === 0) {
      stats.c_13_error++;
      countingFailure('errorWSError', () => this.socket.close());
      return;
    }
    const text = this.codec.decode(new Uint8Array(data));
    stats.c_31_frames_in++;
    stats.c_39_bytes_in += data.byteLength;
    stats.lastReconnectInMessageLocalStampMillis ||= Date.now();
    stats.lastReconnectInMessageServerStampMillis ||= ServerClock.get_latest_known_server_utc_stamp_millis();
    this.owner.message(text);
  }

  private write(text: string) {
    const bytes = this.codec.encode(text);
    this.socket.send(bytes);
    stats.c_23_frames_out_sent++;
    stats.c_29_bytes_out += bytes.length;
  }
}
