// Helpers for the npm commands. This folder runs before `npm ci`, so it may import only Node.js built-ins.
import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { delimiter, join } from 'node:path';
import { fileURLToPath } from 'node:url';

export const ROOT = fileURLToPath(new URL('../..', import.meta.url));

const environment = {
  ...process.env,
  PATH: [join(ROOT, 'node_modules/.bin'), process.env.PATH].join(delimiter),
  EXPO_NO_TELEMETRY: '1',
  // Expo refuses a .env with the key ENV unless it is listed here.
  EXPO_UNSAFE_DOTENV_KEYS: 'ENV',
  SENTRY_DISABLE_AUTO_UPLOAD: process.env.SENTRY_DISABLE_AUTO_UPLOAD ?? 'true',
};

/** A failure that one sentence explains; it is shown without a stack trace. */
export class CommandError extends Error {}

const running = new Set();

/** Starts a program, by default on this terminal. */
export function launch([program, ...args], { env, ...options } = {}) {
  const child = spawn(program, args, { cwd: ROOT, stdio: 'inherit', env: { ...environment, ...env }, ...options });
  running.add(child);
  return child.once('close', () => running.delete(child));
}

/** A signal sent to this process alone would otherwise leave the local server running and its port taken. */
function forwardSignals() {
  for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) {
    process.once(signal, () => {
      for (const child of running) child.kill(signal);
      process.kill(process.pid, signal);
    });
  }
}

/** Whether a program exits with code 0. False if it is not installed. */
export const succeeds = (child) =>
  once(child, 'close').then(
    ([code]) => code === 0,
    () => false,
  );

/** Runs a program and buffers its output, so that several can run in parallel. */
export async function capture(command, options) {
  const child = launch(command, { ...options, stdio: ['ignore', 'pipe', 'pipe'] });
  let output = '';
  for (const stream of [child.stdout, child.stderr]) stream.on('data', (text) => (output += text));
  return { ok: await succeeds(child), output };
}

/** Runs a command. `body` returns whether it succeeded. */
export async function main(body) {
  process.chdir(ROOT);
  forwardSignals();
  try {
    if (!(await body())) process.exitCode = 1;
  } catch (error) {
    if (!(error instanceof CommandError)) throw error;
    console.error(error.message);
    process.exitCode = 1;
  }
}
