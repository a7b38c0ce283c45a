/*
 * Exports the app or the gallery for the browser and skips the work if the output folder already
 * holds a build of the same files. Both go through build(), which hashes the sources, compares the
 * hash with the stamp in the folder, and runs Expo only when they differ. The paths are relative,
 * so the working directory must be the root of the checkout.
 */
import { createHash } from 'node:crypto';
import { existsSync, readdirSync, readFileSync, statSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

import { capture, CommandError } from './shell.mjs';

const SOURCES = [
  'src',
  'modules',
  'index.ts',
  '.env',
  'app.json',
  'app.config.js',
  'scripts/commands/buildSettings.js',
  'babel.config.js',
  'metro.config.js',
  'package-lock.json',
];

function filesOf(path) {
  if (!statSync(path).isDirectory()) return [path];
  return readdirSync(path).flatMap((name) => (name.includes('.test.') ? [] : filesOf(join(path, name))));
}

function fingerprint(sources) {
  const hash = createHash('sha256');
  // Sorted, so the order in which folders are listed does not matter. The path is hashed too, so
  // renaming a file also causes a build.
  for (const file of sources.flatMap(filesOf).sort()) hash.update(file).update(readFileSync(file));
  return hash.digest('hex');
}

/** Builds for the browser, unless the folder already has a build of the same sources. */
async function build({ title, folder, moreSources = [], env }) {
  const stamp = join(folder, '.sources');
  const sources = fingerprint([...SOURCES, ...moreSources]);
  if (existsSync(stamp) && readFileSync(stamp, 'utf8') === sources) return;

  console.log(`Building the ${title} for the browser.`);
  const { ok, output } = await capture(['expo', 'export', '--platform', 'web', '--output-dir', folder], { env });
  if (!ok) throw new CommandError(`${output}\nThe ${title} could not be built.`);
  // Written only after a successful export, so a failed one is tried again. The hash dates from
  // before the export: a file edited meanwhile causes another build next time.
  writeFileSync(stamp, sources);
}

export const buildWeb = () => build({ title: 'app', folder: 'dist/web' });

/** Makes metro.config.js bundle the gallery instead of the app. */
export const AS_GALLERY = { GALLERY: '1' };

export const buildGallery = () =>
  build({ title: 'gallery', folder: 'dist/gallery', moreSources: ['gallery'], env: AS_GALLERY });
