/*
 * Answers the public and the private endpoint of the core protocol. The request body is an
 * envelope; the class name inside it picks a handler from that endpoint's message table, and the
 * handler's fields or its refusal become the result of the reply. One slots object is created per
 * request and shared with the handler. After the handler has run, the config and the profile are
 * added to it if the app holds other versions.
 */
import type { WireSlots } from '@test/fixtures/replies';

import { type CoreCall, privateMessages, publicMessages } from './coreMessages';
import { BUILD, forMembers } from './statusReplies';
import type { Account } from '../accounts/Account';
import type { KnownIds } from '../accounts/lastEvents';
import { deltaProfileOf, profileOf } from '../accounts/profile';
import { orRefusal, Refusal, RefusalCode } from '../Refusal';
import { json, type Reply, type Request, type Route } from '../Route';
import type { World } from '../World';

/**
 * Lists just the parts of the body that are read here. The versions in x_sb_meta say what the app
 * already holds.
 */
interface Envelope {
  readonly header: { readonly app_install_token: string };
  readonly invocation: { readonly request: { readonly __object_class_name: string } };
  readonly x_sb_meta: {
    readonly sb_config_version: number;
    readonly sb_user_profile_version: number;
    readonly sb_user_profile_meta?: KnownIds | null;
  };
}

/** The request is typed `never` so that each handler can declare its own request type. */
type Messages<Call> = Readonly<Record<string, (request: never, call: Call) => object>>;

/** The reply format of the core and social servers: a message or an error, plus the slots. */
export const replyEnvelope = ({ clock }: World, result: object | Refusal, slots: object | null): Reply =>
  json({
    header: { server_instance_id: 'local', server_stamp_millis: clock.now, build_version: BUILD },
    result:
      result instanceof Refusal
        ? {
            error: {
              error_code: result.code,
              error_message: result.message,
              incident_tag: result.code === RefusalCode.sendAgain ? `incident-${clock.now}` : '',
            },
          }
        : { response: result },
    x_slots: slots,
  });

function answer<Caller extends { readonly account?: Account }>(
  messages: Messages<CoreCall & Caller>,
  caller: Caller,
  { body, refusal }: Request,
  world: World,
): Reply {
  const { header, invocation, x_sb_meta: held }: Envelope = JSON.parse(body);
  // QCM__Place_Pick__Request becomes Place_Pick, the key of its handler. Without the g flag only
  // the prefix would go.
  const name = invocation.request.__object_class_name.replace(/^QCM__|__Request$/g, '');
  const slots: WireSlots = {};
  // A refusal that arrives with the request wins, and no handler runs. One thrown by a handler
  // becomes the result instead, so the slots filled before the throw still go out.
  const result =
    refusal ??
    orRefusal(() => {
      const handle = messages[name];
      if (!handle) throw new Refusal(RefusalCode.notServed, `The local server does not answer ${name}.`);
      const fields = handle(invocation.request as never, {
        ...caller,
        world,
        slots,
        installToken: header.app_install_token,
      });
      return { __object_class_name: `QCM__${name}__Response`, ...fields };
    });

  // Every reply also carries the updates that the app is missing, whatever the request was.
  const { account } = caller;
  // Versions are compared for difference, not for order: with the server at 5, an app that holds 7
  // gets the config too.
  if (held.sb_config_version !== world.config.obj_version) slots.sb_config = world.config;
  // Checked after the handler, so the profile sent here includes what the handler has just
  // changed.
  if (account && held.sb_user_profile_version !== account.version) {
    slots.sb_user_profile = profileOf(account, world);
    slots.sb_delta_user_profile = deltaProfileOf(account, world, held.sb_user_profile_meta ?? {});
  }
  return replyEnvelope(world, result, slots);
}

/**
 * The public caller is empty, so its replies carry no profile slots.
 */
export const coreRoutes: readonly Route[] = [
  ['POST /qc_mobile_api_public', (request, world) => answer(publicMessages, {}, request, world)],
  [
    'POST /qc_mobile_api_private',
    forMembers((request, world, account) => answer(privateMessages, { account }, request, world)),
  ],
];
