import { type AxiosError, isAxiosError } from 'axios';

import { AppUtilsCore } from '@/common/AppUtilsCore';
import { OperationError } from '@/common/errors/OperationError';
import { QuarnException } from '@/common/errors/QuarnException';
import { isObject } from '@/common/isObject';
import { throttledWarning } from '@/common/throttledWarning';

import { REQUEST_CODE_HEADER } from './http/HttpClient';
import { baseCodeOfGrant, findGrantRefusal } from './http/oauthFailures';
import { hostOf, ServerSettings } from './profiles/ServerSettings';
import { markUnanswered, MissingResultError } from './unanswered';

type Body = Readonly<Record<string, unknown>>;

const STATUS_NOT_AUTHENTICATED = 3;
const STATUS_PROFILE_NOT_COMPLETED = 5;
const STATUS_APP_TOO_OLD = 9;

/** One unknown value fails every poll that contains it. */
const warnOfMalformedReply = throttledWarning('Malformed reply');

/** Returns 0 unless the value is a number or its canonical decimal string: "5", not "05". */
const statusNumber = (value: unknown) => (String(Number(value)) === String(value) && Number(value)) || 0;

function serverLabel({ config }: AxiosError) {
  return config?.baseURL ? ` (${ServerSettings.labelOf(config.baseURL) ?? hostOf(config.baseURL)})` : '';
}

function fromNoResponse(failure: AxiosError) {
  const { name, code, message } = failure;
  const label = serverLabel(failure);
  if (!message || (name !== 'Error' && name !== 'AxiosError')) {
    return new QuarnException(
      QuarnException.ERROR_9002__UNEXPECTED_ERROR__UNKNOWN_HTTP_CLIENT_ERROR_WITH_REQUEST,
      `The HTTP client failed unexpectedly with a request${label}`,
    );
  }
  // "Error" is a system error passed on by the HTTP client; only its code says what went wrong.
  const text = name === 'Error' ? [name, code, message, label].filter(Boolean).join(' / ') : message + label;
  return new QuarnException(QuarnException.ERROR_1001__COMMON_NETWORK_ERROR, text);
}

function fromHttpStatus(failure: AxiosError, status: number, body: Body) {
  const requestCode = String(failure.config?.headers[REQUEST_CODE_HEADER]);
  const refusal = findGrantRefusal(requestCode, status, body);
  if (refusal) return new QuarnException(refusal.code, refusal.message);
  return new QuarnException(
    (baseCodeOfGrant(requestCode) ?? QuarnException.ERROR_10000__HTTP_RESPONSE_ERROR__BASE_ERROR_CODE) + status,
    `HTTP response code [${status}]${status >= 500 ? serverLabel(failure) : ''}`,
  );
}

/** Maps a body in the servers' error format: a status, its text and optional details. */
function fromStatusBody(httpStatus: number, { status: wireStatus, status_text, response, detail }: Body) {
  const status = Number(wireStatus);
  const responseFirst: unknown = Array.isArray(response) && response[0];
  const responseDetail = isObject(response) && response.detail;
  const text = String(responseFirst || responseDetail || status_text);

  const isUnsigned = responseDetail === 'Authentication credentials were not provided.';
  if (httpStatus === 401 && status === STATUS_NOT_AUTHENTICATED && isUnsigned) {
    return new QuarnException(
      QuarnException.ERROR_13091__REFRESH_TOKEN__INVALID_OR_EXPIRED_ACCESS_TOKEN,
      `Server error message [${httpStatus} / ${status} / ${text}]`,
    );
  }
  if (status === STATUS_PROFILE_NOT_COMPLETED) {
    return new QuarnException(
      QuarnException.ERROR_1903__SESSION_EXPIRED__PROFILE_NOT_COMPLETED,
      text || '(internal) The user profile is not completed',
    );
  }
  if (status === STATUS_APP_TOO_OLD) {
    return new QuarnException(
      QuarnException.ERROR_1904__SESSION_EXPIRED__APP_VERSION_TOO_OLD,
      'App version too old - please upgrade to the latest version available in the app store.',
    );
  }
  const details = OperationError.joinTexts(flattenDetail(detail));
  return new QuarnException(
    (responseFirst ? 21000 : responseDetail ? 22000 : 23000) + status,
    details || `Server error message: ${text}`,
  );
}

function flattenDetail(detail: unknown): string[] {
  if (Array.isArray(detail)) return detail.map(String);
  if (typeof detail === 'string') return [detail];
  return isObject(detail) ? Object.values(detail).flatMap(flattenDetail) : [];
}

function fromFailure(failure: unknown) {
  if (!isAxiosError(failure) || !(failure.request || failure.response)) {
    return new QuarnException(
      QuarnException.ERROR_9003__UNEXPECTED_ERROR__UNKNOWN_HTTP_CLIENT_ERROR_NO_REQUEST_AND_RESPONSE,
      'Quarn is not available at the moment. Please, try again in a few seconds.',
    );
  }
  const { response, config } = failure;
  if (!response) return fromNoResponse(failure);

  const status = statusNumber(response.status);
  if (!config || !response.config || !response.headers || !status) {
    return new QuarnException(
      QuarnException.ERROR_9001__UNEXPECTED_ERROR__UNKNOWN_HTTP_CLIENT_ERROR_WITH_RESPONSE,
      'The HTTP client failed unexpectedly with a response',
    );
  }
  const data: unknown = AppUtilsCore.isJson(response.data) || response.data;
  const body = isObject(data) ? data : {};
  const bodyStatus = statusNumber(body.status);
  const isStatusBody =
    bodyStatus && (body.status_text || (bodyStatus === STATUS_PROFILE_NOT_COMPLETED && body.status_text === ''));
  return isStatusBody ? fromStatusBody(status, body) : fromHttpStatus(failure, status, body);
}

/** The request was sent, and what came back, if anything, is no rejection by the server. */
const lacksVerdict = (failure: unknown) =>
  isAxiosError(failure) && (failure.response ? !(failure.response.status < 500) : Boolean(failure.request));

/** Maps every request failure to an error code and message. */
export class ErrorHelper {
  /**
   * The result does not reference the original error, which contains passwords and tokens: errors get uploaded.
   * A `QuarnException` is returned as the same object.
   */
  static apiErrorToQuarnException(failure: unknown, debugSource?: string): QuarnException {
    const error = failure instanceof QuarnException ? failure : fromFailure(failure);
    if (debugSource) error.debug_error_source = debugSource;
    return lacksVerdict(failure) ? markUnanswered(error) : error;
  }

  /** For errors that are not request failures, such as programming errors. */
  static quarnExceptionFromAnyError(failure: unknown): QuarnException {
    if (failure instanceof QuarnException) return failure;
    const message = failure instanceof Error ? failure.message : 'INTERNAL_ERROR - unexpected exception';
    const error = new QuarnException(QuarnException.ERROR_9999__INTERNAL_ERROR, message);
    return failure instanceof MissingResultError ? markUnanswered(error) : error;
  }

  /** A reply that fails validation means app and server disagree. In a background request it would go unnoticed. */
  static logIfMalformedReply(error: unknown) {
    if (QuarnException.isOfCode(error, QuarnException.ERROR_6001__COMMON_VALIDATION_ERROR)) warnOfMalformedReply(error);
  }
}
