import { DevConstants } from '@/common/config/DevConstants';
import { buildValue } from '@/common/device/buildValues';
import { pageOrigin } from '@/common/device/network';

type Group = 'PROD' | 'DEV';

const setting = (name: string) => buildValue(name) ?? '';

const LABELLED_SERVERS = [
  ['APP_CORE_PRIVATE_URL_PROD', 'ml1'],
  ['APP_CORE_PUBLIC_URL_PROD', 'ml2'],
  ['APP_CORE_EXTRA_URL_1', 'mc1'],
  ['APP_CORE_EXTRA_URL_2', 'mc2'],
  ['APP_FEED_URL_1', 't1'],
  ['APP_FEED_URL_2', 't2'],
  ['APP_SOCIAL_URL_PROD', 'sc'],
  ['APP_SOCIAL_URL_PROD_INTERNAL', 'sc'],
] as const;

/** The URLs and client credentials from the build configuration. */
export class ServerSettings {
  /** The local server's origin. A web build served by it uses the page's origin, so any port works. */
  static localOrigin = (DevConstants.isDevMode && pageOrigin()) || setting('APP_LOCAL_SERVER_ORIGIN');

  /** A URL that begins with "/" is relative to the local server. */
  static url(name: string) {
    const url = setting(name);
    return url.startsWith('/') ? this.localOrigin + url : url;
  }

  static credentials(group: Group) {
    return {
      client_id: setting(`APP_OAUTH_CLIENT_ID_${group}`),
      client_secret: setting(`APP_OAUTH_CLIENT_SECRET_${group}`),
    };
  }

  /** The server's short label in error messages. */
  static labelOf(url: string): string | undefined {
    return LABELLED_SERVERS.findLast(([name]) => setting(name) !== '' && url.startsWith(setting(name)))?.[1];
  }
}

/** Returns an empty string for an empty URL. */
export const hostOf = (url: string) => url.split('/')[2] ?? '';
