import { QuarnException } from '@/common/errors/QuarnException';

export interface ErrorRecord {
  readonly errorCode: number;
  readonly errorMessage: string;
  /** Null when the server itself reported the error; otherwise where the request failed. */
  readonly errorSource: string | null;
  /** The server may have carried out the request. */
  readonly isUnanswered?: boolean;
}

/** The result of every safe request. Checking `error` narrows the type of `response`. */
export type ApiResult<Reply> =
  { readonly error: null; readonly response: Reply } | { readonly error: ErrorRecord; readonly response: Reply | null };

export const exceptionOf = ({ errorCode, errorMessage, errorSource, isUnanswered = false }: ErrorRecord) =>
  Object.assign(new QuarnException(errorCode, errorMessage, errorSource), { isUnanswered });

/** Returns the reply of a successful request; throws the error of a failed one. */
export function responseOf<Reply>(result: ApiResult<Reply>): Reply {
  if (result.error) throw exceptionOf(result.error);
  return result.response;
}
