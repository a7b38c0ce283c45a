import { once } from 'node:events';
import { createServer, type IncomingMessage, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import { unzipSync } from 'node:zlib';

import { ConnectionLost, Faults } from './Faults';
import { Refusal } from './Refusal';
import { match, type Reply, type Request, text } from './Route';
import { routes } from './routes';
import { World } from './World';

/** What a caller in the same process sends. The address may be a path alone. */
export interface Call {
  readonly method: string;
  readonly url: string;
  readonly headers?: Readonly<Record<string, unknown>>;
  readonly body?: string;
  readonly hangUp?: AbortSignal;
}

const wait = (millis: number) => new Promise((resolve) => setTimeout(resolve, millis));

/** Stands in for every server that the app talks to, on one origin. For development and tests only. */
export class LocalServer extends World {
  readonly faults = new Faults();
  private timer: NodeJS.Timeout | undefined;

  // The chat's SDK puts whole messages into addresses.
  private readonly http = createServer({ maxHeaderSize: 32 * 1024 }, (request, response) => {
    // Some bytes that are no HTTP, not silence: a browser repeats a request by itself when it has heard nothing.
    this.serve(request, response).catch(() => request.socket.end('connection lost\r\n\r\n'));
  }).on('upgrade', (request, stream, head) => this.feed.upgrade(request, stream, head));

  /** Starts listening, to this machine only, and gives the origin. */
  async start(port = 0): Promise<string> {
    await once(this.http.listen(port, '127.0.0.1'), 'listening');
    this.origin = `http://127.0.0.1:${(this.http.address() as AddressInfo).port}`;
    this.timer = setInterval(() => this.clock.catchUp(), 250);
    return this.origin;
  }

  /** Stops listening. What happened stays, for another `start`. */
  async stop() {
    clearInterval(this.timer);
    const closed = once(this.http.close(), 'close');
    this.http.closeAllConnections();
    this.feed.drop();
    await closed;
  }

  /** Lets time pass at once. */
  advance(millis: number) {
    this.clock.advance(millis);
  }

  /** Answers a request, with or without `start`. Rejects with `ConnectionLost` where a fault breaks the line. */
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
    // While one works on the app, it comes from the bundler's port.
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
