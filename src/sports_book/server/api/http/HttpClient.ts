import { create } from 'axios';

export interface HttpRequest {
  readonly method: 'GET' | 'POST' | 'PUT';
  /** A path below the base address, or a whole address. */
  readonly url: string;
  readonly headers?: Readonly<Record<string, string>>;
  readonly params?: object;
  /** A text goes out as it is, an object as JSON. */
  readonly data?: string | object;
  readonly timeout?: number;
  /** "text" leaves the reply's body unparsed. */
  readonly responseType?: 'text';
}

export interface HttpResponse {
  readonly status: number;
  readonly data: unknown;
}

/** Sends a request as it is, and raises every failure as a `QuarnException` with this debug source. */
export type PlainSend = (request: HttpRequest, debugSource: string) => Promise<HttpResponse>;

/** Names the kind of a request, for the server and for the mapping of its failure. */
export const REQUEST_CODE_HEADER = 'x-vg-request-code';

/** The one way out. It knows no address, so a change of server needs no new client. */
export class HttpClient {
  /** A test puts its own `defaults.adapter` here to take the network's place. */
  static readonly axios = create({ timeout: 20000 });

  /** Its failures hold the whole request, secrets included: hand them to `ErrorHelper` and keep only the result. */
  static send(baseURL: string, request: HttpRequest): Promise<HttpResponse> {
    return this.axios.request({ ...request, baseURL });
  }
}
