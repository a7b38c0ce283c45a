import { Logger } from '@/common/Logger';

import { hostOf, ServerSettings } from './profiles/ServerSettings';

/** Announced in place of an address: keep the one that is in use. */
const UNCHANGED = 'default';

const shown = (address: string) => address || 'empty';

/** Production and development serve public and private requests on hosts of their own. */
function withOwnHost(baseUrl: string, kind: 'PUBLIC' | 'PRIVATE') {
  for (const group of ['PROD', 'DEV']) {
    const coreHost = hostOf(ServerSettings.address(`APP_CORE_URL_${group}`));
    const ownHost = hostOf(ServerSettings.address(`APP_CORE_${kind}_URL_${group}`));
    if (ownHost && hostOf(baseUrl) === coreHost) return baseUrl.replace(`/${coreHost}`, `/${ownHost}`);
  }
  return baseUrl;
}

/** Where core requests go: to the endpoints that the server announced last, before that to the profile's. */
export class CoreApiUrlManager {
  private static announced = { publicUrl: '', privateUrl: '', feedUrl: '' };

  static get nextPublicEndpoint() {
    return this.announced.publicUrl;
  }

  static get nextPrivateEndpoint() {
    return this.announced.privateUrl;
  }

  static get nextTorvelPublicEndpoint() {
    return this.announced.feedUrl;
  }

  static get nextFantasyPublicEndpoint() {
    return ServerSettings.address('APP_FANTASY_URL');
  }

  static getBaseUrl(baseUrl: string, isPublic: boolean) {
    if (!baseUrl) return '';
    return isPublic
      ? this.nextPublicEndpoint || withOwnHost(baseUrl, 'PUBLIC')
      : this.nextPrivateEndpoint || withOwnHost(baseUrl, 'PRIVATE');
  }

  static setLastKnownUrls(publicUrl: string, privateUrl: string, feedUrl: string, source: string) {
    const before = this.announced;
    Logger.logMessage(
      `Urls' are set from ${source}: prev public: ${shown(before.publicUrl)}, next public: ${shown(publicUrl)}, ` +
        `prev private: ${shown(before.privateUrl)}, next  private: ${shown(privateUrl)}, ` +
        `prev torvel: ${shown(before.feedUrl)}, next torvel: ${shown(feedUrl)}`,
    );
    this.announced = {
      publicUrl: publicUrl === UNCHANGED ? before.publicUrl : publicUrl,
      privateUrl: privateUrl === UNCHANGED ? before.privateUrl : privateUrl,
      feedUrl,
    };
  }
}
