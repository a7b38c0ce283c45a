/*
 * Answers three POST paths that share one envelope, each with its own table of operations.
 * `answer` runs the handler for the operation's code, then adds the config and the requested data
 * sets to the same `data` object that the handler could write to. A refusal does not end the
 * request: it becomes the operation's result, and the reply still carries data.
 */
import type { WireSportsBookDataSets } from '@/model/protocol/SportsBookResponse';

import { checkOperations, type OperationCall, privateOperations, publicOperations } from './operations';
import { forMembers, okStatus, operationErrorOf, unauthorized } from './statusReplies';
import type { Account } from '../accounts/Account';
import type { KnownIds } from '../accounts/lastEvents';
import { deltaProfileOf, profileOf, tempAccountOf } from '../accounts/profile';
import { orRefusal, Refusal, RefusalCode } from '../Refusal';
import { json, type Reply, type Request, type Route } from '../Route';
import type { World } from '../World';

interface Envelope {
  readonly header: { readonly install_token: string };
  readonly operation: { readonly code: number; readonly config_version: number; readonly profile_meta?: KnownIds };
  readonly load_data_requests: readonly string[];
  readonly load_data_requests_on_error: readonly string[];
}

/** The operation is typed `never` so that each handler can declare its own operation type. */
type Operations<Call> = Readonly<Record<number, (operation: never, call: Call) => void>>;

const SUCCESS = { operation_result: { code: 1000, message: 'OK' } };

/** The data sets that the app can request with an operation. */
const dataSets: Readonly<Record<string, (account: Account, world: World, known?: KnownIds) => WireSportsBookDataSets>> =
  {
    quarn_account: (account) => ({ temp_quarn_account: tempAccountOf(account) }),
    // An account without a complete profile adds neither key, so the app gets no half-filled
    // profile.
    profile: (account, world, known) =>
      account.isCompleted
        ? { profile: profileOf(account, world), x_delta_profile: deltaProfileOf(account, world, known) }
        : {},
    today_challenges_report: (account, { challenges }) => ({ today_challenges_report: challenges.today(account) }),
  };

function answer<Caller extends { readonly account?: Account }>(
  operations: Operations<OperationCall & Caller>,
  caller: Caller,
  { body, refusal }: Request,
  world: World,
): Reply {
  // The body is parsed even if the request already has a refusal, because the config version and
  // the error list are still needed below.
  const { header, operation, load_data_requests, load_data_requests_on_error }: Envelope = JSON.parse(body);
  const data: WireSportsBookDataSets = {};
  // A refusal that came with the request wins, and the handler then does not run.
  const failure =
    refusal ??
    orRefusal(() => {
      const handle = operations[operation.code];
      if (!handle)
        throw new Refusal(RefusalCode.notServed, `The local server has no operation ${operation.code} here.`);
      handle(operation as never, { ...caller, world, data, installToken: header.install_token });
    });

  // The config is sent only when the app's version differs from the server's, after a failure too.
  if (operation.config_version !== world.config.obj_version) data.config = world.config;
  // This loop must follow the handler, so that the profile already shows what the operation
  // changed. Public callers have no account and get no data sets. A name that is not in `dataSets`
  // yields undefined, which `Object.assign` ignores.
  for (const name of failure ? load_data_requests_on_error : load_data_requests) {
    if (caller.account) Object.assign(data, dataSets[name]?.(caller.account, world, operation.profile_meta));
  }
  return json({
    ...okStatus(world),
    response: {
      header: { api_version: 1 },
      message_name: 'SPORTS_BOOK_RESPONSE',
      ...(failure ? operationErrorOf(failure) : SUCCESS),
      data,
    },
  });
}

/** The older operations. The check path also serves an account whose profile is not complete. */
export const sportsBookRoutes: readonly Route[] = [
  ['POST /api/v1/sports_book_public/', (request, world) => answer(publicOperations, {}, request, world)],
  [
    'POST /api/v1/sports_book_check/',
    (request, world) => {
      const account = world.tokens.accountOf(request);
      return account ? answer(checkOperations, { account }, request, world) : unauthorized();
    },
  ],
  [
    'POST /api/v1/sports_book/',
    forMembers((request, world, account) => answer(privateOperations, { account }, request, world)),
  ],
];
