import type { TorvelProtocolVersion } from '@/common/codes/AppEnumerations';
import { CommonUtils } from '@/server/api/CommonUtils';

import { frameCodecs } from './frameCodecs';
import { MessageFactory } from './MessageFactory';
import { QuarnWebSocket } from './QuarnWebSocket';
import { countingFailure, QuarnWebSocketStats } from './QuarnWebSocketStats';
import { THealthState, TorvelHealthMonitor } from './TorvelHealthMonitor';

/** A connection whose subscriptions survive reconnects. Do not reuse it after `disconnect()`. */
export class QuarnYSub {
  /** The subscribe frame of each topic. These are resent unchanged on every open. */
  private readonly frames = new Map<string, string>();
  private readonly connection: QuarnWebSocket;

  constructor(
    readonly endpoint: string,
    readonly protocolVersion: TorvelProtocolVersion,
    onIncomingMessage: (text: string) => void,
  ) {
    this.connection = new QuarnWebSocket(MessageFactory.connectionUrl(endpoint), frameCodecs[protocolVersion], {
      hiccuped: () => {
        TorvelHealthMonitor.handleHealthChange(THealthState.CONST_CONNECTED);
        QuarnWebSocketStats.lastReconnectStampMillis = Date.now();
        for (const frame of this.frames.values()) this.connection.send(frame);
      },
      // The server gets each subscription twice: before and after the app declares its feed revisions.
      getMessagesOnConnect: () => [
        MessageFactory.declareConnectRequest(this.frames.size, CommonUtils.feedMeta.packed_subfeed_revisions),
        ...this.frames.values(),
      ],
      reconnecting: () => TorvelHealthMonitor.handleHealthChange(THealthState.CONST_RECONNECTING),
      message: (text) => countingFailure('errorQSSend', () => onIncomingMessage(text)),
    });
    TorvelHealthMonitor.handleHealthChange(THealthState.CONST_CONNECTING);
  }

  get activeSubscriptionsTopics() {
    return [...this.frames.keys()];
  }

  subscribe(topic: string) {
    if (this.frames.has(topic)) return;
    const frame = MessageFactory.subscribeRequest(topic);
    this.frames.set(topic, frame);
    this.connection.send(frame);
  }

  unsubscribe(topic: string) {
    if (this.frames.delete(topic)) this.connection.send(MessageFactory.unsubscribeRequest(topic));
  }

  unsubscribeAll() {
    for (const topic of this.activeSubscriptionsTopics) this.unsubscribe(topic);
  }

  heartbeat() {
    countingFailure('errorQSHeartbeat', () =>
      this.connection.send(MessageFactory.clientHeartbeatRequest(this.frames.size)),
    );
  }

  disconnect() {
    this.connection.close();
    TorvelHealthMonitor.handleHealthChange(THealthState.CONST_DISCONNECTED);
  }
}
