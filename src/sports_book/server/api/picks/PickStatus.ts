import { PlacePicksOperationStatus } from '@/common/codes/AppEnumerations';

/** The server's verdict on a submit or a quote request, in the fields that both protocols share. */
export interface PickStatus {
  readonly status: number;
  readonly required_resubmit_delay_millis: number;
  readonly required_confirmed_server_quote_coeff: number;
}

/** How long to wait before the same request is sent again; null unless the server asks for that. */
export const resubmitDelayIn = (answer: PickStatus | null | undefined) =>
  answer?.status === PlacePicksOperationStatus.CONST_8301_REQUIRES_DELAYED_RESUBMIT
    ? answer.required_resubmit_delay_millis
    : null;

/** The odds that the server quotes for an SGP+ ticket, or null. */
export const quoteIn = (answer: PickStatus | null | undefined) =>
  answer?.status === PlacePicksOperationStatus.CONST_8302_REQUIRES_CONFIRMATION_FOR_SERVER_QUOTE_COEFF
    ? answer.required_confirmed_server_quote_coeff
    : null;
