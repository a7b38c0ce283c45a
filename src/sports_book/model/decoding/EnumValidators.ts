import {
  ConflictType,
  PickSelectionState,
  PickType,
  UIConstants,
  type CurrencyMode,
} from '@/common/codes/AppEnumerations';

import type { Path } from './Path';
import { type Decoder } from './record';
import { refuse, ValidationUtils as Check, type CodeTable } from './ValidationUtils';

/** The servers send "any" as 0 or as 9999. */
type AnyCode = 0 | 9999;

const unexpected = (typeName: string, code: number, path: Path) => refuse(`unexpected ${typeName} [${code}] [${path}]`);

const memberOf = <Code extends number>(codes: CodeTable<Code>, typeName: string, code: number, path: Path) =>
  code in codes ? (code as Code) : unexpected(typeName, code, path);

const codeOrAny =
  <Code extends number>(codes: CodeTable<Code>, typeName: string): Decoder<Code | null, Code | AnyCode> =>
  (data, path) => {
    const code = Check.assertPositiveIntegerOrZero(data, path);
    return code === 0 || code === 9999 ? null : memberOf(codes, typeName, code, path);
  };

/** Validators for codes with special rules. Every other code is checked against its enum by `codeOf`. */
export class EnumValidators {
  /** The server may also send 0 for "pending". */
  static readonly validatePickSelectionState: Decoder<PickSelectionState, PickSelectionState | 0> = (data, path) => {
    const code = Check.assertPositiveIntegerOrZero(data, path) || PickSelectionState.CONST_501_PENDING;
    return memberOf(PickSelectionState, 'TPickSelectionState', code, path);
  };

  static readonly validatePickTypeOrNull = codeOrAny(PickType, 'TPickType');

  static validatePickCurrency(data: unknown, path: Path): CurrencyMode {
    const code = Check.assertPositiveInteger(data, path);
    const isCurrency = code === UIConstants.CONST__331__CASH || code === UIConstants.CONST__333__QUARN_COINS;
    return isCurrency ? code : unexpected('TPickCurrency', code, path);
  }

  static readonly validateConflictTypeOrNull = codeOrAny(ConflictType, 'TConflictType');
}
