// npm test: every check, side by side. With --phones also the bundles and native projects of both phones.
import { existsSync, mkdirSync, readFileSync, rmSync } from 'node:fs';

import { findChromium, NO_CHROMIUM } from './chromium.js';
import { phoneChecks } from './phoneChecks.mjs';
import { setUp } from './setUp.mjs';
import { capture, main, Trouble } from './shell.mjs';
import { buildGallery, buildWeb } from './webBuild.mjs';

const CACHE = 'node_modules/.cache/quarn';
const total = { passed: 0, failed: 0 };

/** Runs one check and counts it: as its tests where it has some, else as one. */
async function check(name, run) {
  const began = Date.now();
  const { ok, output, passed = Number(ok), failed = 0 } = await run();
  total.passed += passed;
  total.failed += Math.max(failed, Number(!ok));
  if (!ok) console.log(output);
  const seconds = Math.round((Date.now() - began) / 1000);
  console.log(`${ok ? 'ok    ' : 'FAILED'} ${name} (${passed > 1 ? `${passed} tests, ` : ''}${seconds} s)`);
  return ok;
}

async function jest(projects, workers) {
  const report = `${CACHE}/${projects.join('-')}.json`;
  rmSync(report, { force: true });
  const options = [`--maxWorkers=${workers}`, '--json', `--outputFile=${report}`];
  const result = await capture(['jest', ...options, '--selectProjects', ...projects]);
  if (!existsSync(report)) return result;
  const { numPassedTests, numFailedTests, numRuntimeErrorTestSuites } = JSON.parse(readFileSync(report, 'utf8'));
  return { ...result, passed: numPassedTests, failed: numFailedTests + numRuntimeErrorTestSuites };
}

const outcomeOf = (work) =>
  work.then(
    () => ({ ok: true }),
    (error) => ({ ok: false, output: error instanceof Trouble ? error.message : error.stack }),
  );

const checks = {
  types: () => capture(['tsc', '--incremental', '--tsBuildInfoFile', `${CACHE}/types.json`]),
  lint: () => capture(['eslint', '--max-warnings=0', '.']),
  format: () => capture(['prettier', '--check', '--cache', '.']),
  imports: () => capture(['node', 'scripts/check-imports.mjs']),
  'unit tests': () => jest(['logic', 'ui'], '50%'),
  ...(process.argv.includes('--phones') && phoneChecks),
};

await main(async () => {
  await setUp();
  mkdirSync(CACHE, { recursive: true });
  const hasChromium = findChromium() !== undefined;

  const [isBuilt] = await Promise.all([
    hasChromium && check('web builds', () => outcomeOf(buildWeb().then(buildGallery))),
    ...Object.entries(checks).map(([name, run]) => check(name, run)),
  ]);

  // These follow fingers and animations in real time, so they get the machine to themselves.
  if (isBuilt) await check('browser tests', () => jest(['browser'], '40%'));
  else if (!hasChromium && process.env.CI) await check('browser tests', () => ({ ok: false, output: NO_CHROMIUM }));
  else if (!hasChromium) console.log(`${NO_CHROMIUM} The browser tests were skipped.`);

  console.log(`${total.passed} passed, ${total.failed} failed`);
  return total.failed === 0;
});
