/*
 * Keeps dist/web up to date with the app's sources at the cost of one hash when nothing has
 * changed. buildWeb() compares the fingerprint of the sources with the one stored beside the last
 * build, and exports with Expo if they differ or none is stored.
 */
import { createHash } from 'node:crypto';
import { existsSync, readdirSync, readFileSync, statSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

import { capture, Trouble } from './shell.mjs';

const SOURCES = [
  'src',
  'modules',
  'index.ts',
  '.env',
  'app.json',
  'app.config.js',
  'babel.config.js',
  'metro.config.js',
  'package-lock.json',
];

function filesOf(path) {
  if (!statSync(path).isDirectory()) return [path];
  // Tests inside folders are left out, so editing one does not cause a build.
  return readdirSync(path).flatMap((name) => (name.includes('.test.') ? [] : filesOf(join(path, name))));
}

function fingerprint() {
  const hash = createHash('sha256');
  for (const file of SOURCES.flatMap(filesOf).sort()) hash.update(file).update(readFileSync(file));
  return hash.digest('hex');
}

/** Builds the app for the browser into dist/web, unless what lies there was made of the same sources. */
export async function buildWeb() {
  const folder = 'dist/web';
  const stamp = join(folder, '.sources');
  const sources = fingerprint();
  if (existsSync(stamp) && readFileSync(stamp, 'utf8') === sources) return;

  console.log('Building the app for the browser.');
  const { ok, output } = await capture(['expo', 'export', '--platform', 'web', '--output-dir', folder]);
  if (!ok) throw new Trouble(`${output}\nThe app could not be built.`);
  // Comes last, so that a failed export leaves no stamp that matches the new sources.
  writeFileSync(stamp, sources);
}
