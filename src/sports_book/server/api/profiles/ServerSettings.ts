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

/** The addresses and client credentials that the build was given. */
export class ServerSettings {
  /** Where the local server is. A web build that it delivered finds it on whatever port it listens. */
  static localOrigin = (DevConstants.isDevMode && pageOrigin()) || setting('APP_LOCAL_SERVER_ORIGIN');

  /** An address that begins with "/" lies on the local server. */
  static address(name: string) {
    const address = setting(name);
    return address.startsWith('/') ? this.localOrigin + address : address;
  }

  static credentials(group: Group) {
    return {
      client_id: setting(`APP_OAUTH_CLIENT_ID_${group}`),
      client_secret: setting(`APP_OAUTH_CLIENT_SECRET_${group}`),
    };
  }

  /** The short name by which error messages call a server. */
  static labelOf(address: string): string | undefined {
    return LABELLED_SERVERS.findLast(([name]) => setting(name) !== '' && address.startsWith(setting(name)))?.[1];
  }
}

/** Empty for an empty address. */
export const hostOf = (address: string) => address.split('/')[2] ?? '';
