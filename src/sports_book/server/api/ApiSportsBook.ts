import { SportsBookResponse } from '@/model/protocol/SportsBookResponse';

import { ApiCore } from './ApiCore';
import { SportsBookOperationFactory } from './SportsBookOperationFactory';
import type { SportsBookRequest } from './SportsBookRequestFactory';

const sender =
  (send: typeof ApiCore.api_alt_x_request_wrapper, path: string) => (request: SportsBookRequest, label?: string) => {
    const operation = SportsBookOperationFactory.debug_info(request);
    return send(path, label ? `${label}/${operation}` : operation, request, SportsBookResponse.from_server_response);
  };

/** Sends a sports-book operation. A rejected operation does not throw: its reply has an `operationError`. */
export class ApiSportsBook {
  static readonly sendPublicRequest = sender(ApiCore.api_public_x_request_wrapper, '/api/v1/sports_book_public/');
  /** Also allowed for an account whose profile is not complete yet. */
  static readonly sendPossiblyPartialProfileRequest = sender(
    ApiCore.api_alt_x_request_wrapper,
    '/api/v1/sports_book_check/',
  );
  static readonly sendPrivateRequest = sender(ApiCore.api_alt_x_request_wrapper, '/api/v1/sports_book/');
}
