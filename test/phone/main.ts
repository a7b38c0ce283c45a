// Runs the walks on one platform's bundle. `npm run walk` builds the bundle and starts this.
import { bootPhone } from './bootPhone';
import { Bundle } from './Bundle';
import type { Platform } from './nativeModules';
import { RETURNING_USER, type Walk, walks } from './walks';
import { LocalServer } from '../../local_server/LocalServer';

const [platform, bundleFile, titleFilter = ''] = process.argv.slice(2) as [Platform, string, string?];
const bundle = new Bundle(bundleFile);

async function run({ signedInAs, prepare, steps, stored = RETURNING_USER, values, expectedWarning }: Walk) {
  const server = new LocalServer({ seed: 1, clock: 'manual' });
  await server.start();
  server.configure({ torvel_protocol_version: 701 });
  prepare?.(server);
  const tokens = signedInAs ? server.tokensFor(signedInAs) : undefined;
  const secrets = tokens && { accessToken: tokens.access_token, refreshToken: tokens.refresh_token };
  const phone = await bootPhone(server, { platform, bundle, stored, secrets, values });
  try {
    await phone.find('SplashScreen');
    // The app catches most errors and only logs them.
    const fail = (...parts: unknown[]) => parts[0] === expectedWarning || phone.failures.push(parts.join(' '));
    phone.exported('Logger').warnHandledAny = fail;
    await steps(phone, server);
    await phone.settle();
  } finally {
    phone.close();
    await server.stop();
  }
}

async function main() {
  const chosen = Object.entries(walks).filter(([title]) => title.includes(titleFilter));
  if (chosen.length === 0) console.log(`No walk has "${titleFilter}" in its title.`);
  let ok = chosen.length > 0;
  for (const [title, walk] of chosen) {
    const error = await run(walk).catch((error: Error) => error);
    console.log(`${error ? 'FAILED' : 'ok    '} ${platform}: ${title}`);
    if (error) console.log(bundle.symbolicate(error.message));
    ok &&= !error;
  }
  // The app's timers are still running.
  process.exit(ok ? 0 : 1);
}

void main();
