import { nullIfFalsy, record } from '@/model/decoding/record';
import { ValidationUtils as Check } from '@/model/decoding/ValidationUtils';

export class AdapterSBCasinoPromotion {
  static readonly decode = nullIfFalsy(
    record({
      button_text: Check.assertOptionalString,
      button_url: Check.assertOptionalString,
      first_slide_first_text: Check.assertOptionalString,
      first_slide_second_text: Check.assertOptionalString,
      first_slide_third_text: Check.assertOptionalString,
      first_slide_image_url: Check.assertOptionalString,
      second_slide_first_text: Check.assertOptionalString,
      second_slide_second_text: Check.assertOptionalString,
      second_slide_third_text: Check.assertOptionalString,
      second_slide_image_url: Check.assertOptionalString,
      casino_follow_up_modal_first_text: Check.assertOptionalString,
      casino_follow_up_modal_second_text: Check.assertOptionalString,
      casino_follow_up_modal_third_text: Check.assertOptionalString,
    }),
  );
}

export interface Data__SB_CasinoPromotion extends NonNullable<ReturnType<typeof AdapterSBCasinoPromotion.decode>> {}
