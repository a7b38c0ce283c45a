import { create } from 'axios';

export interface HttpRequest {
  readonly method: 'GET' | 'POST' | 'PUT';
  /** A path relative to the base URL, or an absolute URL. */
  readonly url: string;
  readonly headers?: Readonly<Record<string, string>>;
  readonly params?: object;
  /** A string is sent unchanged, an object as JSON. */
  readonly data?: string | object;
  readonly timeout?: number;
  /** "text" leaves the reply's body unparsed. */
  readonly responseType?: 'text';
}

export interface HttpResponse {
  readonly status: number;
  readonly data: unknown;
}

/** Sends a request unchanged, and throws every failure as a `QuarnException` with this debug source. */
export type PlainSend = (request: HttpRequest, debugSource: string) => Promise<HttpResponse>;

/** Identifies the kind of request, for the server and for error mapping. */
export const REQUEST_CODE_HEADER = 'x-vg-request-code';

/** The shared HTTP client. The base URL is passed per request, so switching servers needs no new client. */
export class HttpClient {
  /** Tests replace `defaults.adapter` to mock the network. */
  static readonly axios = create({ timeout: 20000 });

  /** Its errors contain the whole request, secrets included: pass them to `ErrorHelper` and keep only the result. */
  static send(baseURL: string, request: HttpRequest): Promise<HttpResponse> {
    return this.axios.request({ ...request, baseURL });
  }
}
