import { LocalServer } from '../../local_server/LocalServer';
import type { Settings } from '../../local_server/World';
import { openPhone, type PhoneOptions } from '../../scripts/browser';

export interface AppOptions extends Settings, PhoneOptions {
  readonly platform?: 'ios' | 'android';
  /** Runs before the page opens, to arrange the server. */
  readonly arrange?: (server: LocalServer) => unknown;
}

/** A Saturday evening on the phone's clock, so that no test depends on the day on which it runs. */
const EVENING = Date.parse('2026-03-14T18:30:00-04:00');

export type RunningApp = Awaited<ReturnType<typeof openApp>>;

/** The built app on a phone of its own, with a local server of its own. The day stands still until it is advanced. */
export async function openApp({ platform = 'ios', now = EVENING, prepare, arrange, ...settings }: AppOptions = {}) {
  const server = new LocalServer({ seed: 1, clock: 'manual', now, ...settings });
  const origin = await server.start();
  try {
    await arrange?.(server);
    const phone = await openPhone(`${origin}/?platform=${platform}`, { now, prepare });
    return { ...phone, server, close: () => phone.close().then(() => server.stop()) };
  } catch (error) {
    await server.stop();
    throw error;
  }
}
