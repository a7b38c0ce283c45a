import { appendFileSync, copyFileSync, existsSync, readFileSync } from 'node:fs';

import { capture, Trouble } from './shell.mjs';

const readJson = (file) => JSON.parse(readFileSync(file, 'utf8'));

function checkNode() {
  const oldest = readJson('package.json').engines.node.replace('>=', '');
  if (process.versions.node.localeCompare(oldest, 'en', { numeric: true }) < 0) {
    throw new Trouble(`Quarn needs Node.js ${oldest} or later; this is ${process.versions.node}.`);
  }
}

/** Makes .env, or adds to it the keys that the example has gained since. */
function completeSettings() {
  if (!existsSync('.env')) return copyFileSync('.env.example', '.env');
  const keys = new Set(readFileSync('.env', 'utf8').match(/^\w+(?==)/gm));
  const rows = readFileSync('.env.example', 'utf8').match(/^\w+=.*/gm);
  const missing = rows.filter((row) => !keys.has(row.split('=')[0]));
  if (missing.length > 0) appendFileSync('.env', `\n${missing.join('\n')}\n`);
}

/** npm lists what it installed, as its last step, in a lock file of its own. */
function isInstalled() {
  if (!existsSync('node_modules/.package-lock.json')) return false;
  const installed = readJson('node_modules/.package-lock.json').packages;
  return Object.entries(readJson('package-lock.json').packages).every(
    ([path, { version, optional }]) => path === '' || optional || installed[path]?.version === version,
  );
}

/** With its errors, also under an `npm --silent`. */
const npm = (...args) => capture(['npm', ...args, '--loglevel=error']);

async function install() {
  console.log('Installing the dependencies; this takes about a minute.');
  // Asked first, because npm would try every package for minutes. Its cache may still hold them all.
  const ping = await npm('ping', '--fetch-retries=0', '--fetch-timeout=10000');
  const isOffline = /ENOTFOUND|EAI_AGAIN|ECONNREFUSED|ENETUNREACH/.test(ping.output);
  const { ok, output } = await npm('ci', '--no-audit', '--no-fund', `--offline=${isOffline}`);
  if (ok) return;
  throw new Trouble(
    isOffline
      ? 'The npm registry cannot be reached. Connect to the network and try again; only the installation needs it.'
      : `${output}\nThe dependencies could not be installed.`,
  );
}

/** Brings a checkout to where everything can run; does nothing where that is so already. */
export async function setUp() {
  checkNode();
  completeSettings();
  if (!isInstalled()) await install();
}
