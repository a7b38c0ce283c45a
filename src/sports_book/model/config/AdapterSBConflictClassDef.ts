import { AdapterHelper } from '@/model/decoding/AdapterHelper';
import { listOf, nullIfFalsy, record } from '@/model/decoding/record';
import { ValidationUtils as Check } from '@/model/decoding/ValidationUtils';

export class AdapterSBConflictMarketClassDef {
  static readonly decode = record({
    code: Check.assertPositiveInteger,
    /** Above 0 a main tab of the event screen, below -1 a sub-filter. */
    tab_pos: Check.assertAnyInteger,
    tab_name: Check.assertNonEmptyString,
    /** The sub-filters offered under this tab. */
    market_class_codes: nullIfFalsy(AdapterHelper.decodeArrayOfIntegers),
  });
}

export interface Data__SB_ConflictMarketClassDef extends ReturnType<typeof AdapterSBConflictMarketClassDef.decode> {}

/** The market tabs of all events with this `conflict_class_code`. */
export class AdapterSBConflictClassDef {
  static readonly decode = record({
    code: Check.assertPositiveInteger,
    market_classes: listOf(AdapterSBConflictMarketClassDef.decode),
  });
}

export interface Data__SB_ConflictClassDef extends ReturnType<typeof AdapterSBConflictClassDef.decode> {}
