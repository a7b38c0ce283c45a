import type { Path } from './Path';

declare const wire: unique symbol;

/** Turns one value of a reply into what the record holds, or raises 6001. `Wire` is what a server sends for it. */
export interface Decoder<T, Wire = unknown> {
  (data: unknown, path: Path): T;
  /** Exists for the compiler only. */
  readonly [wire]?: { readonly type: Wire };
}

export type AnyDecoder = Decoder<unknown>;

/**
 * What a server sends to a decoder: `WireOf<typeof AdapterEvent.decode>`.
 * A plain check takes what it returns, and nothing at all where it may return null.
 */
export type WireOf<D> = D extends AnyDecoder
  ? typeof wire extends keyof D
    ? NonNullable<D[typeof wire]>['type']
    : ReturnType<D> | (null extends ReturnType<D> ? undefined : never)
  : never;
