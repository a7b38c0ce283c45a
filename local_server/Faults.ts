export type Fault = {
  /** Tested against "METHOD /path body", as in "Place_Pick", "grant_type=refresh_token"; without it, every request. */
  readonly on?: string | RegExp;
  /** How many requests it hits: one, unless said otherwise. `Infinity` lasts until `clear`. */
  readonly times?: number;
} & (
  | { readonly kind: 'delay' | 'delayedReply'; readonly millis: number }
  /** The connection breaks before the server has heard the request, or after it has done what was asked. */
  | { readonly kind: 'lostRequest' | 'lostReply' }
  /** The protocol's own error. The code is the one that the app sees: 30000 and above for an older operation. */
  | { readonly kind: 'error'; readonly code: number; readonly message?: string }
  | { readonly kind: 'httpStatus'; readonly status: number }
  /** The access token that the request carries runs out just then. */
  | { readonly kind: 'expiredToken' }
);

/** What a caller in the same process gets in place of a reply. */
export class ConnectionLost extends Error {}

/** The faults that tests have asked for. A request meets the oldest that fits it. */
export class Faults {
  private waiting: { readonly fault: Fault; left: number }[] = [];

  add(fault: Fault) {
    this.waiting.push({ fault, left: fault.times ?? 1 });
  }

  clear() {
    this.waiting = [];
  }

  take(request: string): Fault | undefined {
    const entry = this.waiting.find(({ fault: { on = '' } }) =>
      typeof on === 'string' ? request.includes(on) : on.test(request),
    );
    if (entry && --entry.left <= 0) this.waiting.splice(this.waiting.indexOf(entry), 1);
    return entry?.fault;
  }
}
