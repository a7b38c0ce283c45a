import { Observable } from '@/common/Observable';
import { field } from '@/model/social/chatMessages';

import { PubNubManager } from './PubNubManager';

/** A typist counts for this long after their last signal. */
const TYPING_TIMEOUT_MILLIS = 10_000;
const REPEAT_AFTER_MILLIS = TYPING_TIMEOUT_MILLIS - 1000;

/** The typing signals of one channel, in both directions. */
export class ChatTyping {
  /** How many other users are typing. */
  readonly typists = new Observable(0);
  private readonly timeouts = new Map<string, ReturnType<typeof setTimeout>>();
  private signalledAt = -Infinity;

  constructor(private readonly channel: string) {}

  private get isTyping() {
    return Date.now() - this.signalledAt < REPEAT_AFTER_MILLIS;
  }

  startTypingIndicator() {
    if (this.isTyping) return;
    this.signalledAt = Date.now();
    this.send('typing_on');
  }

  stopTypingIndicator() {
    if (!this.isTyping) return;
    this.signalledAt = -Infinity;
    this.send('typing_off');
  }

  receive(sender: string, signal: unknown) {
    const type = field(signal, 'type');
    if (type === 'typing_off') this.remove(sender);
    if (type !== 'typing_on' || PubNubManager.isOwnItem(sender)) return;
    clearTimeout(this.timeouts.get(sender));
    const timeout = setTimeout(() => this.remove(sender), TYPING_TIMEOUT_MILLIS);
    this.timeouts.set(sender, timeout);
    this.typists.set(this.timeouts.size);
  }

  forgetTypists() {
    for (const sender of [...this.timeouts.keys()]) this.remove(sender);
  }

  private remove(sender: string) {
    clearTimeout(this.timeouts.get(sender));
    this.timeouts.delete(sender);
    this.typists.set(this.timeouts.size);
  }

  /** A lost signal is not worth interrupting the user for. */
  private send(type: 'typing_on' | 'typing_off') {
    PubNubManager.withToken((client) => client.signal(this.channel, type)).catch(() => {});
  }
}
