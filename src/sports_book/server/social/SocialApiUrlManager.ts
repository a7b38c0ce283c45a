import { AppProfileUtils } from '@/server/api/AppProfileUtils';

/** The two addresses of the social protocol. */
export class SocialApiUrlManager {
  /** The full address for the chat token; empty until the social configuration names one. It outlasts a log-out. */
  static nextChatEndpoint = '';

  static get defaultBaseUrl() {
    return AppProfileUtils.socialServerBaseUrl;
  }

  static setLastKnownUrls(chatEndpoint: string) {
    if (chatEndpoint) this.nextChatEndpoint = chatEndpoint;
  }
}
