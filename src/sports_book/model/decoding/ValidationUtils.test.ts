import { BundleOfferSkin } from '@/common/codes/ServerEnumerations';

import { EnumValidators } from './EnumValidators';
import { codeOf } from './record';
import { ValidationUtils } from './ValidationUtils';

const checks = {
  text: ValidationUtils.assertNonEmptyString,
  optionalText: ValidationUtils.assertOptionalString,
  integer: ValidationUtils.assertAnyInteger,
  positive: ValidationUtils.assertPositiveInteger,
  positiveOrZero: ValidationUtils.assertPositiveIntegerOrZero,
  positiveOrNull: ValidationUtils.assertPositiveIntegerOrNull,
  floatOrNull: ValidationUtils.assertPositiveFloatOrNull,
  boolean: ValidationUtils.assertBoolean,
  map: ValidationUtils.assertNoNNullMap,
  array: ValidationUtils.assertNonNullArray,
  skin: codeOf(BundleOfferSkin),
  pickState: EnumValidators.validatePickSelectionState,
  pickTypeOrAny: EnumValidators.validatePickTypeOrNull,
  currency: EnumValidators.validatePickCurrency,
};
type Name = keyof typeof checks;

test.each<[Name, unknown, unknown]>([
  ['optionalText', '\u00a0ab\n', 'ab'],
  ['optionalText', [1, null, 'a'], '1,,a'],
  ['optionalText', { toString: 1 }, '[object Object]'],
  ['text', 12, '12'],
  ['integer', ' 42 ', 42],
  ['integer', '', 0],
  ['integer', true, 1],
  ['positiveOrZero', 0, 0],
  ['positiveOrNull', undefined, null],
  ['floatOrNull', 0.25, 0.25],
  ['skin', -1, -1],
  ['skin', '801', 801],
  ['pickState', 0, 501],
  ['pickTypeOrAny', 9999, null],
  ['pickTypeOrAny', 0, null],
  ['pickTypeOrAny', 83, 83],
  ['currency', 331, 331],
])('%s reads %j as %j', (name, wire, read) => {
  expect(checks[name](wire, 'p')).toBe(read);
});

test.each<[Name, unknown, string]>([
  ['optionalText', null, 'assert_non_null_data - (detected null) [null] for [p]'],
  ['boolean', undefined, 'assert_non_null_data - (detected undefined) [undefined] for [p]'],
  ['text', '   ', 'assert_non_empty_string - (data.length == 0) [   ] for [p]'],
  ['integer', '12a', 'common_assert_integer - (isNaN(data)) [12a] for [p]'],
  ['integer', 'Infinity', 'common_assert_integer - (isNaN(data)) [Infinity] for [p]'],
  ['integer', [], 'common_assert_integer - (isNaN(data)) [] for [p]'],
  ['positive', -4.5, 'common_assert_integer - (Math.floor(data) != data) [-4.5] for [p]'],
  ['positive', 0, 'assert_positive_integer - (data <= 0) [0] for [p]'],
  ['positiveOrZero', ' -3', 'assert_positive_integer_or_zero - (data < 0) [ -3] for [p]'],
  ['positiveOrNull', 0, 'assert_positive_integer_or_null - (data <= 0) [0] for [p]'],
  ['floatOrNull', 'x', 'common_assert_float - (isNaN(data)) [x] for [p]'],
  ['floatOrNull', -0.5, 'assert_positive_float_or_zero - (data < 0) [-0.5] for [p]'],
  ['boolean', 1, 'assert_boolean - (non boolean data) [1] for [p]'],
  ['map', 'a', 'assert_non_null_map- (data !== Object(data)) [a] for [p]'],
  ['array', {}, 'assert_non_null_array - (!Array.isArray(data)) [[object Object]] for [p]'],
  ['skin', ' 7', 'unexpected [7] [p]'],
  ['skin', 'CONST_DEFAULT_SKIN', 'common_assert_integer - (isNaN(data)) [CONST_DEFAULT_SKIN] for [p]'],
  ['pickState', 500, 'unexpected TPickSelectionState [500] [p]'],
  ['pickTypeOrAny', 85, 'unexpected TPickType [85] [p]'],
  ['pickTypeOrAny', null, 'assert_non_null_data - (detected null) [null] for [p]'],
  ['currency', 332, 'unexpected TPickCurrency [332] [p]'],
])('%s rejects %j', (name, wire, error_message) => {
  expect(() => checks[name](wire, 'p')).toThrow(expect.objectContaining({ error_code: 6001, error_message }));
});
