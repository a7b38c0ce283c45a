import type { Path } from './Path';

declare const wire: unique symbol;

/** Decodes one value of a reply, or throws error 6001. `Wire` is the type that the server sends. */
export interface Decoder<T, Wire = unknown> {
  (data: unknown, path: Path): T;
  /** Type-level only; never set at run time. */
  readonly [wire]?: { readonly type: Wire };
}

export type AnyDecoder = Decoder<unknown>;

/**
 * A decoder's wire type: `WireOf<typeof AdapterEvent.decode>`.
 * For a plain check it is the return type, plus undefined if the check can return null.
 */
export type WireOf<D> = D extends AnyDecoder
  ? typeof wire extends keyof D
    ? NonNullable<D[typeof wire]>['type']
    : ReturnType<D> | (null extends ReturnType<D> ? undefined : never)
  : never;
