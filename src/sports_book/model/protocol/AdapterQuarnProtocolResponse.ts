/*
 * Decodes the envelope around a reply: a header, a result with an error or a response, and the
 * extra slots. The caller supplies the decoders for the slots and the response, and `envelope`
 * builds them into one record decoder, so the same checks serve different protocols.
 */
import type { Path } from '@/model/decoding/Path';
import { constant, from, nullable, record, type Decoder, type WireOf } from '@/model/decoding/record';
import { ValidationUtils as Check } from '@/model/decoding/ValidationUtils';

export class AdapterQuarnProtocolResponseHeader {
  static readonly decode = record({
    server_instance_id: Check.assertNonEmptyString,
    server_stamp_millis: Check.assertPositiveIntegerOrZero,
    build_version: Check.assertPositiveIntegerOrZero,
  });
}

export class AdapterQuarnError {
  /**
   * The fixed null in `errorSource` marks the error as reported by the server, which is how
   * `ErrorRecord` tells it from a failure on the client.
   */
  static readonly decode = record({
    errorCode: from('error_code', Check.assertPositiveIntegerOrZero),
    errorMessage: from('error_message', Check.assertNonEmptyString),
    /** Set only for client-side errors. */
    errorSource: constant<string | null>(null),
    incidentTag: from('incident_tag', Check.assertOptionalString),
  });
}

export interface QuarnProtocolError extends ReturnType<typeof AdapterQuarnError.decode> {}

/**
 * Error and response are decoded independently, so a response that comes with an error is still
 * checked and kept.
 */
const envelope = <Slots, Message>(slots: Decoder<Slots>, reply: Decoder<Message>) =>
  record({
    header: AdapterQuarnProtocolResponseHeader.decode,
    result: record({ error: nullable(AdapterQuarnError.decode), response: nullable(reply) }),
    x_results: constant(null),
    x_slots: nullable(slots),
  });

export interface QuarnProtocolResponse<Slots, Message> {
  readonly header: ReturnType<typeof AdapterQuarnProtocolResponseHeader.decode>;
  /** Both, either or neither may be present. */
  readonly result: { readonly error: QuarnProtocolError | null; readonly response: Message | null };
  /**
   * Fixed to null whatever the server sends, so nothing can be read from it.
   */
  readonly x_results: null;
  readonly x_slots: Slots | null;
}

/**
 * Describes the reply before decoding. Fields marked optional may be left out or null here; after
 * decoding both cases are null, so readers compare with null only.
 */
export interface WireProtocolResponse<Slots, Message> {
  header: WireOf<typeof AdapterQuarnProtocolResponseHeader.decode>;
  result: { error?: WireOf<typeof AdapterQuarnError.decode> | null; response?: Message | null };
  x_slots?: Slots | null;
}

/** The envelope of the core and social protocols. An error in it is decoded as data, not thrown. */
export class AdapterQuarnProtocolResponse {
  static decode<Slots, Message>(
    data: unknown,
    path: Path,
    slotsDecoder: Decoder<Slots>,
    messageDecoder: Decoder<Message>,
  ): QuarnProtocolResponse<Slots, Message> {
    return envelope(slotsDecoder, messageDecoder)(data, path);
  }
}
