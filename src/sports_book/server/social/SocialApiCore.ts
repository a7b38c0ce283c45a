import { type ApiResult, responseOf } from '@/model/protocol/ApiResult';
import type { SocialReply } from '@/model/social/socialReplies';
import type { SocialReplyName, SocialRequestName, SocialRequests } from '@/model/social/socialRequests';
import { ApiUIHandler } from '@/server/api/ApiUIHandler';
import { ApiBase } from '@/server/api/protocol/ApiBase';

import { type SocialMeta, socialProtocol } from './socialProtocol';

type Request<Name extends SocialRequestName> = {
  readonly __object_class_name: Name;
  readonly localMeta?: SocialMeta;
} & NoInfer<SocialRequests[Name]>;

export type SendSocial = <Name extends SocialRequestName>(
  request: Request<Name>,
) => Promise<ApiResult<SocialReply<SocialReplyName<Name>>>>;

const api = new ApiBase(socialProtocol);

/** Runs social requests. The `safe…` methods never throw. */
export class SocialApiCore {
  static readonly safeExecuteBackgroundRequest: SendSocial = (request) =>
    api.safeExecuteRequest({ localMeta: {}, ...request });

  static readonly safeExecuteBlockingRequest: SendSocial = (request) =>
    ApiUIHandler.safeBlockingDefaultProgressBarRequest(request, () => this.safeExecuteBackgroundRequest(request));

  static readonly safeExecuteBlockingTransparentNoErrorModalRequest: SendSocial = (request) =>
    ApiUIHandler.safeBlockingTransparentNoErrorModalProgressBarRequest(request, () =>
      this.safeExecuteBackgroundRequest(request),
    );

  static async executeBackgroundRequest<Name extends SocialRequestName>(request: Request<Name>) {
    return responseOf(await this.safeExecuteBackgroundRequest(request));
  }
}
