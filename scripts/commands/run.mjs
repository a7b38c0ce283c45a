// The npm commands other than the tests. Each sets the checkout up first, so any of them works on a fresh clone.
import { readdirSync } from 'node:fs';

import { walk } from './phoneChecks.mjs';
import { prepareRelease } from './release.mjs';
import { setUp } from './setUp.mjs';
import { capture, CommandError, launch, main, succeeds } from './shell.mjs';
import { AS_GALLERY, buildGallery, buildWeb } from './webBuild.mjs';

const [name, ...args] = process.argv.slice(2);
const SERVER = ['node', '--import', 'tsx', 'local_server/main.ts'];
const SERVER_PORT = `tcp:${process.env.PORT ?? 9300}`;

/** Runs Expo beside the local server; when one of them ends, so does the other. */
async function withServer(expoCommand) {
  const children = [
    launch(SERVER, { stdio: ['ignore', 'inherit', 'inherit'] }),
    launch(['expo', ...expoCommand, ...args]),
  ];
  const ok = await Promise.race(children.map(succeeds));
  for (const child of children) child.kill();
  return ok;
}

const commands = {
  setup: () => true,
  async start() {
    await buildWeb();
    return succeeds(launch(SERVER));
  },
  async build() {
    await (args.includes('gallery') ? buildGallery() : buildWeb());
    return true;
  },
  dev: () => withServer(['start', '--web']),
  gallery: () => succeeds(launch(['expo', 'start', '--web', ...args], { env: AS_GALLERY })),
  ios: () => withServer(['run:ios']),
  async android() {
    const { ok } = await capture(['adb', 'reverse', SERVER_PORT, SERVER_PORT]);
    if (!ok) console.log(`To reach the local server, the phone needs: adb reverse ${SERVER_PORT} ${SERVER_PORT}`);
    return withServer(['run:android']);
  },
  release: prepareRelease,
  async walk() {
    if (!['android', 'ios'].includes(args[0])) {
      throw new CommandError("Usage: npm run walk -- android|ios [part of a walk's title]");
    }
    const { ok, output } = await walk(...args);
    console.log(output.trimEnd());
    return ok;
  },
  /** Runs the benchmarks one at a time, so they do not skew each other. Names after `--` select some. */
  async bench() {
    await buildWeb();
    const all = readdirSync('scripts/bench').flatMap((file) => /^(\w+)\.ts$/.exec(file)?.[1] ?? []);
    let ok = true;
    for (const bench of args.length > 0 ? args : all) {
      ok = (await succeeds(launch(['tsx', `scripts/bench/${bench}.ts`]))) && ok;
    }
    return ok;
  },
};

await main(async () => {
  await setUp();
  return commands[name]();
});
