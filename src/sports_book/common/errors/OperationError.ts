import { isObject } from '@/common/isObject';

const BASE_CODE = 30000;
const PACKED_PREFIX = 'serialized_operation_error:';

interface CodeAndMessage {
  readonly error_code: number;
  readonly error_message: string;
}

/** The server sends a list of records that map a field to one `{ message }` or to a list of them. */
function textsOf(errors: unknown): readonly string[] {
  if (!Array.isArray(errors)) return ['Unknown server error (response.errors not an array)'];
  if (errors.length === 0) return ['Unknown server error (empty response.errors array)'];

  const texts: string[] = [];
  for (const item of errors.filter(isObject).flatMap((entry) => Object.values(entry).flat())) {
    if (item === null) break;
    if (isObject(item) && item.message) texts.push(String(item.message));
  }
  return texts;
}

/** Code and message of a failed server operation. Plain values, because `QuarnException` imports this file. */
export const OperationError = {
  /** The server reports success with any multiple of 1000. */
  isFailure: (resultCode: number) => resultCode % 1000 !== 0,

  /** Joins several messages into a bulleted list. */
  joinTexts: (texts: readonly string[]) => (texts.length > 1 ? ` * ${texts.join('\n * ')}` : (texts[0] ?? '')),

  /** `message` is the result's own message, shown if `errors` contains no text. */
  of: (resultCode: number, message: string, errors: unknown): CodeAndMessage => ({
    error_code: BASE_CODE + resultCode,
    error_message: OperationError.joinTexts(textsOf(errors)) || `Server error message: ${message}`,
  }),

  /** Some endpoints embed an operation's error as JSON in a message. Returns null for any other message. */
  unpack(message: unknown): CodeAndMessage | null {
    if (typeof message !== 'string' || !message.startsWith(PACKED_PREFIX)) return null;
    try {
      const { operation_result: result, errors } = JSON.parse(message.slice(PACKED_PREFIX.length).trim());
      const code = Number(result.code);
      const text = String(result.message ?? '').trim();
      const isWellFormed = Number.isInteger(code) && code > 0 && text !== '';
      return isWellFormed && OperationError.isFailure(code) ? OperationError.of(code, text, errors) : null;
    } catch {
      return null;
    }
  },
};
