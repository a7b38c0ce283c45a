import { setImmediate as nextTurn } from 'node:timers/promises';
import { unzipSync } from 'node:zlib';

import WebSocket from 'ws';

import { withNoOps, type Untyped } from './Engine';
import type { LocalServer } from '../../local_server/LocalServer';

/** Fakes the native side of React Native's requests and sockets. Requests reach only the local server. */
export function networkModules(server: LocalServer, emit: (event: string, data: unknown) => void) {
  const blobs = new Map<string, Buffer>();
  const sockets = new Map<number, WebSocket>();
  let lastId = 0;

  async function send(id: number, { method, url, headers, data, responseType }: Untyped) {
    try {
      await nextTurn();
      if (!url.startsWith(server.origin)) throw new Error(`${url} is not on the local server`);
      // The chat SDK is the only sender of binary bodies, which are compressed text.
      const sent = data.base64 ? String(unzipSync(Buffer.from(data.base64, 'base64'))) : data.string;
      const reply = await server.handle({ method, url, headers, body: sent });
      const bytes = Buffer.from(reply.body);
      const blob = { blobId: `blob${id}`, offset: 0, size: bytes.length };
      if (responseType === 'blob') blobs.set(blob.blobId, bytes);
      const body = responseType === 'blob' ? blob : bytes.toString(responseType === 'base64' ? 'base64' : 'utf8');
      emit('didReceiveNetworkResponse', [id, reply.status, { 'content-type': reply.type }, url]);
      emit('didReceiveNetworkData', [id, body]);
      emit('didCompleteNetworkResponse', [id, null]);
    } catch (error) {
      emit('didCompleteNetworkResponse', [id, String(error)]);
    }
  }

  return {
    Networking: withNoOps({
      sendRequest(...parts: Untyped[]) {
        // Android passes the request id; iOS passes a query and a callback that receives the id.
        const [method, url, id, headers, data, responseType] = parts;
        if (typeof method === 'string')
          return void send(id, { method, url, headers: Object.fromEntries(headers), data, responseType });
        parts[1](++lastId);
        void send(lastId, parts[0]);
      },
    }),
    BlobModule: withNoOps({ getConstants: () => ({ BLOB_URI_SCHEME: 'blob' }) }),
    FileReaderModule: {
      readAsText: async ({ blobId }: Untyped) => blobs.get(blobId)?.toString(),
      readAsDataURL: async ({ blobId }: Untyped) => `data:;base64,${blobs.get(blobId)?.toString('base64')}`,
    },
    WebSocketModule: withNoOps({
      connect(url: string, protocols: string[] | null, _options: unknown, id: number) {
        const socket = new WebSocket(url, [...(protocols ?? [])])
          .on('open', () => emit('websocketOpen', { id }))
          .on('error', ({ message }) => emit('websocketFailed', { id, message }))
          .on('close', (code) => emit('websocketClosed', { id, code, reason: '' }))
          .on('message', (bytes: Buffer, isBinary) =>
            emit('websocketMessage', {
              id,
              type: isBinary ? 'binary' : 'text',
              data: bytes.toString(isBinary ? 'base64' : 'utf8'),
            }),
          );
        sockets.set(id, socket);
      },
      send: (text: string, id: number) => sockets.get(id)?.send(text),
      sendBinary: (base64: string, id: number) => sockets.get(id)?.send(Buffer.from(base64, 'base64')),
      close: (code: number, reason: string, id: number) => sockets.get(id)?.close(code, reason),
    }),
  };
}
