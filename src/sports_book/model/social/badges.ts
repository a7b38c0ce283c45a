import { listOf, record } from '@/model/decoding/record';
import { ValidationUtils as Check } from '@/model/decoding/ValidationUtils';

import { optional } from './checks';

export class AdapterQSMBadgeResponse {
  static readonly decode = record({
    code: Check.assertNonEmptyString,
    count: Check.assertPositiveInteger,
    /** Null while the badge has not been won. */
    created_timestamp_utc: Check.assertPositiveIntegerOrNull,
    description: Check.assertOptionalString,
    name: Check.assertOptionalString,
    text: Check.assertOptionalString,
    image_url: Check.assertNonEmptyString,
    weight: Check.assertAnyInteger,
    /** The title of the badge's detail. */
    short: Check.assertNonEmptyString,
    arena_code: Check.assertNonEmptyString,
    /** The date line of the badge's detail. */
    details: Check.assertOptionalString,
  });
}
export interface Badge extends ReturnType<typeof AdapterQSMBadgeResponse.decode> {}

/** Explains the badges of one arena. */
export class AdapterUserProfileBadgeBanner {
  static readonly decode = record({
    arena_code: optional(Check.assertNonEmptyString),
    maximized_banners: listOf(
      record({
        icon_url: Check.assertNonEmptyString,
        text: Check.assertNonEmptyString,
        title: Check.assertNonEmptyString,
      }),
    ),
    maximized_text: Check.assertNonEmptyString,
    maximized_title: Check.assertNonEmptyString,
  });
}
export interface BadgeBanner extends ReturnType<typeof AdapterUserProfileBadgeBanner.decode> {}
