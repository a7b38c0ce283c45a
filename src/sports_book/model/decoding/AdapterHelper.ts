import type { Decoder } from './Decoder';
import { placeInList, placeInRecord, type Path } from './Path';
import { asText, refuse, ValidationUtils as Check } from './ValidationUtils';

type ByType<T> = Readonly<Record<string, Decoder<T>>>;

/** Decodes the lists and maps of a reply. Decoder tables use most of these through `record.ts`. */
export class AdapterHelper {
  static nullOrDecode<T>(decode: Decoder<T>, data: unknown, path: Path): T | null {
    return data === undefined || data === null ? null : decode(data, path);
  }

  static nullOrDecodeArray<T>(decode: Decoder<T>, data: unknown, path: Path): readonly T[] | null {
    return AdapterHelper.nullOrDecode((items, place) => AdapterHelper.decodeArray(decode, items, place), data, path);
  }

  static decodeArray<T>(decode: Decoder<T>, data: unknown, path: Path): readonly T[] {
    const items = Check.assertNonNullArray(data, path);
    const place = placeInList(path);
    const read: T[] = [];
    for (let index = 0; index < items.length; index++) {
      place.key = index;
      read[index] = decode(items[index], place);
    }
    return read;
  }

  static decodeArrayOfIntegers(data: unknown, path: Path): readonly number[] {
    return AdapterHelper.decodeArray(Check.assertAnyInteger, data, path);
  }

  static decodeArrayOfStrings(data: unknown, path: Path): readonly string[] {
    return AdapterHelper.decodeArray(Check.assertNonEmptyString, data, path);
  }

  /** Each item's `type`, exactly as sent, chooses its decoder. */
  static decodeArrayWithTypedItems<T>(decoders: ByType<T>, data: unknown, path: Path): readonly T[] {
    const place = placeInList(path);
    return Check.assertNonNullArray(data, path).map((item, index) => {
      place.key = index;
      const type = asText(Check.assertNoNNullMap(item, place).type);
      const decode = Object.hasOwn(decoders, type) ? decoders[type] : undefined;
      if (!decode) {
        refuse(`decode_array_with_typed_items - unknown item type [${type}] at index [${index}] for [${path}]`);
      }
      return decode(item, place);
    });
  }

  static decodeMapWithArrayWithTypedItems<T>(decoders: ByType<T>, data: unknown, path: Path) {
    return AdapterHelper.decodeStringMap(
      (items, place) => AdapterHelper.decodeArrayWithTypedItems(decoders, items, place),
      data,
      path,
    );
  }

  static decodeStringMap<T>(
    decode: Decoder<T>,
    data: unknown,
    path: Path,
    keysInBrackets = true,
  ): Readonly<Record<string, T>> {
    const place = keysInBrackets ? placeInList(path) : placeInRecord(path);
    return Object.fromEntries(
      Object.entries(Check.assertNoNNullMap(data, path)).map(([key, value]) => {
        place.key = key;
        return [key, decode(value, place)];
      }),
    );
  }
}
