import { SessionNumber } from '@/common/async/SessionNumber';
import { MemoryStorage } from '@/common/storage/MemoryStorage';
import { PublicCoreApi } from '@/server/api/PublicCoreApi';
import { AppLogoutAction } from '@/store/actions/account';
import { AppUIHideModalDialogAction } from '@/store/actions/appUI';
import { AppStore } from '@/store/AppStore';
import type { AppState } from '@/store/rootReducer';

import { connectApp, finish, sleep } from './connectApp';
import { enterAsVisitor, signIn } from './enterAs';
import { replaceNetwork } from './replaceNetwork';
import { phones } from '../local_server/accounts/people';
import { type Damage, damages, type Fault } from '../local_server/Faults';
import type { LocalServer } from '../local_server/LocalServer';
import { Random } from '../local_server/Random';
import { RefusalCode } from '../local_server/Refusal';

/** Something that goes wrong, with its probability per press. The press lasts until a returned promise settles. */
export type Mishap = readonly [chance: number, strike: (driver: FaultDriver) => unknown];

interface Scenario {
  readonly seed: number;
  /** Selects the requests under test by their body. */
  readonly on: RegExp;
  readonly phone?: string;
  /** Added to the common ones. The same name replaces one; a chance of 0 switches it off. */
  readonly mishaps?: Readonly<Record<string, Mishap>>;
}

/** A request under test, as the network saw it. */
interface Exchange {
  readonly stateWhenSent: AppState;
  fate: 'unanswered' | 'answered' | 'tokenRejected';
}

const SHORTEST_TIMEOUT = 20_000;
const LONGER_THAN_ANY_TIMEOUT = 34_000;
const ASKS_TO_RESEND = new RegExp(`"error_code":${RefusalCode.sendAgain}`);

const COMMON_MISHAPS: Readonly<Record<string, Mishap>> = {
  'lost request': [0.08, (driver) => driver.inject({ kind: 'lostRequest' })],
  'lost reply': [0.12, (driver) => driver.inject({ kind: 'lostReply' })],
  'slow request': [0.1, (driver) => driver.inject({ kind: 'delay', millis: driver.random.between(100, 3000) })],
  'late request': [0.04, (driver) => driver.inject({ kind: 'delay', millis: LONGER_THAN_ANY_TIMEOUT })],
  'late reply': [0.02, (driver) => driver.inject({ kind: 'delayedReply', millis: LONGER_THAN_ANY_TIMEOUT })],
  'gateway error before the server': [0.04, (driver) => driver.inject({ kind: 'httpStatus', status: 502 })],
  'gateway error after the server': [0.04, (driver) => driver.damageReply(damages.gatewayTimeout)],
  'garbled reply': [0.04, (driver) => driver.damageReply(damages.truncated)],
  'reply without its result': [0.04, (driver) => driver.damageReply(damages.withoutResult)],
  refusal: [0.06, (driver) => driver.inject({ kind: 'error', code: RefusalCode.outsideLimits })],
  'expired token': [0.1, (driver) => driver.inject({ kind: 'expiredToken' })],
  'lost token refresh': [0.03, (driver) => driver.inject({ kind: 'lostReply', on: 'grant_type=refresh_token' })],
  'log-out': [0.02, (driver) => driver.meanwhile(() => driver.endSession('log-out'))],
  restart: [0.01, (driver) => driver.meanwhile(() => driver.endSession('restart'))],
  // In the background the app's timers are paused while the server keeps running.
  'sent to the background': [
    0.03,
    (driver) => driver.meanwhile(() => jest.setSystemTime(Date.now() + driver.random.pick([5000, 70_000]))),
  ],
};

/**
 * Presses a button that moves money while random things go wrong, against an in-process local server on simulated
 * time. A simulation prepares each press and then compares what the user was told with what the server did.
 */
export class FaultDriver {
  presses = 0;
  readonly random: Random;
  /** Who signs in when a session has ended. */
  phone: string;

  private readonly mishaps: readonly Mishap[];
  private exchanges: Exchange[] = [];
  private readonly damagedReplies = new WeakSet<object>();
  private readonly inFlight = new Set<Promise<unknown>>();
  private endedSession: 'log-out' | 'restart' | null = null;
  private isKilled = false;

  /** Starts with a signed-in app. */
  static async connect({ phone = phones.verified, ...scenario }: Scenario) {
    const { server } = await connectApp({ seed: scenario.seed, phone });
    return new FaultDriver(server, { ...scenario, phone });
  }

  /** For an app that is already running and signed in. */
  constructor(
    readonly server: LocalServer,
    private readonly scenario: Scenario & { readonly phone: string },
  ) {
    this.random = new Random(scenario.seed);
    this.phone = scenario.phone;
    this.mishaps = Object.values({ ...COMMON_MISHAPS, ...scenario.mishaps });
    replaceNetwork((call) => {
      if (!scenario.on.test(call.body)) return server.handle(call);
      return this.isKilled ? Promise.reject(new Error('killed')) : this.watch(server.handle(call));
    });
  }

  /** Whether a request that the app has given up on is still on its way. */
  get hasStragglers() {
    return this.inFlight.size > 0;
  }

  /** Repeats `round` until it has pressed `count` times. A failure names the seed and the press. */
  async run(count: number, round: () => Promise<void>) {
    try {
      while (this.presses < count) await round();
    } catch (error) {
      throw new Error(`Seed ${this.scenario.seed}, press ${this.presses}`, { cause: error });
    }
  }

  /**
   * Runs `action`, sometimes twice at once, among random mishaps. Then closes the dialog, checks that nothing is left
   * blocking the user, and signs in again if the session has ended.
   */
  async press<Result>(action: () => Promise<Result>) {
    const { random } = this;
    this.presses++;
    this.exchanges = [];
    const meanwhile = this.mishaps.filter(([chance]) => random.chance(chance)).map(([, strike]) => strike(this));
    const presses = random.chance(0.2) ? [action(), action()] : [action()];
    const [results] = await finish(Promise.all([Promise.all(presses), ...meanwhile]));
    this.server.faults.clear();

    const { endedSession, exchanges } = this;
    if (this.isKilled) return { results, dialog: null, endedSession, exchanges, wasUnanswered: true };

    const ui = AppStore.staticGetState().coreAppUI;
    const dialog = ui.isModalDialogVisible ? { title: ui.modalDialogTitle, message: ui.modalDialogMessage } : null;
    if (dialog) AppUIHideModalDialogAction.dispatchHideModalDialog();
    expect({
      isHeld: MemoryStorage.is_blocking_operation_in_progress,
      isOverlayUp: ui.isModalProgressIndicatorVisible,
      dialogForNextUser: endedSession && dialog,
    }).toEqual({ isHeld: false, isOverlayUp: false, dialogForNextUser: null });

    await this.signInIfEnded();
    return {
      results,
      dialog,
      endedSession,
      exchanges,
      /** Judged by what the network delivered, not by the app. */
      wasUnanswered: exchanges.findLast(({ fate }) => fate !== 'tokenRejected')?.fate === 'unanswered',
    };
  }

  /** Lets the stragglers arrive. */
  async settle() {
    await finish(Promise.allSettled(this.inFlight));
  }

  /** Injects a fault into the next request under test, unless the fault selects another. */
  inject(fault: Fault) {
    this.server.faults.add({ on: this.scenario.on, ...fault });
  }

  damageReply(damage: Damage, times = 1) {
    this.inject({
      kind: 'damagedReply',
      times,
      damage: (reply) => {
        const damaged = damage(reply);
        if (damaged.body !== reply.body) this.damagedReplies.add(damaged);
        return damaged;
      },
    });
  }

  /** Runs `work` at a random moment, during the press or shortly after it. */
  async meanwhile(work: () => unknown) {
    await sleep(this.random.between(0, 400));
    await work();
  }

  /** Both drop the store and the tokens and keep the device's storage. Neither resets the state of other modules. */
  endSession(how: 'log-out' | 'restart') {
    this.endedSession = how;
    MemoryStorage.resetOnLogout();
    if (how === 'restart') return enterAsVisitor();
    SessionNumber.increment();
    AppLogoutAction.dispatchLogout();
  }

  async signInIfEnded() {
    if (!this.endedSession) return;
    this.endedSession = null;
    signIn(this.server, this.phone);
    await PublicCoreApi.nonBlockingNoErrorModalInitPublicData();
  }

  /** From now on no request under test leaves the app. The simulation goes on with a fresh process and a new driver. */
  kill() {
    this.isKilled = true;
  }

  private async watch(pending: ReturnType<LocalServer['handle']>) {
    const exchange: Exchange = { stateWhenSent: AppStore.staticGetState(), fate: 'unanswered' };
    const sentAt = performance.now();
    this.exchanges.push(exchange);
    this.inFlight.add(pending);
    const reply = await pending.finally(() => this.inFlight.delete(pending));

    const isVerdict =
      performance.now() - sentAt < SHORTEST_TIMEOUT &&
      reply.status < 500 &&
      !this.damagedReplies.has(reply) &&
      !ASKS_TO_RESEND.test(String(reply.body));
    if (isVerdict) exchange.fate = reply.status === 401 ? 'tokenRejected' : 'answered';
    return reply;
  }
}
