import { pick } from 'es-toolkit/object';

import { json, type Reply, text } from './Route';

export type Damage = (reply: Reply) => Reply;

/** What operations send beside their result. */
const STATE_DATA_SETS = ['config', 'profile', 'x_delta_profile'];

/** Ways to damage a reply of the core server. Those that remove a result leave a refusal as it is. */
export const damages = {
  gatewayTimeout: () => text('Gateway Timeout', 504),
  truncated: (reply) => ({ ...reply, body: reply.body.slice(0, reply.body.length / 2) }),
  withoutResult(reply) {
    if (reply.status !== 200) return reply;
    const body = JSON.parse(String(reply.body));
    // Slots alone would count as the result of a message that has no fields.
    if (body.result?.response) Object.assign(body, { result: {}, x_slots: null });
    if (body.response?.operation_result.code === 1000) body.response.data = pick(body.response.data, STATE_DATA_SETS);
    return json(body);
  },
  withoutPicks: (reply) =>
    reply.status === 200 ? json(JSON.parse(String(reply.body), (key, value) => (key === 'picks' ? [] : value))) : reply,
} satisfies Record<string, Damage>;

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
  /** The server handles the request, and its reply is changed on the way back. */
  | { readonly kind: 'damagedReply'; readonly damage: Damage }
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
