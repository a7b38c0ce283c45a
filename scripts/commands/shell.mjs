// What the commands share. This folder runs before anything is installed, so it uses Node.js alone.
import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { delimiter, join } from 'node:path';
import { fileURLToPath } from 'node:url';

export const ROOT = fileURLToPath(new URL('../..', import.meta.url));

const environment = {
  ...process.env,
  PATH: [join(ROOT, 'node_modules/.bin'), process.env.PATH].join(delimiter),
  EXPO_NO_TELEMETRY: '1',
  // Expo refuses a .env that holds this key unless told that it is meant.
  EXPO_UNSAFE_DOTENV_KEYS: 'ENV',
  SENTRY_DISABLE_AUTO_UPLOAD: process.env.SENTRY_DISABLE_AUTO_UPLOAD ?? 'true',
};

/** A failure that one sentence explains; it is shown without a stack trace. */
export class Trouble extends Error {}

/** Starts a program, by default on this terminal. */
export function launch([program, ...args], { env, ...options } = {}) {
  return spawn(program, args, { cwd: ROOT, stdio: 'inherit', env: { ...environment, ...env }, ...options });
}

/** Whether a program ends well; one that is not installed does not. */
export const succeeds = (child) =>
  once(child, 'close').then(
    ([code]) => code === 0,
    () => false,
  );

/** Runs a program to its end and keeps what it prints, so that several can run side by side. */
export async function capture(command, options) {
  const child = launch(command, { ...options, stdio: ['ignore', 'pipe', 'pipe'] });
  let output = '';
  for (const stream of [child.stdout, child.stderr]) stream.on('data', (text) => (output += text));
  return { ok: await succeeds(child), output };
}

/** Runs a command's body, which answers whether all went well. */
export async function main(body) {
  process.chdir(ROOT);
  try {
    if (!(await body())) process.exitCode = 1;
  } catch (error) {
    if (!(error instanceof Trouble)) throw error;
    console.error(error.message);
    process.exitCode = 1;
  }
}
