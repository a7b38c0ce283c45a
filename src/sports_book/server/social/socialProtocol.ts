import { AppUtilsCore } from '@/common/AppUtilsCore';
import { QuarnException } from '@/common/errors/QuarnException';
import { messageDecoderOf } from '@/model/decoding/messageDecoderOf';
import { AdapterQSMProtocolResponseSlots, type SocialSlots } from '@/model/social/socialConfig';
import { socialReplies } from '@/model/social/socialReplies';
import { AppProfileUtils } from '@/server/api/AppProfileUtils';
import { AppTokensManager } from '@/server/api/AppTokensManager';
import { HttpClient } from '@/server/api/http/HttpClient';
import type { Protocol } from '@/server/api/protocol/ApiBase';
import { SessionGuard } from '@/server/api/SessionGuard';
import { SocialInjectProtocolSlotsAction } from '@/store/actions/social';
import { AppStore } from '@/store/AppStore';
import { AppSelectors } from '@/store/selectors/AppSelectors';
import { SocialSelectors } from '@/store/selectors/SocialSelectors';

import { SocialApiUrlManager } from './SocialApiUrlManager';

export interface SocialMeta {
  /** Send to the chat-token endpoint, once the server has announced it. */
  readonly forceAttemptToChatEndpoint?: boolean;
}

/** Cached on the first request, and kept even when a developer changes the server profile. */
let baseUrl: string | undefined;

/** A developer's switch: delays every request by up to 10 s, and fails one in three halfway. */
async function injectDelayAndFailure() {
  const session = new SessionGuard();
  const halfDelay = AppUtilsCore.randomInt(0, 10) * 500;
  await AppUtilsCore.sleep(halfDelay);
  if (AppUtilsCore.randomInt(0, 5) > 3)
    throw new QuarnException(QuarnException.ERROR_1009__DUMMY_NETWORK_ERROR, '[Social Nasty Mode Exception]');
  await AppUtilsCore.sleep(halfDelay);
  session.assertCurrent();
}

export const socialProtocol: Protocol<SocialMeta, SocialSlots> = {
  errorSource: 'error in server_social/ApiBase',
  decodeMessage: messageDecoderOf(socialReplies),
  decodeSlots: AdapterQSMProtocolResponseSlots.decode,

  knownVersions() {
    const state = AppStore.staticGetState();
    const config_obj_version = AppSelectors.isAuthenticated(state) ? SocialSelectors.configVersion(state) : -1;
    return { x_meta: { config_obj_version, logged_user_profie_obj_version: -1 } };
  },

  /** Sends the access token if there is one. A rejected token is refreshed by the core server's polls, not here. */
  async post(request, { forceAttemptToChatEndpoint }, isResend) {
    if (AppProfileUtils.isSocialNasty) await injectDelayAndFailure();
    const url = (forceAttemptToChatEndpoint && !isResend && SocialApiUrlManager.nextChatEndpoint) || '/mobile_api';
    const { accessToken } = AppTokensManager.apiExecutorTokensHelper.tokens;
    const headers = accessToken ? { ...request.headers, Authorization: `Bearer ${accessToken}` } : request.headers;
    return HttpClient.send((baseUrl ??= SocialApiUrlManager.defaultBaseUrl), { ...request, url, headers });
  },

  receive({ slots }) {
    if (slots?.social_config) SocialApiUrlManager.setLastKnownUrls(slots.social_config.chat_token_endpoint);
    if (slots) SocialInjectProtocolSlotsAction.dispatchInjectProtocolSlots(slots);
  },
};
