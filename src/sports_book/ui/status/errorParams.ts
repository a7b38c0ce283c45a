import { QuarnException } from '@/common/errors/QuarnException';
import { type ErrorRecord, exceptionOf } from '@/model/protocol/ApiResult';

/** What the error panel says; for an empty text it has its own. */
export interface ErrorParams {
  readonly title: string;
  readonly description: string;
  readonly code?: number;
}

/** The result of a business operation or of a safe request. None at all is a failure. */
export type RequestResult =
  | { readonly is_error: boolean; readonly exception: QuarnException | null }
  | { readonly error: ErrorRecord | null }
  | null
  | undefined;

/** `source` names the calling place, for developers. */
export function errorParamsOf(error: unknown, source: string): ErrorParams {
  const [title, description] = QuarnException.getVisualErrorTextsForException(error, source);
  return { title, description, code: error instanceof QuarnException ? error.error_code : undefined };
}

/** Null when the request succeeded. */
export function failureOf(result: RequestResult, source: string): ErrorParams | null {
  if (!result) return { title: '', description: '', code: -1 };
  if ('is_error' in result) return result.is_error ? errorParamsOf(result.exception, source) : null;
  return result.error && errorParamsOf(exceptionOf(result.error), source);
}

/** The server no longer supports this version of the app: asking again cannot help. */
export const requiresUpdate = (params?: ErrorParams) =>
  params?.code !== undefined && QuarnException.isRequiresUpdateError(new QuarnException(params.code, ''));
