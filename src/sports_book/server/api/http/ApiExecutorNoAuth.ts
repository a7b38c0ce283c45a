/*
 * Sends a request to the core server with no authorization of its own, counts it, and converts
 * failures. `apiRequest` wraps `exchange`, which picks the base URL from the request path and
 * applies the faults chosen for the current profile. Callers get either the response or a
 * `QuarnException`.
 */
import { AppUtilsCore } from '@/common/AppUtilsCore';
import { QuarnException } from '@/common/errors/QuarnException';
import { AppProfileUtils } from '@/server/api/AppProfileUtils';
import { CoreApiUrlManager } from '@/server/api/CoreApiUrlManager';
import { ErrorHelper } from '@/server/api/ErrorHelper';
import { randomFaults } from '@/server/api/profiles/InjectedFaults';
import { StatsNetwork } from '@/server/api/StatsNetwork';
import { markUnanswered } from '@/server/api/unanswered';

import { HttpClient, type HttpRequest, type PlainSend } from './HttpClient';

async function exchange(request: HttpRequest) {
  const isPublic = request.url.includes('sports_book_public/');
  const baseUrl = CoreApiUrlManager.getBaseUrl(AppProfileUtils.coreServerBaseUrl, isPublic);
  const faults = randomFaults(AppProfileUtils.current);
  if (faults.delay > 0) await AppUtilsCore.sleep(faults.delay);
  const url = faults.networkError ? `/dummy_injected_error${request.url}` : request.url;
  const response = await HttpClient.send(baseUrl, { ...request, url });
  // Thrown after the real response has arrived, so the server may have carried out the request.
  // The mark tells callers that the outcome is unknown.
  if (faults.postResponseError)
    throw markUnanswered(
      new QuarnException(QuarnException.ERROR_1009__DUMMY_NETWORK_ERROR, 'dummy network error on response'),
    );
  return response;
}

/** Sends OAuth grants, REST requests and sports-book operations to the core server. */
export class ApiExecutorNoAuth {
  static readonly apiRequest: PlainSend = async (request, debugSource) => {
    StatsNetwork.on_request_enter(request.url);
    try {
      return await exchange(request);
    } catch (failure) {
      const error = ErrorHelper.apiErrorToQuarnException(failure, debugSource);
      // The failure is converted first, because this check and the callers work with the mapped
      // error.
      StatsNetwork.on_request_error(QuarnException.isNetworkError(error));
      throw error;
    }
  };
}
