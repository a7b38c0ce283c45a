import type { QuarnException } from '@/common/errors/QuarnException';
import type { ApiResult } from '@/model/protocol/ApiResult';

type Result = ApiResult<unknown> | { readonly exception: QuarnException | null };

/**
 * Whether a request of either protocol may have reached the server without a readable verdict coming back: no
 * connection, a time-out, HTTP 5xx, an unreadable reply, or a reply without its result. The server may have carried it
 * out. A refusal is an answer, and a request that was never sent is simply a failure.
 */
export const isUnanswered = (result: Result) =>
  ('exception' in result ? result.exception : result.error)?.isUnanswered === true;

/** For a failure that occurs after the request was sent. Returns the same error. */
export function markUnanswered(error: QuarnException) {
  error.isUnanswered = true;
  return error;
}

/** A reply reports success but lacks its result. The dialog calls it an internal error, as it has no error code. */
export class MissingResultError extends Error {}
