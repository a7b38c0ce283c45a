import type { Account } from '../accounts/Account';
import type { Refusal } from '../Refusal';
import { json, type Reply, type Request, type Route } from '../Route';
import type { World } from '../World';

export const BUILD = 1;
/** The app adds this to the result code of an operation. */
const OPERATION_ERROR_BASE = 30_000;

/** The status fields of a successful plain HTTP reply. */
export const okStatus = ({ clock }: World) => ({
  status: 0,
  status_text: 'OK',
  server_timestamp: clock.now,
  build_version: BUILD,
});

/** The only reply that makes the app refresh its tokens. */
export const unauthorized = () =>
  json(
    { status: 3, status_text: 'Unauthorized', response: { detail: 'Authentication credentials were not provided.' } },
    401,
  );

export const operationErrorOf = ({ code, message }: Refusal) => ({
  operation_result: { code: code > OPERATION_ERROR_BASE ? code - OPERATION_ERROR_BASE : code, message },
  errors: [{ operation: [{ message }] }],
});

/** Outside the operations protocol, an operation's error is packed into a string that the app parses. */
export const packedRefusal = (refusal: Refusal) =>
  json(
    {
      status: 1,
      status_text: 'Bad request',
      detail: [`serialized_operation_error:${JSON.stringify(operationErrorOf(refusal))}`],
    },
    400,
  );

/** Calls the handler only if the request has a valid token and the account's profile is complete. */
export const forMembers =
  (handle: (request: Request, world: World, account: Account) => Reply): Route[1] =>
  (request, world) => {
    const account = world.tokens.accountOf(request);
    if (!account) return unauthorized();
    if (!account.isCompleted) return json({ status: 5, status_text: 'The user profile is not completed' }, 403);
    return handle(request, world, account);
  };
