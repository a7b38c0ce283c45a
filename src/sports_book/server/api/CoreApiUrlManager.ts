import { Logger } from '@/common/Logger';

import { hostOf, ServerSettings } from './profiles/ServerSettings';

/** The server sends this instead of a URL to mean "keep the current one". */
const UNCHANGED = 'default';

const shown = (url: string) => url || 'empty';

/** Production and development have separate hosts for public and private requests. */
function withOwnHost(baseUrl: string, kind: 'PUBLIC' | 'PRIVATE') {
  for (const group of ['PROD', 'DEV']) {
    const coreHost = hostOf(ServerSettings.url(`APP_CORE_URL_${group}`));
    const ownHost = hostOf(ServerSettings.url(`APP_CORE_${kind}_URL_${group}`));
    if (ownHost && hostOf(baseUrl) === coreHost) return baseUrl.replace(`/${coreHost}`, `/${ownHost}`);
  }
  return baseUrl;
}

/** Base URLs for core requests: the endpoints that the server last announced, or else the app profile's. */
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
    return ServerSettings.url('APP_FANTASY_URL');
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
