import { listOf, nullable, record, withDefault } from '@/model/decoding/record';
import { ValidationUtils as Check } from '@/model/decoding/ValidationUtils';

import { AdapterAvatarBackgroundGradient } from './users';

export class AdapterQSMSocialConfig {
  static readonly decode = record({
    config_version: Check.assertPositiveIntegerOrZero,
    score_icon: Check.assertNonEmptyString,
    hit_rate_icon: Check.assertNonEmptyString,
    supported_emojis: withDefault(listOf(Check.assertNonEmptyString), []),
    rpm_bg_gradients: listOf(AdapterAvatarBackgroundGradient.decode),
    enable_pick_reactions: Check.assertBoolean,
    /** A full URL, or empty when the chat token is requested from the usual endpoint. */
    chat_token_endpoint: Check.assertOptionalString,
  });
}
export interface SocialConfig extends ReturnType<typeof AdapterQSMSocialConfig.decode> {}

/** What the social server may attach to any reply. */
export class AdapterQSMProtocolResponseSlots {
  static readonly decode = record({ social_config: nullable(AdapterQSMSocialConfig.decode) });
}
export interface SocialSlots extends ReturnType<typeof AdapterQSMProtocolResponseSlots.decode> {}
