import { isPlainObject } from 'es-toolkit/predicate';

import { QuarnException } from '@/common/errors/QuarnException';
import { field, textField } from '@/model/social/chatMessages';
import { AppUIShowModalDialogAction } from '@/store/actions/appUI';

/** The SDK's errors have a `status` object, whose `errorData` is the service's response. */
function statusOf(error: unknown): Readonly<Record<string, unknown>> {
  const status = field(error, 'status');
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

export function chatExceptionOf(error: unknown) {
  if (error instanceof QuarnException) return error;
  const status = statusOf(error);
  if (status.category === 'PNNetworkIssuesCategory' || status.category === 'PNTimeoutCategory') {
    return new QuarnException(QuarnException.ERROR_1001__COMMON_NETWORK_ERROR, 'Network Error', 'Chat');
  }
  const code = [field(error, 'code'), status.code, field(error, 'status')].map(Number).find(Boolean);
  const message = textField(error, 'message') || textField(error, 'error_message') || 'Network Error';
  return new QuarnException(code ?? QuarnException.ERROR_31000__CHAT__BASE_ERROR_CODE, message, 'Chat');
}

/** Shows nothing for a rejected token, which `withToken` has already dealt with. */
export function showChatError(error: unknown) {
  if (isUnauthorisedError(error)) return;
  AppUIShowModalDialogAction.dispatchShowErrorDialogForException(chatExceptionOf(error), 'Chat');
}
