import { BARE_KEYS } from '@/model/decoding/Path';
import { from, record, type WireOf } from '@/model/decoding/record';
import { ValidationUtils as Check } from '@/model/decoding/ValidationUtils';

const tokens = record({
  accessToken: from('access_token', Check.assertNonEmptyString),
  refreshToken: from('refresh_token', Check.assertNonEmptyString),
  tokenType: from('token_type', Check.assertNonEmptyString),
  scope: Check.assertNonEmptyString,
  expiresIn: from('expires_in', Check.assertPositiveInteger),
});

export interface AuthTokens extends ReturnType<typeof tokens> {}
export type WireAuthTokens = WireOf<typeof tokens>;

export class AuthTokensResponse {
  static decode(data: unknown): AuthTokens {
    return tokens(Check.assertNonNullData(data, 'jsonData'), BARE_KEYS);
  }
}
