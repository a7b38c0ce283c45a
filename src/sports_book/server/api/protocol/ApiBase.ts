import { AppUtilsCore } from '@/common/AppUtilsCore';
import { keepAliveHeaders } from '@/common/device/network';
import type { Decoder } from '@/model/decoding/record';
import { refuse } from '@/model/decoding/ValidationUtils';
import { AdapterQuarnProtocolResponse } from '@/model/protocol/AdapterQuarnProtocolResponse';
import type { ApiResult } from '@/model/protocol/ApiResult';
import { AppProfileUtils } from '@/server/api/AppProfileUtils';
import { ErrorHelper } from '@/server/api/ErrorHelper';
import type { HttpRequest, HttpResponse } from '@/server/api/http/HttpClient';
import { SessionGuard } from '@/server/api/SessionGuard';

import { requestHeader } from './requestHeader';

/** With an incident tag, this error asks for the same request once more. */
export const RESEND_ERROR_CODE = 40791;
const MAX_RESENDS = 3;

interface Message {
  readonly __object_class_name: string;
}

/** A request's class name and fields, and in `localMeta` what steers its way and is never sent. */
export interface ProtocolRequest<Name extends string, Meta> {
  readonly __object_class_name: Name;
  readonly localMeta: Meta;
  readonly [field: string]: unknown;
}

/** What sets one message protocol apart from the other. */
export interface Protocol<Meta, Slots> {
  readonly errorSource: string;
  readonly decodeMessage: Decoder<Message>;
  readonly decodeSlots: Decoder<Slots>;
  /** The envelope's last member: the versions of the server's state that the app holds. */
  knownVersions(): object;
  /** Chooses the address, signs and sends. */
  post(request: Omit<HttpRequest, 'url'>, localMeta: Meta, isResend: boolean): Promise<HttpResponse>;
  /** Takes in what came along with the final reply, be that an error or not. */
  receive(reply: { readonly slots: Slots | null; readonly serverStamp: number; readonly isError: boolean }): void;
}

/** Runs the requests of a message protocol: envelope, numbering, resends, decoding. */
export class ApiBase<Meta, Slots> {
  private requestCounter = 0;

  constructor(private readonly protocol: Protocol<Meta, Slots>) {}

  /** Never raises. `Reply` is the record of the class that is named as the request, with "Response" at its end. */
  async safeExecuteRequest<Reply>(request: ProtocolRequest<string, Meta>): Promise<ApiResult<Reply>> {
    const session = new SessionGuard();
    try {
      const { header, result, x_slots } = await this.exchange(request, session);
      const { error } = result;
      if (session.isCurrent) {
        this.protocol.receive({ slots: x_slots, serverStamp: header.server_stamp_millis, isError: error !== null });
      }
      const expected = request.__object_class_name.replace(/Request$/, 'Response');
      const response = result.response?.__object_class_name === expected ? (result.response as Reply) : null;
      if (error) return { error, response };
      if (response === null) return refuse(`no [${expected}] in [protocol_response.result]`);
      return { error, response };
    } catch (failure) {
      ErrorHelper.logIfMalformedReply(failure);
      const { error_code, error_message } = ErrorHelper.apiErrorToQuarnException(failure);
      const error = { errorCode: error_code, errorMessage: error_message, errorSource: this.protocol.errorSource };
      return { error, response: null };
    }
  }

  private async exchange({ localMeta, ...request }: ProtocolRequest<string, Meta>, session: SessionGuard) {
    const { protocol } = this;
    const builtHeader = requestHeader();
    const content = { invocation: { request }, x_invocations: null, ...protocol.knownVersions() };
    let incident_tag: string | undefined;

    for (let resends = 0; ; resends++) {
      const header = { ...builtHeader, conn_id: ++this.requestCounter, incident_tag };
      const delay = AppProfileUtils.injectedDelayToAllServers;
      if (delay > 0) await AppUtilsCore.sleep(delay);
      session.assertCurrent();

      const post = {
        method: 'POST',
        headers: { 'Content-Type': 'application/json', ...keepAliveHeaders },
        params: header,
        data: { header, ...content },
        responseType: 'text',
      } as const;
      const { data } = await protocol.post(post, localMeta, resends > 0);
      const reply = AdapterQuarnProtocolResponse.decode(
        JSON.parse(String(data)),
        'protocol_response',
        protocol.decodeSlots,
        protocol.decodeMessage,
      );

      const { error } = reply.result;
      if (error?.errorCode !== RESEND_ERROR_CODE || !error.incidentTag || resends === MAX_RESENDS) return reply;
      incident_tag = error.incidentTag;
    }
  }
}
