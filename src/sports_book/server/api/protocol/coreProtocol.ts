/*
 * Supplies `ApiBase` with the core server's half of the message protocol. `knownVersions` reads
 * the store for the envelope, `post` picks the public or the private route, and `receive` passes
 * the final reply's stamp and slots to the clock and the store.
 */
import { ServerClock } from '@/common/time/ServerClock';
import { AdapterQCMProtocolResponseSlots } from '@/model/protocol/AdapterQCMProtocolResponseSlots';
import { decodeCoreMessage, fieldlessCoreReplies } from '@/model/protocol/replies';
import { AppProfileUtils } from '@/server/api/AppProfileUtils';
import { AppTokensManager } from '@/server/api/AppTokensManager';
import { CoreApiUrlManager } from '@/server/api/CoreApiUrlManager';
import { ErrorHelper } from '@/server/api/ErrorHelper';
import { HttpClient, type PlainSend } from '@/server/api/http/HttpClient';
import { SportsBookRequestFactory } from '@/server/api/SportsBookRequestFactory';
import { CoreInjectProtocolSlotsAction } from '@/store/actions/serverState';
import { AppStore } from '@/store/AppStore';

import type { Protocol } from './ApiBase';

export interface CoreMeta {
  /** Signed with the user's token. */
  readonly isPrivate: boolean;
  /** Send to the proposals feed, once the server has announced it. */
  readonly forceAttemptToTorvel?: boolean;
  /**
   * Takes precedence over `forceAttemptToTorvel`. Neither flag has an effect on a private request.
   */
  readonly forceAttemptToFantasy?: boolean;
}

const coreUrl = (isPublic: boolean) => CoreApiUrlManager.getBaseUrl(AppProfileUtils.coreServerBaseUrl, isPublic);

/**
 * A flag alone is not enough: while its endpoint is empty, the choice falls through to the next
 * one. With both flags set and only the Torvel endpoint known, the request goes to Torvel.
 */
const publicUrl = ({ forceAttemptToFantasy, forceAttemptToTorvel }: CoreMeta) =>
  (forceAttemptToFantasy && CoreApiUrlManager.nextFantasyPublicEndpoint) ||
  (forceAttemptToTorvel && CoreApiUrlManager.nextTorvelPublicEndpoint) ||
  coreUrl(true);

/**
 * Converts a failure inside the send function, so that `AppTokensManager` gets a `QuarnException`
 * instead of the raw HTTP failure.
 */
const sendPrivate: PlainSend = (request) =>
  HttpClient.send(coreUrl(false), request).catch((failure: unknown) => {
    throw ErrorHelper.apiErrorToQuarnException(failure, 'error in server_v2/_privateRequest');
  });

export const coreProtocol: Protocol<CoreMeta, ReturnType<typeof AdapterQCMProtocolResponseSlots.decode>> = {
  errorSource: 'error in server_v2/ApiBase',
  decodeMessage: decodeCoreMessage,
  fieldlessReplies: fieldlessCoreReplies,
  decodeSlots: AdapterQCMProtocolResponseSlots.decode,

  // Without a sign-in, the profile version is -1 and the meta is null, even if the store holds a
  // profile.
  knownVersions() {
    const { app, sportsBook } = AppStore.staticGetState();
    return {
      x_sb_meta: {
        sb_config_version: sportsBook.config.obj_version,
        sb_user_profile_version: app.authenticated ? sportsBook.profile.obj_version : -1,
        sb_user_profile_meta: app.authenticated ? SportsBookRequestFactory.buildProfileMeta() : null,
      },
    };
  },

  post(request, localMeta) {
    if (!localMeta.isPrivate)
      return HttpClient.send(publicUrl(localMeta), { ...request, url: '/qc_mobile_api_public' });
    return AppTokensManager.apiRequestWithAuthImpl(
      sendPrivate,
      { ...request, url: '/qc_mobile_api_private' },
      'InternalNetworkConnectorImpl._makeApiRequest',
    );
  },

  receive({ slots, serverStamp }) {
    // The clock goes first, so that code reacting to the dispatch already sees this reply's time.
    // It is also set when there are no slots.
    ServerClock.install_latest_known_server_utc_stamp_millis(serverStamp);
    if (slots) CoreInjectProtocolSlotsAction.dispatchInjectProtocolSlots(slots);
  },
};
