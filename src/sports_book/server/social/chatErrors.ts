import { isPlainObject } from 'es-toolkit/predicate';

/** The SDK's errors have a `status` object, whose `errorData` is the service's response. */
function statusOf(error: unknown): Readonly<Record<string, unknown>> {
  const status = typeof error === 'object' && error !== null && 'status' in error && error.status;
  return isPlainObject(status) ? status : {};
}

/** Whether the service rejected an access token as expired or revoked. */
export function isUnauthorisedError(error: unknown): boolean {
  const { errorData } = statusOf(error);
  if (!isPlainObject(errorData)) return false;
  return (
    errorData.status === 403 && !!errorData.error && /Token is expired|Token (is )?revoked/.test(errorData.message)
  );
}

export const isNotFoundError = (error: unknown) => statusOf(error).statusCode === 404;
