import { SocialAccessLevel, SocialPrivacyLevel, SocialUserType } from '@/common/codes/SocialEnumerations';
import { converted, type Decoder, nullIfFalsy } from '@/model/decoding/record';
import { asText, type CodeTable, refuse, ValidationUtils as Check } from '@/model/decoding/ValidationUtils';

export enum IQSMUserStatsInfoCardScoreSize {
  small = 'small',
  large = 'large',
}

const levelOf =
  <Code extends number>(codes: CodeTable<Code>): Decoder<Code, Code> =>
  (data, path) =>
    Check.validateEnum(codes, Check.assertPositiveInteger(data, path), path);

/** Nothing is converted or trimmed: "7131" is not 7131. */
const exactlyOneOf =
  <Value>(values: readonly Value[]): Decoder<Value, Value> =>
  (data, path) =>
    values.find((value) => value === data) ?? refuse(`validateEnum unexpected [${asText(data)}] [${path}]`);

export const validate_SocialAccessLevel = levelOf(SocialAccessLevel);
export const validate_SocialPrivacyLevel = levelOf(SocialPrivacyLevel);
export const validate_StatsScoreSize = exactlyOneOf(Object.values(IQSMUserStatsInfoCardScoreSize));
export const validate_UserType = exactlyOneOf(Object.values(SocialUserType).filter((code) => typeof code === 'number'));

/** Absent, null, false, 0 and the empty string leave the field without a value. */
export const optional = <T, Wire>(decode: Decoder<T, Wire>) =>
  converted(nullIfFalsy(decode), (read) => read ?? undefined);
