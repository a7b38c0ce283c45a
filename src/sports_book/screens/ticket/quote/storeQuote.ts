import { CoreUpdateSGPCoeffSuccessAction } from '@/store/actions/cart';

/** 0 means no quote. Either way, no further quote is due after this. */
export const storeQuote = (coeff: number, hasChangedOnSubmit = false) =>
  CoreUpdateSGPCoeffSuccessAction.dispatchUpdateSGPCoeffSuccess({ coeff, hasChangedOnSubmit });
