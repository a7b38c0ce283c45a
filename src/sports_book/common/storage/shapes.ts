import { isObject } from '@/common/isObject';

// Type guards for stored JSON.
type Shape<T> = (value: unknown) => value is T;

const isRecord = (value: unknown): value is Readonly<Record<string, unknown>> =>
  isObject(value) && !Array.isArray(value);

export const isNumber = (value: unknown) => typeof value === 'number';
export const isText = (value: unknown) => typeof value === 'string';

export const isListOf =
  <T>(isItem: Shape<T>) =>
  (value: unknown): value is readonly T[] =>
    Array.isArray(value) && value.every(isItem);

export const isMapOf =
  <T>(isItem: Shape<T>) =>
  (value: unknown): value is Readonly<Record<string, T>> =>
    isRecord(value) && Object.values(value).every(isItem);

export const hasFields =
  <T>(fields: { readonly [Name in keyof T]: Shape<T[Name]> }) =>
  (value: unknown): value is T =>
    isRecord(value) && Object.entries<Shape<unknown>>(fields).every(([name, fits]) => fits(value[name]));
