import { PlacePicksOperationStatus } from '@/common/codes/AppEnumerations';
import { CoreUpdateSGPCoeffSuccessAction } from '@/store/actions/cart';

interface PlacePickStatus {
  readonly status: PlacePicksOperationStatus;
  readonly required_confirmed_server_quote_coeff: number;
}

/** The odds that the server quotes for an SGP+ ticket, in its reply to a submit or to a quote request. */
export const quoteIn = (answer: PlacePickStatus | null | undefined) =>
  answer?.status === PlacePicksOperationStatus.CONST_8302_REQUIRES_CONFIRMATION_FOR_SERVER_QUOTE_COEFF
    ? answer.required_confirmed_server_quote_coeff
    : null;

/** 0 means no quote. Either way, no further quote is due after this. */
export const storeQuote = (coeff: number, hasChangedOnSubmit = false) =>
  CoreUpdateSGPCoeffSuccessAction.dispatchUpdateSGPCoeffSuccess({ coeff, hasChangedOnSubmit });
