/*
 * Serves both social endpoints with one function. It resolves the account, builds a view for that
 * member, and lets the class name in the body choose the function in socialMessages that supplies
 * the reply's fields. Results and refusals then leave through the same envelope.
 */
import type { SocialRequestName } from '@/model/social/socialRequests';

import { socialMessages } from './socialMessages';
import { CONFIG_VERSION, View } from './View';
import { replyEnvelope } from '../protocols/core';
import { unauthorized } from '../protocols/statusReplies';
import { orRefusal, Refusal, RefusalCode } from '../Refusal';
import type { Reply, Request, Route } from '../Route';
import type { World } from '../World';

interface Envelope {
  readonly invocation: { readonly request: { readonly __object_class_name: SocialRequestName } };
  readonly x_meta: { readonly config_obj_version: number };
}

/** Signed-out visitors may read, but a token that is sent must be valid. */
function answer(request: Request, world: World): Reply {
  const account = world.tokens.accountOf(request);
  if (request.headers.authorization && !account) return unauthorized();
  const view = new View(world, account && world.community.memberOf(account));
  const { invocation, x_meta }: Envelope = JSON.parse(request.body);
  const name = invocation.request.__object_class_name;
  // A refusal already on the request takes precedence, and the message function is then not run.
  const result =
    request.refusal ??
    orRefusal(() => {
      // The name comes from the body, so only own keys count. An inherited name such as toString
      // would otherwise pass.
      if (!Object.hasOwn(socialMessages, name)) {
        throw new Refusal(RefusalCode.notServed, `The local server does not answer ${name}.`);
      }
      const fields = socialMessages[name](invocation.request as never, view);
      return { __object_class_name: name.replace(/Request$/, 'Response'), ...fields };
    });
  // A client that reports another configuration version also receives the current configuration.
  return replyEnvelope(
    world,
    result,
    x_meta.config_obj_version === CONFIG_VERSION ? null : { social_config: view.config() },
  );
}

export const socialRoutes: readonly Route[] = [
  ['POST /mobile_api', answer],
  ['POST /chat_token', answer],
];
