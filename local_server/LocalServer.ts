import { once } from 'node:events';
import { createServer, type IncomingMessage, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import { unzipSync } from 'node:zlib';

import { ConnectionLost } from './Faults';
import { Refusal } from './Refusal';
import { match, type Reply, type Request, text } from './Route';
import { routes } from './routes';
import { World } from './World';

/** A request from an in-process caller. The URL may be just a path. */
export interface Call {
  readonly method: string;
  readonly url: string;
  readonly headers?: Readonly<Record<string, unknown>>;
  readonly body?: string;
  readonly hangUp?: AbortSignal;
}

const wait = (millis: number) => new Promise((resolve) => setTimeout(resolve, millis));

/** Mocks every server that the app talks to, on one origin. For development and tests only. */
export class LocalServer extends World {
  private timer: NodeJS.Timeout | undefined;

  // The chat SDK puts whole messages into URLs.
  private readonly http = createServer({ maxHeaderSize: 32 * 1024 }, (request, response) => {
    // A browser repeats a request by itself if it received no bytes at all, so it gets invalid HTTP before the close.
    // Android's client would too, and has to prove that it does not.
    const isAndroid = request.headers['user-agent']?.startsWith('okhttp');
    this.serve(request, response).catch(() => request.socket.end(isAndroid ? '' : 'connection lost\r\n\r\n'));
  }).on('upgrade', (request, stream, head) => this.feed.upgrade(request, stream, head));

  /** Starts listening on localhost only and returns the origin. */
  async start(port = 0): Promise<string> {
    await once(this.http.listen(port, '127.0.0.1'), 'listening');
    this.origin = `http://127.0.0.1:${(this.http.address() as AddressInfo).port}`;
    this.timer = setInterval(() => this.clock.catchUp(), 250);
    return this.origin;
  }

  /** Stops listening. The state is kept for another `start`. */
  async stop() {
    clearInterval(this.timer);
    const closed = once(this.http.close(), 'close');
    this.http.closeAllConnections();
    this.feed.drop();
    await closed;
  }

  /** Fast-forwards the clock. */
  advance(millis: number) {
    this.clock.advance(millis);
  }

  /** Handles a request, with or without `start`. Rejects with `ConnectionLost` if a fault drops the connection. */
  async handle({ method, url, headers = {}, body = '', hangUp = new AbortController().signal }: Call): Promise<Reply> {
    const request = {
      method: method.toUpperCase(),
      url: new URL(url, this.origin),
      headers: Object.fromEntries(Object.entries(headers).map(([name, value]) => [name.toLowerCase(), String(value)])),
      body,
      hangUp,
    };
    const fault = this.faults.take(`${request.method} ${request.url.pathname} ${body}`);
    switch (fault?.kind) {
      case 'delay':
        await wait(fault.millis);
        break;
      case 'delayedReply':
        return this.route(request).finally(() => wait(fault.millis));
      case 'expiredToken':
        this.tokens.expire(request);
        break;
      case 'lostRequest':
        throw new ConnectionLost('The request was lost');
      case 'lostReply':
        await this.route(request);
        throw new ConnectionLost('The reply was lost');
      case 'damagedReply':
        return fault.damage(await this.route(request));
      case 'error':
        return this.route({ ...request, refusal: new Refusal(fault.code, fault.message ?? 'Something went wrong.') });
      case 'httpStatus':
        return text('Something went wrong.', fault.status);
    }
    return this.route(request);
  }

  private async route(request: Omit<Request, 'path'>): Promise<Reply> {
    const line = `${request.method} ${request.url.pathname}`;
    this.clock.catchUp();
    try {
      for (const [pattern, handle] of routes) {
        const path = match(pattern, line);
        if (path) return await handle({ ...request, path }, this);
      }
      return text(`The local server does not know ${line}`, 404);
    } catch (error) {
      this.log(`${line} failed: ${error instanceof Error ? error.stack : error}`);
      return text(String(error), 500);
    }
  }

  private async serve(request: IncomingMessage, response: ServerResponse) {
    const { method = 'GET', url = '/', headers } = request;
    // In development the app is served from the bundler's port, which is another origin.
    response.setHeader('Access-Control-Allow-Origin', '*');
    if (method === 'OPTIONS') {
      const allowed = headers['access-control-request-headers'] ?? '*';
      response.writeHead(204, { 'Access-Control-Allow-Methods': '*', 'Access-Control-Allow-Headers': allowed }).end();
      return;
    }
    const hangUp = new AbortController();
    response.on('close', () => hangUp.abort());
    const bytes = Buffer.concat(await request.toArray());
    const body = String(headers['content-encoding'] ? unzipSync(bytes) : bytes);
    const reply = await this.handle({ method, url, headers, body, hangUp: hangUp.signal });
    response.writeHead(reply.status, { 'Content-Type': reply.type }).end(reply.body);
  }
}
