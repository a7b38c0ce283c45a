import type PubNub from 'pubnub';

import { NewestRequest } from '@/common/async/NewestRequest';
import { Observable } from '@/common/Observable';

import type { ChatClient } from './ChatClient';
import { showChatError } from './chatErrors';
import { ChatHistory } from './ChatHistory';
import { ChatTyping } from './ChatTyping';
import { PubNubManager } from './PubNubManager';

export interface ChatPresence {
  readonly occupancy: number;
  /** Whether `occupancy` counts the user. */
  readonly isUserListed: boolean;
}

function presenceAfter(event: PubNub.Subscription.Presence, before: ChatPresence, userId: string): ChatPresence {
  if (event.action === 'state-change' || !Number.isInteger(event.occupancy)) return before;
  // A busy channel reports at intervals, with lists in place of single joins and leaves.
  const users = event.action === 'interval' ? event : { [event.action]: [event.uuid] };
  const isIn = (list: unknown) => Array.isArray(list) && list.includes(userId);
  const hasLeft = isIn(users.leave) || isIn(users.timeout);
  return { occupancy: event.occupancy, isUserListed: isIn(users.join) || (before.isUserListed && !hasLeft) };
}

/** One visit to an event's chat. Nothing is kept for the next visit, which would miss what was said in between. */
export class ChatRoom {
  readonly history: ChatHistory;
  readonly typing: ChatTyping;
  readonly presence = new Observable<ChatPresence>({ occupancy: 0, isUserListed: false });
  private readonly presenceRequest = new NewestRequest();
  private isClosed = false;

  constructor(
    private readonly client: ChatClient,
    readonly channel: string,
  ) {
    this.history = new ChatHistory(channel, () => !this.isClosed);
    this.typing = new ChatTyping(channel);
  }

  /** Follows the channel until the returned function is called. */
  open() {
    const { client, history, typing, presence } = this;
    this.isClosed = false;
    const stopListening = client.listen(this.channel, {
      onConnect: () => {
        void history.catchUp();
        void this.loadPresence();
      },
      onMessage: (envelope) => history.addMessage(envelope),
      onAction: (change) => history.applyAction(change),
      onSignal: (sender, signal) => typing.receive(sender, signal),
      onPresence: (event) => presence.set(presenceAfter(event, presence.get(), client.userId)),
    });
    void this.loadPresence();

    return () => {
      this.isClosed = true;
      this.presenceRequest.drop();
      typing.forgetTypists();
      stopListening();
    };
  }

  /** Resolves to whether the message was published. */
  async send(text: string, eventKey: string) {
    void PubNubManager.joinChannel(this.channel, eventKey);
    const envelope = await PubNubManager.sendMessage(this.channel, text).catch(showChatError);
    if (!envelope) return false;
    // The subscription may be down. A player who does not see the message would send it again.
    this.history.addMessage(envelope);
    this.typing.stopTypingIndicator();
    return true;
  }

  private async loadPresence() {
    const accept = this.presenceRequest.beginLoad();
    const here = await PubNubManager.withToken((client) => client.hereNow(this.channel)).catch(() => undefined);
    if (!here || !accept()) return;
    const isUserListed = here.occupants.some(({ uuid }) => uuid === this.client.userId);
    this.presence.set({ occupancy: here.occupancy, isUserListed });
  }
}
