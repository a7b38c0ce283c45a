import { isEqual } from 'es-toolkit/predicate';

// Screens draw again when an object is not the one it was. These give back the held one whenever it will do.

export function patch<T extends object>(held: T, fields: Partial<T>): T {
  for (const name in fields) {
    if (fields[name] !== held[name]) return { ...held, ...fields };
  }
  return held;
}

export const keepIfEqual = <T>(held: T, next: T): T => (isEqual(held, next) ? held : next);

export const haveSameItems = <T>(one: readonly T[], other: readonly T[]) =>
  one.length === other.length && one.every((item, index) => item === other[index]);

export const keepIfSameItems = <T>(held: readonly T[], next: readonly T[]) => (haveSameItems(held, next) ? held : next);
