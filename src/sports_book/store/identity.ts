import { isEqual } from 'es-toolkit/predicate';

// Screens draw again when an object is not the one it was. These give back the held one whenever it will do.

export function patch<T extends object>(held: T, fields: Partial<T>): T {
  for (const name in fields) {
    if (fields[name] !== held[name]) return { ...held, ...fields };
  }
  return held;
}

/**
 * Compares two records of one table. The library's `isEqual` takes several times as long to find out what it is given;
 * here it sees only the lists and sets among the fields, and only when all else is the same.
 */
export function haveEqualFields<T extends object>(one: T, other: T) {
  for (const name in one) {
    if (typeof one[name] !== 'object' && one[name] !== other[name]) return false;
  }
  for (const name in one) {
    if (typeof one[name] === 'object' && !isEqual(one[name], other[name])) return false;
  }
  return true;
}

export const keepIfEqual = <T>(held: T, next: T): T => (isEqual(held, next) ? held : next);

export const haveSameItems = <T>(one: readonly T[], other: readonly T[]) =>
  one.length === other.length && one.every((item, index) => item === other[index]);

export const keepIfSameItems = <T>(held: readonly T[], next: readonly T[]) => (haveSameItems(held, next) ? held : next);
