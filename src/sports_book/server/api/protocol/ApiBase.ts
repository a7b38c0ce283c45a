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

/** This error, if it has an incident tag, asks the app to resend the same request. */
const RESEND_ERROR_CODE = 40791;
const MAX_RESENDS = 3;

interface Message {
  readonly __object_class_name: string;
}

/** A request's class name and fields. `localMeta` has the routing options and is never sent. */
export interface ProtocolRequest<Name extends string, Meta> {
  readonly __object_class_name: Name;
  readonly localMeta: Meta;
  readonly [field: string]: unknown;
}

/** The parts that differ between the core and the social message protocol. */
export interface Protocol<Meta, Slots> {
  readonly errorSource: string;
  readonly decodeMessage: Decoder<Message>;
  /** The reply classes for which slots without a message are a success. */
  readonly fieldlessReplies?: readonly string[];
  readonly decodeSlots: Decoder<Slots>;
  /** The envelope's last field: the versions of the server data that the app already has. */
  knownVersions(): object;
  /** Chooses the URL, signs and sends. */
  post(request: Omit<HttpRequest, 'url'>, localMeta: Meta, isResend: boolean): Promise<HttpResponse>;
  /** Handles the slots and timestamp of the final reply, even when it is an error. */
  receive(reply: { readonly slots: Slots | null; readonly serverStamp: number }): void;
}

/** Runs the requests of a message protocol: envelope, numbering, resends, decoding. */
export class ApiBase<Meta, Slots> {
  private requestCounter = 0;

  constructor(private readonly protocol: Protocol<Meta, Slots>) {}

  /** Never throws. `Reply` is the record whose class name is the request's, with "Response" instead of "Request". */
  async safeExecuteRequest<Reply>(request: ProtocolRequest<string, Meta>): Promise<ApiResult<Reply>> {
    const session = new SessionGuard();
    // Once the server has replied, any failure leaves open what it did.
    let hasReplied = false;
    try {
      const { header, result, x_slots } = await this.exchange(request, session, () => (hasReplied = true));
      const { error } = result;
      if (session.isCurrent) {
        this.protocol.receive({ slots: x_slots, serverStamp: header.server_stamp_millis });
      }
      const expected = request.__object_class_name.replace(/Request$/, 'Response');
      const isImplied = !error && x_slots !== null && this.protocol.fieldlessReplies?.includes(expected);
      const message = result.response ?? (isImplied ? { __object_class_name: expected } : null);
      const response = message?.__object_class_name === expected ? (message as Reply) : null;
      if (error?.errorCode === RESEND_ERROR_CODE) return { error: { ...error, isUnanswered: true }, response };
      if (error) return { error, response };
      if (response === null) return refuse(`no [${expected}] in [protocol_response.result]`);
      return { error, response };
    } catch (failure) {
      ErrorHelper.logIfMalformedReply(failure);
      const { error_code, error_message, isUnanswered } = ErrorHelper.apiErrorToQuarnException(failure);
      const error = {
        errorCode: error_code,
        errorMessage: error_message,
        errorSource: this.protocol.errorSource,
        isUnanswered: isUnanswered || hasReplied,
      };
      return { error, response: null };
    }
  }

  private async exchange(
    { localMeta, ...request }: ProtocolRequest<string, Meta>,
    session: SessionGuard,
    onReply: () => void,
  ) {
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
      onReply();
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
