import { QuarnException } from '@/common/errors/QuarnException';

import type { Path } from './Path';

/** Throws, which rejects the whole reply or frame being decoded. */
export function refuse(message: string): never {
  throw new QuarnException(QuarnException.ERROR_6001__COMMON_VALIDATION_ERROR, message);
}

/** Like `String(data)`, but never calls a method on the value, since the sender controls its properties. */
export function asText(data: unknown): string {
  if (Array.isArray(data)) return data.map((item) => asText(item ?? '')).join(',');
  return typeof data === 'object' && data !== null ? '[object Object]' : String(data);
}

/** The message is logged, so it does not quote records that arrived as JSON text: they may hold a gift card's number. */
function fail(test: string, data: unknown, path: Path): never {
  const text = asText(data);
  refuse(`${test} [${text.includes('{') ? 'JSON text' : text}] for [${path}]`);
}

function readNumber(test: string, data: unknown, path: Path): number {
  const number = typeof ValidationUtils.assertNonNullData(data, path) === 'object' ? NaN : Number(data);
  if (!Number.isFinite(number)) fail(`${test} - (isNaN(data))`, data, path);
  return number;
}

/**
 * Field validators. Each returns the decoded value or throws error 6001.
 * Those that run thousands of times per live frame start with a fast path for valid values.
 */
export class ValidationUtils {
  static assertNonNullData(data: unknown, path: Path): NonNullable<unknown> {
    if (data === undefined) fail('assert_non_null_data - (detected undefined)', data, path);
    if (data === null) fail('assert_non_null_data - (detected null)', data, path);
    return data;
  }

  static assertNoNNullMap(data: unknown, path: Path): Readonly<Record<string, unknown>> {
    ValidationUtils.assertNonNullData(data, path);
    if (typeof data !== 'object') fail('assert_non_null_map- (data !== Object(data))', data, path);
    return data as Record<string, unknown>;
  }

  static assertNonNullArray(data: unknown, path: Path): readonly unknown[] {
    if (Array.isArray(data)) return data;
    ValidationUtils.assertNonNullData(data, path);
    fail('assert_non_null_array - (!Array.isArray(data))', data, path);
  }

  /** The string is required but may be empty. */
  static assertOptionalString(data: unknown, path: Path): string {
    if (typeof data === 'string') return data && data.trim();
    return asText(ValidationUtils.assertNonNullData(data, path)).trim();
  }

  static assertNonEmptyString(data: unknown, path: Path): string {
    const text = typeof data === 'string' ? data.trim() : ValidationUtils.assertOptionalString(data, path);
    if (text === '') fail('assert_non_empty_string - (data.length == 0)', data, path);
    return text;
  }

  static assertAnyInteger(data: unknown, path: Path): number {
    if (typeof data === 'number' && data % 1 === 0) return data;
    const number = readNumber('common_assert_integer', data, path);
    if (Math.floor(number) !== number) fail('common_assert_integer - (Math.floor(data) != data)', data, path);
    return number;
  }

  static assertPositiveInteger(data: unknown, path: Path): number {
    if (typeof data === 'number' && data > 0 && data % 1 === 0) return data;
    const number = ValidationUtils.assertAnyInteger(data, path);
    if (number <= 0) fail('assert_positive_integer - (data <= 0)', data, path);
    return number;
  }

  static assertPositiveIntegerOrZero(data: unknown, path: Path): number {
    if (typeof data === 'number' && data >= 0 && data % 1 === 0) return data;
    const number = ValidationUtils.assertAnyInteger(data, path);
    if (number < 0) fail('assert_positive_integer_or_zero - (data < 0)', data, path);
    return number;
  }

  static assertPositiveIntegerOrNull(data: unknown, path: Path): number | null {
    if (data === undefined || data === null) return null;
    const number = ValidationUtils.assertAnyInteger(data, path);
    if (number <= 0) fail('assert_positive_integer_or_null - (data <= 0)', data, path);
    return number;
  }

  static assertPositiveFloatOrNull(data: unknown, path: Path): number | null {
    if (data === undefined || data === null) return null;
    const number = readNumber('common_assert_float', data, path);
    if (number < 0) fail('assert_positive_float_or_zero - (data < 0)', data, path);
    return number;
  }

  /** Validates nothing: the type describes what the servers send, and such a field never fails a reply. */
  static assertOptionalInteger(data: unknown, _path: Path): number | null | undefined {
    return data as number | null | undefined;
  }

  static assertBoolean(data: unknown, path: Path): boolean {
    if (typeof data === 'boolean') return data;
    ValidationUtils.assertNonNullData(data, path);
    fail('assert_boolean - (non boolean data)', data, path);
  }

  static validateEnum<Code extends number>(codes: CodeTable<Code>, data: unknown, path: Path): Code {
    const number = ValidationUtils.assertAnyInteger(data, path);
    if (!(number in codes)) refuse(`unexpected [${number}] [${path}]`);
    return number as Code;
  }
}

export type CodeTable<Code extends number> = Readonly<Record<string, string | Code>>;
