import { ChatServer } from './chat/ChatServer';
import { Clock } from './Clock';

export const DEFAULT_PORT = 9300;

export interface Settings {
  /** The same seed and time give the same day. */
  readonly seed?: number;
  /** When the day begins, in milliseconds. */
  readonly now?: number;
  /** How many events are on offer at any time. */
  readonly events?: number;
  readonly clock?: 'running' | 'manual';
  /** Hears what a developer wants to know: texted codes, failed handlers. */
  readonly log?: (line: string) => void;
  /** Where the built web app lies. */
  readonly webFolder?: string;
}

/** All that the servers know. Every handler is given it. */
export class World {
  /** Where the app finds the server, for the addresses in its replies. */
  origin = `http://127.0.0.1:${DEFAULT_PORT}`;
  readonly log: (line: string) => void;
  readonly webFolder: string;
  readonly clock: Clock;
  readonly chat: ChatServer;

  constructor({ now = Date.now(), clock = 'running', log = () => {}, webFolder = 'dist/web' }: Settings = {}) {
    this.log = log;
    this.webFolder = webFolder;
    this.clock = new Clock(now, clock === 'running');
    this.chat = new ChatServer(this.clock);
  }
}
