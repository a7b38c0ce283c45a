export type Fault = {
  /** Matched against "METHOD /path body", e.g. "Place_Pick" or "grant_type=refresh_token". Default: every request. */
  readonly on?: string | RegExp;
  /** How many requests it affects; 1 by default. `Infinity` lasts until `clear`. */
  readonly times?: number;
} & (
  | { readonly kind: 'delay' | 'delayedReply'; readonly millis: number }
  /** The connection drops before the server receives the request, or after it has handled it. */
  | { readonly kind: 'lostRequest' | 'lostReply' }
  /** The protocol's own error. The code is the one that the app sees: 30000 and above for an older operation. */
  | { readonly kind: 'error'; readonly code: number; readonly message?: string }
  | { readonly kind: 'httpStatus'; readonly status: number }
  /** The request's access token expires just before the request is handled. */
  | { readonly kind: 'expiredToken' }
);

/** Thrown to an in-process caller when a fault drops the connection. */
export class ConnectionLost extends Error {}

/** The faults that tests have injected. A request gets the oldest one that matches it. */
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
