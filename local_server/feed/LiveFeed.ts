import type { IncomingMessage } from 'node:http';
import type { Duplex } from 'node:stream';

import { WebSocketServer } from 'ws';

import { FeedConnection, type Peer } from './FeedConnection';
import { SECOND } from '../Clock';
import type { World } from '../World';

/** The URL's path selects how the frames are encoded. */
export const FeedPath = { plain: '/feed', compressed: '/feed/compressed' } as const;

const SUBPROTOCOL = 'QUARN1.0';
const HEARTBEAT_PERIOD = 10 * SECOND;

/** The live feed: pushes the day's changes to every connected app. */
export class LiveFeed {
  readonly connections = new Set<FeedConnection>();
  /** While it is set, new sockets are refused. */
  isDown = false;
  private isPushDue = false;
  private lastBeat: number;
  private readonly sockets = new WebSocketServer({
    noServer: true,
    handleProtocols: (offered) => offered.has(SUBPROTOCOL) && SUBPROTOCOL,
  });

  constructor(private readonly world: World) {
    this.lastBeat = world.clock.now;
    world.day.onChange(() => {
      // Batch synchronous changes into one frame, even when the clock is advanced by an hour.
      if (!this.isPushDue) void Promise.resolve().then(() => this.push());
      this.isPushDue = true;
    });
  }

  /** Connects an app without a socket. Pass its frames to `receive`, and call `disconnect` when it leaves. */
  connect(url: string, peer: Peer): FeedConnection {
    const isCompressed = new URL(url, this.world.origin).pathname === FeedPath.compressed;
    const connection = new FeedConnection(this.world, peer, isCompressed);
    this.connections.add(connection);
    return connection;
  }

  disconnect(connection: FeedConnection) {
    this.connections.delete(connection);
  }

  /** Drops every connection. */
  drop() {
    const dropped = [...this.connections];
    this.connections.clear();
    for (const { peer } of dropped) peer.close();
  }

  upgrade(request: IncomingMessage, stream: Duplex, head: Buffer) {
    if (this.isDown) return void stream.destroy();
    this.sockets.handleUpgrade(request, stream, head, (socket) => {
      const connection = this.connect(request.url ?? '', {
        send: (frame) => socket.send(frame),
        close: () => socket.terminate(),
      });
      const fail = (error: unknown) => {
        this.world.log(`The live feed closed a socket: ${error}`);
        socket.terminate();
      };
      socket.on('close', () => this.disconnect(connection));
      socket.on('error', fail);
      socket.on('message', (frame: Buffer) => {
        try {
          connection.receive(frame);
        } catch (error) {
          fail(error);
        }
      });
    });
  }

  private push() {
    const { now } = this.world.clock;
    const isBeatDue = now - this.lastBeat >= HEARTBEAT_PERIOD;
    if (isBeatDue) this.lastBeat = now;
    this.isPushDue = false;
    for (const connection of this.connections) {
      connection.push();
      if (isBeatDue) connection.beat();
    }
  }
}
