import { AppProfileUtils } from '@/server/api/AppProfileUtils';

/** The two URLs of the social protocol. */
export class SocialApiUrlManager {
  /** The absolute URL for chat tokens; empty until the social configuration provides one. Kept after a log-out. */
  static nextChatEndpoint = '';

  static get defaultBaseUrl() {
    return AppProfileUtils.socialServerBaseUrl;
  }

  static setLastKnownUrls(chatEndpoint: string) {
    if (chatEndpoint) this.nextChatEndpoint = chatEndpoint;
  }
}
