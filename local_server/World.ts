import type { WireAuthTokens } from '@/model/account/AuthTokensResponse';
import type { WireConfig, WirePermissions } from '@test/fixtures/config';

import { changeAccount } from './accounts/Account';
import { Accounts } from './accounts/Accounts';
import { IdentityChecks } from './accounts/IdentityChecks';
import { Mailbox } from './accounts/Mailbox';
import { PageSessions } from './accounts/PageSessions';
import { phones } from './accounts/people';
import { PhoneCodes } from './accounts/PhoneCodes';
import { Tokens } from './accounts/Tokens';
import { Challenges } from './challenges/Challenges';
import { ChatServer } from './chat/ChatServer';
import { Clock } from './Clock';
import { configOf } from './configOf';
import { Faults } from './Faults';
import { LiveFeed } from './feed/LiveFeed';
import { GiftCardOrders } from './gift_cards/GiftCardOrders';
import { Ledger } from './ledger/Ledger';
import { Archive } from './past/Archive';
import { joinPastChats } from './past/joinPastChats';
import { replayNearVip, replayPast } from './past/replayPast';
import { Book } from './picks/Book';
import { restrictions } from './protocols/location';
import { Random } from './Random';
import { Redemptions } from './redemption/Redemptions';
import { Shop } from './shop/Shop';
import { StorePurchases } from './shop/StorePurchases';
import { Community } from './social/Community';
import { SportsDay } from './sport/SportsDay';

export const DEFAULT_PORT = 9300;

export interface Settings {
  /** The same seed and start time produce the same simulated day. */
  readonly seed?: number;
  /** When the day begins, in milliseconds. */
  readonly now?: number;
  /** How many games are on offer at any time, not counting a few boosted offers and futures. */
  readonly events?: number;
  /** The first game, which is live, lists this many markets instead of its usual few. */
  readonly markets?: number;
  readonly clock?: 'running' | 'manual';
  /** Receives messages for the developer: SMS codes, e-mails and handler errors. */
  readonly log?: (line: string) => void;
  /** The folder of the built web app. */
  readonly webFolder?: string;
}

/** The state shared by all the servers. Every handler receives it. */
export class World {
  /** The server's origin, used for the URLs in its replies. */
  origin = `http://127.0.0.1:${DEFAULT_PORT}`;
  /** The state that every phone is located in, and the vendor of the location check. */
  location = { state: 'TX', vendor: 'radar' };
  restrictions = [...restrictions];
  isAvatarVendorUp = true;
  /** The permission overrides set by `configure`. */
  permissions: Partial<WirePermissions> = {};
  readonly faults = new Faults();
  readonly shop = new Shop(this);
  readonly storePurchases = new StorePurchases(this);
  readonly pageSessions = new PageSessions();
  readonly uploadedLogs: string[] = [];
  readonly log: (line: string) => void;
  readonly webFolder: string;
  readonly seed: number;
  /** Distinguishes this day's revisions from those that an app has cached from another day. */
  readonly revisionCode: string;
  /** Whatever is dated earlier belongs to a replayed past. */
  readonly startedAt: number;
  readonly clock: Clock;
  readonly day: SportsDay;
  readonly feed: LiveFeed;
  readonly archive: Archive;
  readonly ledger: Ledger;
  readonly accounts: Accounts;
  readonly codes: PhoneCodes;
  readonly mailbox = new Mailbox(this);
  readonly identityChecks: IdentityChecks;
  readonly tokens: Tokens;
  readonly book: Book;
  readonly redemptions: Redemptions;
  readonly giftCards: GiftCardOrders;
  readonly challenges: Challenges;
  readonly chat: ChatServer;
  readonly community: Community;
  private configChanges: Partial<WireConfig> = { obj_version: 1 };
  private lastId: number;

  constructor(settings: Settings = {}) {
    const { seed = 1, now = Date.now(), events = 40, clock, log = () => {}, webFolder = 'dist/web' } = settings;
    this.log = log;
    this.webFolder = webFolder;
    this.seed = seed;
    this.revisionCode = `day-${seed}-${now}`;
    this.lastId = Math.floor(now / 100) % 10 ** 10;
    this.startedAt = now;
    this.clock = new Clock(now, clock !== 'manual');
    this.day = new SportsDay(this.clock, new Random(seed), events, settings.markets);
    this.feed = new LiveFeed(this);
    this.archive = new Archive(seed);
    this.ledger = new Ledger(this);
    this.accounts = new Accounts(this.clock, this.ledger);
    this.codes = new PhoneCodes(this.clock, log);
    this.identityChecks = new IdentityChecks(this.clock);
    this.tokens = new Tokens(this.clock);
    this.book = new Book(this);
    this.redemptions = new Redemptions(this);
    this.giftCards = new GiftCardOrders(this);
    this.challenges = new Challenges(this);
    replayPast(this.accounts.ofPhone(phones.veteran), this);
    replayNearVip(this.accounts.ofPhone(phones.nearVip), this);
    this.chat = new ChatServer(this.clock);
    this.community = new Community(this);
    joinPastChats(this.accounts.ofPhone(phones.veteran), this);
  }

  get config(): WireConfig {
    return configOf(this.origin, this.permissions, this.configChanges);
  }

  /** Ids count up from the start time, because the app remembers some of them across restarts of the server. */
  newId(): number {
    return ++this.lastId;
  }

  /** Changes every user's permissions and the configuration. An app receives the change with its next reply. */
  configure(permissions: Partial<WirePermissions>, config: Partial<WireConfig> = {}) {
    this.permissions = { ...this.permissions, ...permissions };
    this.configChanges = { ...this.configChanges, ...config, obj_version: this.config.obj_version + 1 };
    for (const account of this.accounts.all) changeAccount(account);
  }

  /** Returns tokens for an account, so that a test can skip the sign-in flow. */
  tokensFor(phone: string): WireAuthTokens {
    return this.tokens.issue(this.accounts.ofPhone(phone));
  }
}
