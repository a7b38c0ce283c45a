/*
 * Lets tests talk to the server without a network: each request is handed straight to
 * `server.handle`. `core` and `operation` wrap their arguments in the envelope that their endpoint
 * takes, and both go through `post`, which is also exposed for raw replies.
 */
import { AdapterQCMProtocolResponseSlots } from '@/model/protocol/AdapterQCMProtocolResponseSlots';
import { AdapterQuarnProtocolResponse } from '@/model/protocol/AdapterQuarnProtocolResponse';
import { decodeCoreMessage } from '@/model/protocol/replies';
import { SportsBookResponse } from '@/model/protocol/SportsBookResponse';
import { SAMPLE_MILLIS } from '@test/fixtures/sample';

import { LocalServer } from './LocalServer';
import type { Settings } from './World';

/** A server with a stopped clock, and an in-process client that parses replies with the app's own decoders. */
export function testClient(settings: Settings = {}) {
  // `settings` comes last, so a test can override any of these defaults, the stopped clock
  // included.
  const server = new LocalServer({ now: SAMPLE_MILLIS, clock: 'manual', events: 8, ...settings });
  // The body of the reply must be JSON, or `JSON.parse` throws. The status is visible only here:
  // `core` and `operation` drop it.
  const post = async (url: string, body: string, authorization = '') => {
    const reply = await server.handle({ method: 'POST', url, body, headers: { authorization } });
    return { status: reply.status, data: JSON.parse(String(reply.body)) };
  };
  return {
    server,
    post,

    async core(name: string, fields: object = {}, token?: string) {
      const body = JSON.stringify({
        header: { app_install_token: 'test' },
        invocation: { request: { __object_class_name: `QCM__${name}__Request`, ...fields } },
        x_sb_meta: { sb_config_version: -1, sb_user_profile_version: -1 },
      });
      // Without a token the call goes to the public path, and the undefined third argument falls
      // back to the empty `authorization` of `post`.
      const { data } = await post(`/qc_mobile_api_${token ? 'private' : 'public'}`, body, token && `Bearer ${token}`);
      return AdapterQuarnProtocolResponse.decode(
        data,
        'reply',
        AdapterQCMProtocolResponseSlots.decode,
        decodeCoreMessage,
      );
    },

    async operation(path: 'sports_book' | 'sports_book_check', operation: object, token: string) {
      // The same data is requested whether the operation succeeds or fails.
      const wanted = ['quarn_account', 'profile', 'today_challenges_report'];
      const body = JSON.stringify({
        header: { install_token: 'test' },
        operation,
        load_data_requests: wanted,
        load_data_requests_on_error: wanted,
      });
      return SportsBookResponse.decode((await post(`/api/v1/${path}/`, body, `Bearer ${token}`)).data, 'data');
    },
  };
}
