import { DataBIFResponse } from '@/model/protocol/DataBIFResponse';
import type { SportsBookResponse } from '@/model/protocol/SportsBookResponse';
import { CoreSetTicketProcessingStateAction } from '@/store/actions/cart';
import { CoreStateAction } from '@/store/actions/serverState';

import type { SessionGuard } from './SessionGuard';

/** Stores a reply, also that of a refused operation, and then raises the refusal. */
export function keepReply(reply: SportsBookResponse, session: SessionGuard) {
  if (session.isCurrent) {
    CoreStateAction.dispatchUpdateCoreState(reply);
    if (reply.operationError) CoreSetTicketProcessingStateAction.dispatchSetTicketProcessingState(false);
  }
  if (reply.operationError) throw reply.operationError;
}

/** Makes the operation's result of one field of its reply, which must be there. */
export const extract =
  <Field extends keyof SportsBookResponse>(field: Field) =>
  (reply: SportsBookResponse) => {
    const data = reply[field];
    if (data === null || data === undefined) throw new Error(`unexpected (sreponse.${field} == null)`);
    return DataBIFResponse.create_for_data(data);
  };
