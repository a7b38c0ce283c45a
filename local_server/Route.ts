import type { Refusal } from './Refusal';
import type { World } from './World';

/** A request as a handler sees it, whether it came over a socket or from a test in the same process. */
export interface Request {
  readonly method: string;
  readonly url: URL;
  /** Keyed by lower-case name. */
  readonly headers: Readonly<Record<string, string | undefined>>;
  readonly body: string;
  /** The named segments of the route's pattern. */
  readonly path: Readonly<Record<string, string>>;
  /** Aborts when the client disconnects. */
  readonly hangUp: AbortSignal;
  /** An error injected by a test. The protocol replies with it, in its own format, and skips the handler. */
  readonly refusal?: Refusal;
}

export interface Reply {
  readonly status: number;
  readonly type: string;
  readonly body: string | Buffer;
}

/** The pattern is "METHOD /path". ":name" matches one segment; "*" matches any method or the rest of the path. */
export type Route = readonly [pattern: string, handle: (request: Request, world: World) => Reply | Promise<Reply>];

export const json = (body: unknown, status = 200): Reply => ({
  status,
  type: 'application/json',
  body: JSON.stringify(body),
});

export const text = (body: string, status = 200): Reply => ({ status, type: 'text/plain; charset=utf-8', body });

export const html = (content: string, status = 200): Reply => ({
  status,
  type: 'text/html; charset=utf-8',
  body: `<!doctype html>
<html lang="en">
<meta name="viewport" content="width=device-width, initial-scale=1">
${content}`,
});

/** Returns the decoded named segments of a "METHOD /path", or null if it does not match the pattern. */
export function match(pattern: string, line: string): Record<string, string> | null {
  const [names, values] = [pattern.split('/'), line.split('/')];
  const isFit = (name: string, index: number) => /^[:*]/.test(name) || name === values[index];
  const isLengthFit = pattern.endsWith('*') ? values.length >= names.length : values.length === names.length;
  if (!isLengthFit || !names.every(isFit)) return null;
  return Object.fromEntries(
    names.flatMap((name, index) => (name.startsWith(':') ? [[name.slice(1), decodeURIComponent(values[index]!)]] : [])),
  );
}
