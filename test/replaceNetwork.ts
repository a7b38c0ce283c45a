import { AxiosError, type AxiosResponse } from 'axios';

import { HttpClient } from '@/server/api/http/HttpClient';

/** A request as a server would receive it. */
export interface NetworkCall {
  readonly method: string;
  readonly url: string;
  readonly headers: Readonly<Record<string, unknown>>;
  readonly body: string;
}

type Answer = (call: NetworkCall) => Promise<{ readonly status: number; readonly body: unknown }>;

/**
 * Mocks the app's HTTP requests with a function, without sockets: `replaceNetwork((call) => server.handle(call))`. A
 * rejection simulates a lost connection. Timeouts use the test's timers, and a non-string body is sent as JSON.
 */
export function replaceNetwork(answer: Answer) {
  HttpClient.axios.defaults.adapter = (config) =>
    new Promise<AxiosResponse>((resolve, reject) => {
      const { method = 'get', headers, data = '', timeout } = config;
      const call = {
        method: method.toUpperCase(),
        url: HttpClient.axios.getUri(config),
        headers: headers.toJSON(),
        body: data,
      };
      const fail = (message: string, response?: AxiosResponse) =>
        reject(new AxiosError(message, undefined, config, call, response));
      const timer = setTimeout(() => fail(`timeout of ${timeout}ms exceeded`), timeout);
      void answer(call)
        .then(
          ({ status, body }) => {
            const text = typeof body === 'string' ? body : JSON.stringify(body);
            const response = { status, statusText: '', headers: {}, config, data: text };
            if (status < 300) resolve(response);
            else fail(`Request failed with status code ${status}`, response);
          },
          () => fail('Network Error'),
        )
        .finally(() => clearTimeout(timer));
    });
}

/** The fields of each request of the message protocols whose body contains `name`. */
export const messagesIn = (calls: readonly Pick<NetworkCall, 'body'>[], name: string) =>
  calls.filter(({ body }) => body.includes(name)).map(({ body }) => JSON.parse(body).invocation.request);
