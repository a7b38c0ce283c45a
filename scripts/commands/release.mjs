import { readFileSync } from 'node:fs';

import { capture, CommandError, launch, succeeds } from './shell.mjs';

/** Makes app.config.js refuse a development build. */
const AS_RELEASE = { env: { RELEASE: '1' } };

/** The message that app.config.js throws, without what Expo prints before and after it. */
const REFUSAL = /^These settings.*(\n {2}\S.*)+/m;

async function checkSettings() {
  const { ok, output } = await capture(['expo', 'config'], AS_RELEASE);
  const examples = readFileSync('app.json', 'utf8').match(/"\w+": "[^"]*example[^"]*"/g) ?? [];
  const problems = [
    ...(ok ? [] : [REFUSAL.exec(output)?.[0] ?? output]),
    ...(examples.length > 0 ? [["app.json still has the example's values:", ...examples].join('\n  ')] : []),
  ];
  if (problems.length > 0) throw new CommandError(problems.join('\n'));
}

/** Checks the settings, then generates both native projects from scratch. */
export async function prepareRelease() {
  await checkSettings();
  const ok = await succeeds(launch(['expo', 'prebuild', '--clean'], AS_RELEASE));
  if (ok) console.log('android/ and ios/ are ready to be built. The README lists what is left to do by hand.');
  return ok;
}
