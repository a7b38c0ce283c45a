// What can be proved of the phones' builds without their toolchains.
import { cpSync, mkdtempSync, rmSync, symlinkSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

import { capture, ROOT } from './shell.mjs';

const CONFIGURATION = [
  'package.json',
  'app.json',
  'app.config.js',
  '.env',
  '.env.example',
  'modules',
  'scripts',
  'src',
];

/** Nothing in the app calls this class, so without it a build works, but Android may send a purchase twice. */
const SEND_ONCE = 'app.sendonce.SendOncePackage';

/** Gradle runs the same command to find the native modules that it links. */
async function checkAndroidLinks(cwd) {
  const { ok, output } = await capture(['expo-modules-autolinking', 'resolve', '--platform=android', '--json'], {
    cwd,
  });
  if (!ok || output.includes(`"${SEND_ONCE}"`)) return { ok, output };
  return { ok: false, output: `The Android project does not link ${SEND_ONCE}.` };
}

/** Generates both native projects, in a copy, so that a developer's own android/ and ios/ stay as they are. */
async function prebuild() {
  const cwd = mkdtempSync(join(tmpdir(), 'quarn-prebuild-'));
  try {
    for (const path of CONFIGURATION) cpSync(path, join(cwd, path), { recursive: true });
    symlinkSync(join(ROOT, 'node_modules'), join(cwd, 'node_modules'));
    const generated = await capture(['expo', 'prebuild', '--no-install'], { cwd, env: { CI: 'true' } });
    return generated.ok ? await checkAndroidLinks(cwd) : generated;
  } finally {
    rmSync(cwd, { recursive: true });
  }
}

const bundle = (platform) => capture(['expo', 'export', '--platform', platform, '--output-dir', `dist/${platform}`]);

/** Builds a platform's release bundle as text instead of bytecode, and runs the walks of test/phone on it. */
export async function walk(platform, ...titleFilter) {
  const file = `dist/${platform}-script/index.js`;
  const options = [`--platform=${platform}`, '--entry-file=index.ts', '--dev=false', '--minify=true'];
  const outputs = [`--bundle-output=${file}`, `--sourcemap-output=${file}.map`];
  const built = await capture(['expo', 'export:embed', ...options, ...outputs]);
  return built.ok ? capture(['tsx', 'test/phone/main.ts', platform, file, ...titleFilter]) : built;
}

export const phoneChecks = {
  'Android walks': () => walk('android'),
  'iOS walks': () => walk('ios'),
  'Android bundle': () => bundle('android'),
  'iOS bundle': () => bundle('ios'),
  'native projects': prebuild,
};
