/** Benchmarks startup: the JavaScript that runs before the splash renders, and the time to the first data screen. */
import { median } from 'es-toolkit/math';

import { phones } from '../../local_server/accounts/people';
import { type AppOptions, openApp } from '../../test/browser/openApp';

/**
 * The state of the page at one moment: milliseconds since the navigation, and the number and
 * source length of the modules evaluated by then.
 */
interface Moment {
  readonly millis: number;
  readonly modules: number;
  readonly characters: number;
}

/**
 * `bundle` is the yardstick for the other two: it holds the modules that were defined, evaluated
 * or not, with a time of 0.
 */
type Moments = Readonly<Record<'bundle' | 'splash' | 'data', Moment>>;

const RUNS = 5;
/**
 * A rate of 1 leaves the processor at its full speed.
 */
const CPU_SLOWDOWNS = [1, 4];

const users: Readonly<Record<string, AppOptions>> = { visitor: {}, 'signed in': { signedInAs: phones.player } };

/**
 * Runs in the page before the bundle. It wraps Metro's `__d` to count the modules that are evaluated, and records
 * the frames in which the splash and the first game's card appear.
 */
const probe = `{
  const selectors = { splash: '[data-testid="SplashScreen"]', data: '[data-testid*="EventsList.listItem"]' };
  const defined = [], ran = [];
  let define;
  Object.defineProperty(globalThis, '__d', {
    set: (metros) => (define = metros),
    get: () => (factory, ...rest) => {
      defined.push(factory);
      define(function (...parts) { ran.push(factory); return factory.apply(this, parts); }, ...rest);
    },
  });
  const seen = {};
  const look = () => {
    for (const [name, selector] of Object.entries(selectors))
      if (!seen[name] && document.querySelector(selector)) seen[name] = [performance.now(), ran.length];
    if (!seen.data) return requestAnimationFrame(look);
    const sum = (millis, factories) => ({ millis, modules: factories.length, characters: factories.join('').length });
    const at = ([millis, count]) => sum(millis, ran.slice(0, count));
    globalThis.moments = { bundle: sum(0, defined), splash: at(seen.splash), data: at(seen.data) };
  };
  look();
}`;

async function start(options: AppOptions, slowdown: number): Promise<Moments> {
  const app = await openApp({
    ...options,
    async prepare(page) {
      const devtools = await page.context().newCDPSession(page);
      // Throttling and the probe must be in place before the page loads; a bundle that ran first
      // would define its modules unseen.
      await devtools.send('Emulation.setCPUThrottlingRate', { rate: slowdown });
      await page.addInitScript(probe);
    },
  });
  try {
    // The probe sets `moments` only once a game's card has appeared, so this also waits for the
    // data.
    await app.page.waitForFunction('globalThis.moments');
    return await app.page.evaluate('globalThis.moments');
  } finally {
    await app.close();
  }
}

function describe(runs: readonly Moments[], moment: keyof Moments) {
  // The median is taken for each figure separately, so the time and the module count on one line
  // can come from different runs.
  const of = (name: keyof Moments, figure: keyof Moment) => median(runs.map((run) => run[name][figure]));
  // With medians of 300,000 and 1,200,000 characters this gives 25 %, and the next line prints 300
  // kB.
  const share = (100 * of(moment, 'characters')) / of('bundle', 'characters');
  const script = `${(of(moment, 'characters') / 1000).toFixed(0)} kB of script evaluated (${share.toFixed(0)} % of the bundle)`;
  return `${of(moment, 'millis').toFixed(0).padStart(5)} ms, ${of(moment, 'modules')} modules, ${script}`;
}

async function main() {
  console.log(`\nStart in Chromium with an empty cache, from the navigation; the median of ${RUNS} starts`);
  for (const slowdown of CPU_SLOWDOWNS) {
    for (const [user, options] of Object.entries(users)) {
      const runs: Moments[] = [];
      // One start at a time, so that they don't compete for the processor.
      while (runs.length < RUNS) runs.push(await start(options, slowdown));
      console.log(slowdown === 1 ? user : `${user}, processor ${slowdown} times slower`);
      console.log(`  splash drawn           ${describe(runs, 'splash')}`);
      console.log(`  first screen with data ${describe(runs, 'data')}`);
    }
  }
}

void main();
