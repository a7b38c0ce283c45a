import { UnfinishedOrderStateCategory } from '@/common/AppEnumerations';

import { AdapterSlideGiftCardBrand } from './AdapterSlideGiftCardBrand';
import { codeOf, record } from './record';
import { ValidationUtils as Check } from './ValidationUtils';

/** A gift-card order that is under way or has failed. */
export class AdapterSBUnfinishedOrder {
  static readonly decode = record({
    id: Check.assertPositiveIntegerOrZero,
    created_stamp_sec_utc: Check.assertPositiveInteger,
    updated_stamp_sec_utc: Check.assertPositiveInteger,
    amount_denomination: Check.assertPositiveIntegerOrZero,
    state_category: codeOf(UnfinishedOrderStateCategory),
    state_code: Check.assertPositiveIntegerOrZero,
    brand: AdapterSlideGiftCardBrand.decode,
  });
}

export interface Data__SB_Unfinished_Order extends ReturnType<typeof AdapterSBUnfinishedOrder.decode> {}
