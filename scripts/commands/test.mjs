// npm test: every check, in parallel. With --phones, also the walks, bundles and native projects of both phones.
// npm run check (--quick): only the fast checks, cached, and only the unit tests that uncommitted changes affect.
import { existsSync, mkdirSync, readFileSync, rmSync } from 'node:fs';

import { findChromium, NO_CHROMIUM } from './chromium.js';
import { phoneChecks } from './phoneChecks.mjs';
import { setUp } from './setUp.mjs';
import { capture, main, CommandError } from './shell.mjs';
import { buildGallery, buildWeb } from './webBuild.mjs';

const CACHE = 'node_modules/.cache/quarn';
/**
 * Shared by the checks that run in parallel; read only after they have all ended.
 */
const total = { passed: 0, failed: 0 };

/** Runs one check and adds its tests to the total. A check without tests counts as one. */
async function check(name, run) {
  const began = Date.now();
  const { ok, output, passed = Number(ok), failed = 0 } = await run();
  total.passed += passed;
  // A failed check counts at least once, even if it reports no failed test: 0 failed tests with a
  // bad exit code add 1, and 3 failed tests add 3, not 4.
  total.failed += Math.max(failed, Number(!ok));
  if (!ok) console.log(output);
  const seconds = Math.round((Date.now() - began) / 1000);
  console.log(`${ok ? 'ok    ' : 'FAILED'} ${name} (${passed > 1 ? `${passed} tests, ` : ''}${seconds} s)`);
  if (!ok && ['lint', 'format'].includes(name)) console.log('       npm run format fixes what it can');
  return ok;
}

async function jest(projects, workers, ...moreOptions) {
  const report = `${CACHE}/${projects.join('-')}.json`;
  // Without this, a run that dies before writing its report would be counted with the numbers of
  // the previous run.
  rmSync(report, { force: true });
  const options = [`--maxWorkers=${workers}`, '--json', `--outputFile=${report}`, ...moreOptions];
  const result = await capture(['jest', ...options, '--selectProjects', ...projects]);
  // With no report there are no counts to return, so check() counts the run as a single test.
  if (!existsSync(report)) return result;
  const { numPassedTests, numFailedTests, numRuntimeErrorTestSuites, testResults } = JSON.parse(
    readFileSync(report, 'utf8'),
  );
  // A test that passes only when repeated would otherwise look like any other pass.
  for (const { title, invocations } of testResults.flatMap((file) => file.assertionResults)) {
    if (invocations > 1) console.log(`RETRIED ${title}`);
  }
  // A suite that could not run at all has no failed tests of its own, so it is added as one
  // failure.
  return { ...result, passed: numPassedTests, failed: numFailedTests + numRuntimeErrorTestSuites };
}

/**
 * Turns work that throws into the result that check() expects. A CommandError explains itself; for
 * any other error the stack is shown.
 */
const outcomeOf = (work) =>
  work.then(
    () => ({ ok: true }),
    (error) => ({ ok: false, output: error instanceof CommandError ? error.message : error.stack }),
  );

const cacheOptions = (name) => ['--cache', '--cache-strategy=content', `--cache-location=${CACHE}/${name}.json`];

const isQuick = process.argv.includes('--quick');
const ifQuick = (...options) => (isQuick ? options : []);

/**
 * Names are what check() prints. Without --phones the last spread is of `false`, which adds no
 * keys.
 */
const checks = {
  types: () => capture(['tsc', ...ifQuick('--incremental', '--tsBuildInfoFile', `${CACHE}/types.json`)]),
  lint: () => capture(['eslint', '--max-warnings=0', ...ifQuick(...cacheOptions('lint')), '.']),
  format: () => capture(['prettier', '--check', ...ifQuick(...cacheOptions('format')), '.']),
  imports: () => capture(['node', 'scripts/check-imports.mjs']),
  'unit tests': () => jest(['logic', 'ui'], '50%', ...ifQuick('--onlyChanged')),
  ...(process.argv.includes('--phones') && phoneChecks),
};

/**
 * A failing check resolves to false instead of rejecting, so the others still run to their end and
 * get reported.
 */
const runChecks = () => Promise.all(Object.entries(checks).map(([name, run]) => check(name, run)));

async function runChecksAndBrowserTests() {
  const hasChromium = findChromium() !== undefined;
  // The two web builds run one after the other, but beside the other checks. Without Chromium
  // nothing is built and `isBuilt` is false.
  const [isBuilt] = await Promise.all([
    hasChromium && check('web builds', () => outcomeOf(buildWeb().then(buildGallery))),
    runChecks(),
  ]);

  // These depend on gestures and animations in real time, so they run after everything else has finished.
  if (isBuilt) await check('browser tests', () => jest(['browser'], '40%'));
  else if (!hasChromium && process.env.CI) await check('browser tests', () => ({ ok: false, output: NO_CHROMIUM }));
  else if (!hasChromium) console.log(`${NO_CHROMIUM} The browser tests were skipped.`);
}

await main(async () => {
  await setUp();
  // Has to follow setUp(), because `npm ci` deletes node_modules and this folder with it.
  mkdirSync(CACHE, { recursive: true });
  await (isQuick ? runChecks() : runChecksAndBrowserTests());
  console.log(`${total.passed} passed, ${total.failed} failed`);
  return total.failed === 0;
});
