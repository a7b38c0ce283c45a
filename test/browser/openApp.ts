import { LocalServer } from '../../local_server/LocalServer';
import type { Settings } from '../../local_server/World';
import { openPhone, type PhoneOptions } from '../../scripts/browser';

export interface AppOptions extends Settings, PhoneOptions {
  readonly platform?: 'ios' | 'android';
  /** The phone number of one of the server's accounts (`phones`), whose tokens the app finds saved. */
  readonly signedInAs?: string;
  /** What the user has yet to see. Without it they are a returning user; "everything" is the first start. */
  readonly unseen?: 'everything' | readonly (keyof typeof seenMarks)[];
  /** How the phone answers for its location; see `playedLocation`. The state is the server's `location`. */
  readonly location?: 'granted' | 'unasked' | 'denied' | 'blocked' | 'failing' | 'silent';
  /** Runs before the page opens, to arrange the server. */
  readonly arrange?: (server: LocalServer) => unknown;
}

/** A Saturday evening on the phone's clock, so that no test depends on the day on which it runs. */
const EVENING = Date.parse('2026-03-14T18:30:00-04:00');

/** The keys under which the phone remembers what it shows only once. */
const seenMarks = {
  onboarding: '@PROP_SPORTS_BOOK_ONBOARD_SCREEN_DISPLAYED',
  tracking: 'browser.wasTrackingAsked',
  howToPlay: '@PROP_SHOULD_SHOW_ON_BOARDING_TOOLTIPS',
};

/** A script that fills the phone's two stores, once: what the app changes in them outlasts a reload. */
function installation(server: LocalServer, { signedInAs, unseen = [] }: AppOptions) {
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

/** The built app on a phone of its own, with a local server of its own. The day stands still until it is advanced. */
export async function openApp(options: AppOptions = {}) {
  const { platform = 'ios', location = 'granted', now = EVENING } = options;
  const server = new LocalServer({ seed: 1, clock: 'manual', ...options, now });
  const origin = await server.start();
  try {
    await options.arrange?.(server);
    const phone = await openPhone(`${origin}/?platform=${platform}&location=${location}`, {
      now,
      async prepare(page) {
        await page.addInitScript(installation(server, options));
        await options.prepare?.(page);
      },
    });
    return { ...phone, server, close: () => phone.close().then(() => server.stop()) };
  } catch (error) {
    await server.stop();
    throw error;
  }
}
