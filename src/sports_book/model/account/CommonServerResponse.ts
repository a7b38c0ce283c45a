import { converted, record } from '@/model/decoding/record';
import { refuse, ValidationUtils as Check } from '@/model/decoding/ValidationUtils';

const commonStatus = record({
  status: Check.assertPositiveIntegerOrZero,
  status_text: Check.assertNonEmptyString,
  server_timestamp: Check.assertPositiveInteger,
  build_version: Check.assertPositiveInteger,
});

export interface CommonServerStatus extends ReturnType<typeof commonStatus> {}

/** The envelope of every plain HTTP reply from the core server. */
export class CommonServerResponse {
  static readonly decode = converted(commonStatus, (read): CommonServerStatus => {
    const { status, status_text } = read;
    if (status !== 0) refuse(`CommonServerResponse.decode - (res.status != 0) [${status}] for [status]`);
    if (status_text !== 'OK') {
      refuse(`CommonServerResponse.decode - (res.status_text != OK) [${status_text}] for [status_text]`);
    }
    return read;
  });
}

/** An HTTP reply with its parsed body. */
export interface ParsedHttpReply {
  readonly data: unknown;
}

const statusOnly = { decode: (reply: ParsedHttpReply) => CommonServerResponse.decode(reply.data, 'response') };

export const ForgotPasswordResponse = statusOnly;
export const ChangePasswordResponse = statusOnly;
export const SendEmailFeedbackResponse = statusOnly;
