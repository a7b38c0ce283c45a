import { PlacePicksOperationStatus } from '@/common/codes/AppEnumerations';
import { CoreUpdateSGPCoeffSuccessAction } from '@/store/actions/cart';

interface PlacePickStatus {
  readonly status: PlacePicksOperationStatus;
  readonly required_confirmed_server_quote_coeff: number;
}

/** The odds that the server names for an SGP+ ticket, in its answer to a submit or to a request for them. */
export const quoteIn = (answer: PlacePickStatus | null | undefined) =>
  answer?.status === PlacePicksOperationStatus.CONST_8302_REQUIRES_CONFIRMATION_FOR_SERVER_QUOTE_COEFF
    ? answer.required_confirmed_server_quote_coeff
    : null;

/** 0 stands for none. Either way, no further quote is due after this. */
export const storeQuote = (coeff: number, hasChangedOnSubmit = false) =>
  CoreUpdateSGPCoeffSuccessAction.dispatchUpdateSGPCoeffSuccess({ coeff, hasChangedOnSubmit });
