import { deflateSync, unzipSync } from 'node:zlib';

import type { PackedSubfeedRevision } from '@/server/api/CommonUtils';

import { eventsOf, FeedView } from './FeedView';
import type { List } from '../sport/SportsDay';
import type { World } from '../World';

/** The app's end of a connection: a WebSocket, or a test's mock of one. */
export interface Peer {
  send(frame: Uint8Array): void;
  close(): void;
}

type Command =
  | { readonly name: 'TCommand___Subscribe' | 'TCommand___Unsubscribe'; readonly topic: string }
  | { readonly name: 'TCommand___DeclareConnect'; readonly packed_subfeed_revisions: readonly PackedSubfeedRevision[] }
  | { readonly name: 'TCommand___ClientHeartbeat' };

/** One app's connection to the live feed. */
export class FeedConnection {
  readonly topics = new Set<string>();
  /** Nothing is pushed until the app has reported which revisions it has. */
  private view: FeedView | undefined;
  private readonly listRevisions = { prematch: -1, inplay: -1 };
  private sentHeartbeats = 0;

  constructor(
    private readonly world: World,
    readonly peer: Peer,
    private readonly isCompressed: boolean,
  ) {
    this.send({ message_name: 'Message_Welcome', text: 'Welcome to the local feed' });
  }

  /** Handles a frame from the app. */
  receive(frame: Uint8Array) {
    const text = String(this.isCompressed ? unzipSync(frame) : Buffer.from(frame));
    const { commands }: { commands: readonly Command[] } = JSON.parse(text);
    for (const command of commands) {
      if (command.name === 'TCommand___Subscribe') this.topics.add(command.topic);
      else if (command.name === 'TCommand___Unsubscribe') this.topics.delete(command.topic);
      else if (command.name === 'TCommand___DeclareConnect')
        this.view = new FeedView(this.world, command.packed_subfeed_revisions);
    }
    this.push();
  }

  /** Sends the changes in the subscribed topics, if there are any. */
  push() {
    if (!this.view) return;
    const named = (pattern: RegExp) => new Set([...this.topics].flatMap((topic) => pattern.exec(topic)?.[1] ?? []));
    const channels = named(/^\/v3\/channel\/(.+)$/);
    const updates = this.view.catchUp({
      showsCard: ({ listing }) => listing.filters.some((id) => channels.has(String(id))),
      events: named(/^\/v3\/conflict\/([^/]+)$/),
      players: named(/^\/v3\/conflict\/.+\/player\/(.+)$/),
    });
    const [prematch, inplay] = [this.listIfChanged('prematch'), this.listIfChanged('inplay')];
    if (!prematch && !inplay && !updates.prematch.length && !updates.inplay.length) return;
    this.send({
      message_name: 'Message_FeedDiffUpdate',
      prematch_conflicts: prematch,
      prematch_subfeeds_update: { packed_subfeed_updates: updates.prematch },
      inplay_conflicts: inplay,
      inplay_subfeeds_update: { packed_subfeed_updates: updates.inplay },
      server_timestamp: this.world.clock.now,
    });
  }

  beat() {
    if (!this.topics.has('/v3/heartbeat')) return;
    this.send({
      message_name: 'Message_Heartbeat',
      server_stamp_millis: this.world.clock.now,
      seq_no: this.sentHeartbeats++,
    });
  }

  /** A list is always sent in full, because the app replaces its own with it. */
  private listIfChanged(list: List) {
    const revision = this.world.day.listRevisions[list];
    if (revision === this.listRevisions[list]) return null;
    this.listRevisions[list] = revision;
    return eventsOf(list, this.world);
  }

  private send(message: object) {
    const bytes = Buffer.from(JSON.stringify(message));
    // A copy, because Node's buffers may share their memory.
    this.peer.send(new Uint8Array(this.isCompressed ? deflateSync(bytes) : bytes));
  }
}
