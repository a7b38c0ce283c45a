/** Each byte of a chunk becomes an argument of one call. */
const CHUNK_BYTES = 2048;
const HIGH_BITS = 0x80808080;

const decoder = new TextDecoder('utf-8', { ignoreBOM: true });

function isAscii(words: Int32Array) {
  let bits = 0;
  for (let index = 0, end = words.length; index < end; index++) bits |= words[index] ?? 0;
  return (bits & HIGH_BITS) === 0;
}

/**
 * Returns what `TextDecoder` returns. On phones that is a polyfill which tests every byte in JavaScript; this tests
 * four at a time, and gives it only the chunks that are not ASCII.
 */
export function decodeUtf8(input: Uint8Array) {
  const bytes = input.byteOffset % 4 === 0 ? input : new Uint8Array(input);
  const words = new Int32Array(bytes.buffer, bytes.byteOffset, bytes.length >> 2);
  const wordsEnd = words.length * 4;
  let text = '';
  let decoded = 0;
  for (let start = 0; start < wordsEnd; start += CHUNK_BYTES) {
    const end = Math.min(start + CHUNK_BYTES, wordsEnd);
    // Other chunks wait for the next ASCII one, because a character can span two of them.
    if (!isAscii(words.subarray(start / 4, end / 4))) continue;
    if (decoded < start) text += decoder.decode(bytes.subarray(decoded, start));
    text += Reflect.apply(String.fromCharCode, null, bytes.subarray(start, end));
    decoded = end;
  }
  text += decoder.decode(bytes.subarray(decoded));
  return text.startsWith('\ufeff') ? text.slice(1) : text;
}
