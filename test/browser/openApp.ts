import { LocalServer } from '../../local_server/LocalServer';
import type { Settings } from '../../local_server/World';
import { openPhone, type PhoneOptions } from '../../scripts/browser';

export interface AppOptions extends Settings, PhoneOptions {
  readonly platform?: 'ios' | 'android';
  /** The phone number of a server account (`phones`). The app starts with that account's tokens saved. */
  readonly signedInAs?: string;
  /** The one-time screens that the user has not seen yet. The default is none; "everything" is a first launch. */
  readonly unseen?: 'everything' | readonly (keyof typeof seenMarks)[];
  /** How the simulated phone answers location requests. The US state comes from the server's `location`. */
  readonly location?: 'granted' | 'unasked' | 'denied' | 'blocked' | 'failing' | 'silent';
  /** Another app's server, for a test with two players. It stops when that app closes. */
  readonly server?: LocalServer;
  /** Runs before the page opens, to set up the server. */
  readonly arrange?: (server: LocalServer) => unknown;
}

/** A Saturday evening on the phone's clock, so that no test depends on the day on which it runs. */
const EVENING = Date.parse('2026-03-14T18:30:00-04:00');

/** The storage keys that mark one-time screens as seen. */
const seenMarks = {
  onboarding: '@PROP_SPORTS_BOOK_ONBOARD_SCREEN_DISPLAYED',
  tracking: 'browser.wasTrackingAsked',
  howToPlay: '@PROP_SHOULD_SHOW_ON_BOARDING_TOOLTIPS',
  chatGuidelines: 'PROP_CHAT_RULES_ACCEPTANCE_STATE',
};

/** A script that seeds the phone's two stores only once, so the app's changes to them survive a reload. */
function seedStorageScript(server: LocalServer, { signedInAs, unseen = [] }: AppOptions) {
  const seen = Object.entries(seenMarks).filter(
    ([name]) => unseen !== 'everything' && !unseen.some((it) => it === name),
  );
  const plain = [['@installToken', 'browser123'], ['@serverCode', 'prod'], ...seen.map(([, key]) => [key, 'true'])];
  const tokens = signedInAs ? server.tokensFor(signedInAs) : undefined;
  const secret = { accessToken: tokens?.access_token ?? '', refreshToken: tokens?.refresh_token ?? '' };
  return `if (window === top && localStorage.length === 0) {
    for (const [key, value] of ${JSON.stringify(plain)}) localStorage.setItem('mmkv.default\\\\' + key, value);
    Object.assign(sessionStorage, ${JSON.stringify(secret)});
  }`;
}

export type RunningApp = Awaited<ReturnType<typeof openApp>>;

/**
 * Opens the built app on its own simulated phone with its own local server. The simulated day is paused until advanced.
 */
export async function openApp(options: AppOptions = {}) {
  const { platform = 'ios', location = 'granted', now = EVENING } = options;
  const server = options.server ?? new LocalServer({ seed: 1, clock: 'manual', ...options, now });
  const origin = options.server?.origin ?? (await server.start());
  const stopOwnServer = () => (options.server ? undefined : server.stop());
  try {
    await options.arrange?.(server);
    const phone = await openPhone(`${origin}/?platform=${platform}&location=${location}`, {
      now,
      size: options.size,
      async prepare(page) {
        await page.addInitScript(seedStorageScript(server, options));
        await options.prepare?.(page);
      },
    });
    return { ...phone, server, close: () => phone.close().then(stopOwnServer) };
  } catch (error) {
    await stopOwnServer();
    throw error;
  }
}

export const SMALL_ANDROID = { platform: 'android', size: { width: 360, height: 640 } } as const;
