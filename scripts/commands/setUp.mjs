import { appendFileSync, copyFileSync, existsSync, readFileSync } from 'node:fs';

import { capture, CommandError } from './shell.mjs';

const readJson = (file) => JSON.parse(readFileSync(file, 'utf8'));

function checkNode() {
  const oldest = readJson('package.json').engines.node.replace('>=', '');
  if (process.versions.node.localeCompare(oldest, 'en', { numeric: true }) < 0) {
    throw new CommandError(`Quarn needs Node.js ${oldest} or later; this is ${process.versions.node}.`);
  }
}

/** Creates .env, or appends to a development .env the keys that were added to .env.example since. */
async function completeSettings() {
  if (!existsSync('.env')) return copyFileSync('.env.example', '.env');
  // Imported after the version check, because it needs a recent Node.js.
  const { missingRowsOf } = await import('./buildSettings.js');
  const missing = missingRowsOf(readFileSync('.env', 'utf8'));
  if (missing.length > 0) appendFileSync('.env', `\n${missing.join('\n')}\n`);
}

/** As its last step, npm records what it installed in node_modules/.package-lock.json. */
function isInstalled() {
  if (!existsSync('node_modules/.package-lock.json')) return false;
  const installed = readJson('node_modules/.package-lock.json').packages;
  return Object.entries(readJson('package-lock.json').packages).every(
    ([path, { version, optional }]) => path === '' || optional || installed[path]?.version === version,
  );
}

/** Sets the log level so that errors are printed even under `npm --silent`. */
const npm = (...args) => capture(['npm', ...args, '--loglevel=error']);

async function install() {
  console.log('Installing the dependencies; this takes about a minute.');
  // Offline, npm would retry every package for minutes, although its cache may have them all.
  const ping = await npm('ping', '--fetch-retries=0', '--fetch-timeout=10000');
  const isOffline = /ENOTFOUND|EAI_AGAIN|ECONNREFUSED|ENETUNREACH/.test(ping.output);
  const { ok, output } = await npm('ci', '--no-audit', '--no-fund', `--offline=${isOffline}`);
  if (ok) return;
  throw new CommandError(
    isOffline
      ? 'The npm registry cannot be reached. Connect to the network and try again; only the installation needs it.'
      : `${output}\nThe dependencies could not be installed.`,
  );
}

/** Prepares a checkout so that every command can run. Idempotent. */
export async function setUp() {
  checkNode();
  await completeSettings();
  if (!isInstalled()) await install();
}
