import { Observable } from '@/common/Observable';
import { type ChatList, compareTimetokens, withAction, withLiveMessage, withPage } from '@/model/social/chatLists';
import { type ActionChange, type ChatEnvelope, getEnvelopeUUID, isMessageDeleted } from '@/model/social/chatMessages';

import { showChatError } from './chatErrors';
import { PubNubManager } from './PubNubManager';
import { retryChatRequest } from './retryChatRequest';

const MOST_CATCH_UP_PAGES = 8;
/** Fill a screen: a list asks for more only when it can scroll. */
const ENOUGH_MESSAGES = 15;

/** One channel's messages: pages of its history joined with what arrives live, without gaps or duplicates. */
export class ChatHistory {
  readonly messages = new Observable<ChatList>([]);
  readonly paginationEnd = new Observable(false);
  /** Whether a list has asked for a page, even if that request failed. */
  private wasRequested = false;
  private hasPage = false;
  private isFetching = false;
  /** Requests run one at a time. */
  private queue = Promise.resolve();
  /** The actions that arrived during the running request, whose page may be older than they are. */
  private actionsMeanwhile: ActionChange[] | null = null;

  constructor(
    private readonly channel: string,
    private readonly isWanted: () => boolean,
  ) {}

  addMessage(envelope: ChatEnvelope) {
    this.messages.set(withLiveMessage(this.messages.get(), envelope));
  }

  applyAction(change: ActionChange) {
    this.actionsMeanwhile?.push(change);
    this.messages.set(withAction(this.messages.get(), change));
  }

  async fetchFirstPage() {
    if (!this.hasPage) await this.fetchHistory();
  }

  /** Loads the next older page, and more if most of its messages are deleted. */
  async fetchHistory() {
    if (this.isFetching || this.paginationEnd.get()) return;
    this.wasRequested = true;
    this.isFetching = true;
    await this.enqueue(() => this.loadOlder());
    this.isFetching = false;
  }

  /** Call when the subscription connects: the service replays only a part of what was said before, if anything. */
  async catchUp() {
    // The user's own messages are shown as soon as they are published, so others may be missing before them.
    const isReceived = (envelope: ChatEnvelope) => !PubNubManager.isOwnItem(getEnvelopeUUID(envelope));
    const newest = this.messages.get().findLast(isReceived)?.timetoken;
    if (newest || this.wasRequested) await this.enqueue(() => this.loadNewerThan(newest));
  }

  private enqueue(work: () => Promise<void>) {
    this.queue = this.queue.then(work);
    return this.queue;
  }

  private async loadOlder() {
    let start = this.messages.get()[0]?.timetoken.toString();
    let shown = 0;
    for (;;) {
      const page = await this.loadPage(start);
      if (!page?.next) return;
      shown += page.messages.filter((envelope) => !isMessageDeleted(envelope)).length;
      if (shown >= ENOUGH_MESSAGES) return;
      start = page.next;
    }
  }

  private async loadNewerThan(known: ChatEnvelope['timetoken'] | undefined) {
    let start: string | undefined;
    for (let left = known ? MOST_CATCH_UP_PAGES : 1; left > 0; left--) {
      const page = await this.loadPage(start);
      if (!page) break;
      if (!page.next || (known && compareTimetokens(page.next, known) <= 0)) return;
      start = page.next;
    }
    // The gap is still open. The messages before it are dropped, so that scrolling back loads all of them in order.
    const isAfterGap = ({ timetoken }: ChatEnvelope) =>
      start ? compareTimetokens(timetoken, start) >= 0 : compareTimetokens(timetoken, known ?? 0) > 0;
    this.messages.set(this.messages.get().filter(isAfterGap));
    this.paginationEnd.set(false);
  }

  /** Resolves to undefined if the page could not be loaded, which the user has then been told. */
  private async loadPage(start: string | undefined) {
    const meanwhile: ActionChange[] = [];
    this.actionsMeanwhile = meanwhile;
    const request = () => PubNubManager.withToken((client) => client.history(this.channel, start));
    const page = await retryChatRequest(request, this.isWanted).catch(showChatError);
    this.actionsMeanwhile = null;
    if (!page) return undefined;

    this.hasPage = true;
    this.messages.set(withPage(this.messages.get(), meanwhile.reduce(withAction, page.messages)));
    if (!page.next) this.paginationEnd.set(true);
    return page;
  }
}
