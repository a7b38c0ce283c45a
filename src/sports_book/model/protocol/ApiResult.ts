import { QuarnException } from '@/common/errors/QuarnException';

export interface ErrorRecord {
  readonly errorCode: number;
  readonly errorMessage: string;
  /** Null when the server itself reported the error; else where the request failed. */
  readonly errorSource: string | null;
}

/** What every safe request resolves to: test `error`, and the compiler knows the other half. */
export type ApiResult<Reply> =
  { readonly error: null; readonly response: Reply } | { readonly error: ErrorRecord; readonly response: Reply | null };

export const exceptionOf = ({ errorCode, errorMessage, errorSource }: ErrorRecord) =>
  new QuarnException(errorCode, errorMessage, errorSource);

/** The reply of a request that succeeded; raises the error of one that did not. */
export function responseOf<Reply>(result: ApiResult<Reply>): Reply {
  if (result.error) throw exceptionOf(result.error);
  return result.response;
}
