import { QuarnException } from '@/common/errors/QuarnException';
import { AuthTokensResponse } from '@/model/account/AuthTokensResponse';

import { AppTokensManager } from './AppTokensManager';
import { ErrorHelper } from './ErrorHelper';
import { ApiExecutorNoAuth } from './http/ApiExecutorNoAuth';
import type { HttpRequest, HttpResponse, PlainSend } from './http/HttpClient';
import { SessionGuard } from './SessionGuard';
import { conversionGrant, passwordGrant } from './tokens/grants';
import { markUnanswered } from './unanswered';

type Decode<Result> = (response: HttpResponse) => Result;

const OPERATION_TIMEOUT_MILLIS = 33000;

const unsigned = ApiExecutorNoAuth.apiRequest;
const signed: PlainSend = (request, debugSource) =>
  AppTokensManager.apiRequestWithAuthImpl(unsigned, request, debugSource);

const requestBy =
  (send: PlainSend) =>
  async <Result>(label: string, request: HttpRequest, decode: Decode<Result>) => {
    let response: HttpResponse | undefined;
    try {
      response = await send(request, label);
      return decode(response);
    } catch (failure) {
      const error = response ? markUnanswered(ErrorHelper.quarnExceptionFromAnyError(failure)) : failure;
      ErrorHelper.logIfMalformedReply(error);
      if (error instanceof QuarnException && error.debug_error_source !== label) {
        error.debug_error_source = error.debug_error_source ? `${label} / ${error.debug_error_source}` : label;
      }
      throw error;
    }
  };

const operationBy =
  (send: PlainSend) =>
  <Result>(url: string, label: string, operation: { readonly header: object }, decode: Decode<Result>) => {
    const request: HttpRequest = {
      method: 'POST',
      url,
      timeout: OPERATION_TIMEOUT_MILLIS,
      headers: { 'content-type': 'application/json' },
      params: operation.header,
      data: operation,
    };
    return requestBy(send)(`protocol[${label}]`, request, decode);
  };

async function signIn(grant: HttpRequest, kind: 'account_login' | 'social_login', name: string) {
  const session = new SessionGuard();
  AppTokensManager.resetAuthTokens();
  const { data } = await unsigned(grant, kind);
  session.assertCurrent();
  AppTokensManager.apiExecutorTokensHelper.installAuthTokensResponse(
    AuthTokensResponse.decode(data),
    `${kind}__${name}`,
  );
}

/** Core server calls that do not use the message protocol: sign-in grants, REST requests and sports-book operations. */
export class ApiCore {
  static readonly apiRequestWrapper = requestBy(signed);
  static readonly api_request_wrapper_no_auth = requestBy(unsigned);
  static readonly api_alt_x_request_wrapper = operationBy(signed);
  static readonly api_public_x_request_wrapper = operationBy(unsigned);

  static async accountSignIn(username: string, password: string) {
    try {
      await signIn(passwordGrant(username, password), 'account_login', username);
    } catch (error) {
      if (!QuarnException.isOfCode(error, QuarnException.ERROR_11090__ACCOUNT_LOGIN__BAD_CREDENTIALS)) throw error;
      throw new QuarnException(
        QuarnException.ERROR_2001__LOGIN_ERROR__BAD_CREDENTIALS,
        'bad credentials',
        error.debug_error_source,
      );
    }
  }

  static socialSignIn(backend: string, token: string, details: string) {
    return signIn(conversionGrant(backend, token, details), 'social_login', backend);
  }
}
