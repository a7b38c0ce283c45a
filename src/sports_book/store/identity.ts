import { isEqual } from 'es-toolkit/predicate';

// These return the previous object when nothing changed, so subscribers do not re-render.

export function patch<T extends object>(previous: T, fields: Partial<T>): T {
  for (const name in fields) {
    if (fields[name] !== previous[name]) return { ...previous, ...fields };
  }
  return previous;
}

/**
 * Compares two records of the same type, several times faster than `isEqual`, which spends its time on type checks.
 * `isEqual` runs only on the object fields (lists and sets), and only when all primitive fields match.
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

export const keepIfEqual = <T>(previous: T, next: T): T => (isEqual(previous, next) ? previous : next);

export const haveSameItems = <T>(one: readonly T[], other: readonly T[]) =>
  one.length === other.length && one.every((item, index) => item === other[index]);

export const keepIfSameItems = <T>(previous: readonly T[], next: readonly T[]) =>
  haveSameItems(previous, next) ? previous : next;
