import { DataBIFResponse } from '@/model/protocol/DataBIFResponse';
import type { SportsBookResponse } from '@/model/protocol/SportsBookResponse';
import { CoreStateAction } from '@/store/actions/serverState';

import type { SessionGuard } from './SessionGuard';
import { MissingResultError } from './unanswered';

/** Stores the reply, even for a rejected operation, and then throws its `operationError` if it has one. */
export function storeReplyOrThrow(reply: SportsBookResponse, session: SessionGuard) {
  if (session.isCurrent) CoreStateAction.dispatchUpdateCoreState(reply);
  if (reply.operationError) throw reply.operationError;
}

/** Builds the operation's result from one field of its reply. Throws if the field is missing. */
export const extract =
  <Field extends keyof SportsBookResponse>(field: Field) =>
  (reply: SportsBookResponse) => {
    const data = reply[field];
    if (data === null || data === undefined) throw new MissingResultError(`unexpected (sreponse.${field} == null)`);
    return DataBIFResponse.create_for_data(data);
  };
