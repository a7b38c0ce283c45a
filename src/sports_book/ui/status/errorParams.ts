import { QuarnException } from '@/common/errors/QuarnException';
import { type ErrorRecord, exceptionOf } from '@/model/protocol/ApiResult';

/** The texts of the error panel. An empty string falls back to the panel's default. */
export interface ErrorParams {
  readonly title: string;
  readonly description: string;
  readonly code?: number;
}

/** The result of a business operation or of a safe request. A missing result counts as a failure. */
export type RequestResult =
  | { readonly is_error: boolean; readonly exception: QuarnException | null }
  | { readonly error: ErrorRecord | null }
  | null
  | undefined;

/** `source` identifies the call site, for debugging. */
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

/** The server no longer supports this version of the app, so retrying cannot help. */
export const requiresUpdate = (params?: ErrorParams) =>
  params?.code !== undefined && QuarnException.isRequiresUpdateError(new QuarnException(params.code, ''));
