import type { WireAuthTokens } from '@/model/account/AuthTokensResponse';
import type { WireConfig, WirePermissions } from '@test/fixtures/config';

import { changeAccount } from './accounts/Account';
import { Accounts } from './accounts/Accounts';
import { PageSessions } from './accounts/PageSessions';
import { PhoneCodes } from './accounts/PhoneCodes';
import { Tokens } from './accounts/Tokens';
import { ChatServer } from './chat/ChatServer';
import { Clock } from './Clock';
import { configOf } from './configOf';
import { LiveFeed } from './feed/LiveFeed';
import { Book } from './picks/Book';
import { restrictions } from './protocols/location';
import { Random } from './Random';
import { Community } from './social/Community';
import { SportsDay } from './sport/SportsDay';

export const DEFAULT_PORT = 9300;

export interface Settings {
  /** The same seed and time give the same day. */
  readonly seed?: number;
  /** When the day begins, in milliseconds. */
  readonly now?: number;
  /** How many games are on offer at any time. A few boosted offers and futures come on top. */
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
  /** Where the server finds every phone, and by which check. */
  location = { state: 'TX', vendor: 'radar' };
  restrictions = [...restrictions];
  /** What `configure` has laid over the permissions. */
  permissions: Partial<WirePermissions> = {};
  readonly pageSessions = new PageSessions();
  readonly uploadedLogs: string[] = [];
  readonly log: (line: string) => void;
  readonly webFolder: string;
  readonly seed: number;
  /** Tells this day's revisions from those that an app holds of another. */
  readonly revisionCode: string;
  readonly clock: Clock;
  readonly day: SportsDay;
  readonly feed: LiveFeed;
  readonly accounts: Accounts;
  readonly codes: PhoneCodes;
  readonly tokens: Tokens;
  readonly book: Book;
  readonly chat: ChatServer;
  readonly community: Community;
  private configChanges: Partial<WireConfig> = { obj_version: 1 };

  constructor(settings: Settings = {}) {
    const { seed = 1, now = Date.now(), events = 40, clock, log = () => {}, webFolder = 'dist/web' } = settings;
    this.log = log;
    this.webFolder = webFolder;
    this.seed = seed;
    this.revisionCode = `day-${seed}-${now}`;
    this.clock = new Clock(now, clock !== 'manual');
    this.day = new SportsDay(this.clock, new Random(seed), events);
    this.feed = new LiveFeed(this);
    this.accounts = new Accounts(this.clock);
    this.codes = new PhoneCodes(this.clock, log);
    this.tokens = new Tokens(this.clock);
    this.book = new Book(this);
    this.chat = new ChatServer(this.clock);
    this.community = new Community(this);
  }

  get config(): WireConfig {
    return configOf(this.origin, this.permissions, this.configChanges);
  }

  /** Changes everybody's permissions, and the configuration. An app hears of it with its next reply. */
  configure(permissions: Partial<WirePermissions>, config: Partial<WireConfig> = {}) {
    this.permissions = { ...this.permissions, ...permissions };
    this.configChanges = { ...this.configChanges, ...config, obj_version: this.config.obj_version + 1 };
    for (const account of this.accounts.all) changeAccount(account);
  }

  /** Signs a test in without the road there. */
  tokensFor(phone: string): WireAuthTokens {
    return this.tokens.issue(this.accounts.ofPhone(phone));
  }
}
