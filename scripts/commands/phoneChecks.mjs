// What can be proved of the phones' builds without their toolchains.
import { cpSync, mkdtempSync, rmSync, symlinkSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

import { capture, ROOT } from './shell.mjs';

const CONFIGURATION = ['package.json', 'app.json', 'app.config.js', '.env', '.env.example', 'modules', 'src'];

/** Generates both native projects, in a copy: doing so rewrites package.json. */
async function prebuild() {
  const cwd = mkdtempSync(join(tmpdir(), 'quarn-prebuild-'));
  try {
    for (const path of CONFIGURATION) cpSync(path, join(cwd, path), { recursive: true });
    symlinkSync(join(ROOT, 'node_modules'), join(cwd, 'node_modules'));
    return await capture(['expo', 'prebuild', '--no-install'], { cwd, env: { CI: 'true' } });
  } finally {
    rmSync(cwd, { recursive: true });
  }
}

const bundle = (platform) => capture(['expo', 'export', '--platform', platform, '--output-dir', `dist/${platform}`]);

export const phoneChecks = {
  'Android bundle': () => bundle('android'),
  'iOS bundle': () => bundle('ios'),
  'native projects': prebuild,
};
