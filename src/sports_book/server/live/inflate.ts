// Decompresses zlib and gzip streams (RFC 1950 to 1952). Libraries copy each repeated run byte by byte, which is slow
// in Hermes because it has no JIT, and a live frame consists almost entirely of such runs. This copies them natively.

const END_OF_BLOCK = 256;
const MAX_CODE_BITS = 15;
/** The order in which a block lists the lengths of its code-length code. */
const CODE_LENGTH_ORDER = [16, 17, 18, 0, 8, 7, 9, 6, 10, 5, 11, 4, 12, 3, 13, 2, 14, 1, 15];
/** Below this length a loop is faster than a native call. */
const MIN_NATIVE_COPY = 12;
/** A guess for the first buffer, which grows as needed. */
const EXPECTED_RATIO = 16;

function fail(reason: string): never {
  throw new Error(`Invalid compressed data: ${reason}`);
}

/** Indexed by the next bits of the input. An entry is `symbol << 4 | codeLength`, or 0 if no code starts that way. */
type HuffmanTable = Uint16Array;

function huffmanTable(codeLengths: readonly number[]): HuffmanTable {
  const symbolsByLength: number[][] = [];
  codeLengths.forEach((length, symbol) => length > 0 && (symbolsByLength[length] ??= []).push(symbol));
  const table = new Uint16Array(1 << Math.max(0, symbolsByLength.length - 1));
  // Codes count upwards but arrive with their highest bit first, so `code` holds its bits in reverse.
  let code = 0;
  let isFull = false;
  for (let length = 1; length <= MAX_CODE_BITS; length++) {
    for (const symbol of symbolsByLength[length] ?? []) {
      if (isFull) fail('too many codes');
      for (let index = code, end = table.length; index < end; index += 1 << length)
        table[index] = (symbol << 4) | length;
      let carry = 1 << (length - 1);
      for (; code & carry; carry >>= 1) code ^= carry;
      code |= carry;
      isFull = carry === 0;
    }
  }
  // Only a single one-bit code, or none, may leave codes unused.
  if (!isFull && table.length > 2) fail('too few codes');
  return table;
}

const repeated = (value: number, count: number) => new Array<number>(count).fill(value);

function bitReader(input: Uint8Array, firstByte: number) {
  const end = input.length * 8;
  let position = firstByte * 8;

  /** At least the next 17 bits, padded with zeros at the end of the input. */
  function peek() {
    const at = position >> 3;
    return ((input[at] ?? 0) | ((input[at + 1] ?? 0) << 8) | ((input[at + 2] ?? 0) << 16)) >> (position & 7);
  }

  return {
    readBits(count: number) {
      const bits = peek() & ((1 << count) - 1);
      if ((position += count) > end) fail('truncated');
      return bits;
    },
    readSymbol(table: HuffmanTable) {
      const entry = table[peek() & (table.length - 1)] || fail('unknown code');
      if ((position += entry & 15) > end) fail('truncated');
      return entry >> 4;
    },
    /** Skips to the next whole byte first. */
    readBytes(count: number) {
      const start = (position + 7) >> 3;
      if ((position = (start + count) * 8) > end) fail('truncated');
      return input.subarray(start, start + count);
    },
  };
}

type BitReader = ReturnType<typeof bitReader>;

const fixedTables = () => ({
  literals: huffmanTable([...repeated(8, 144), ...repeated(9, 112), ...repeated(7, 24), ...repeated(8, 8)]),
  distances: huffmanTable(repeated(5, 32)),
});

function readTables({ readBits, readSymbol }: BitReader) {
  const literalCount = readBits(5) + 257;
  const count = literalCount + readBits(5) + 1;
  const lengthsOfLengths = repeated(0, CODE_LENGTH_ORDER.length);
  for (const symbol of CODE_LENGTH_ORDER.slice(0, readBits(4) + 4)) lengthsOfLengths[symbol] = readBits(3);

  const lengthTable = huffmanTable(lengthsOfLengths);
  const lengths: number[] = [];
  while (lengths.length < count) {
    const symbol = readSymbol(lengthTable);
    if (symbol < 16) lengths.push(symbol);
    else if (symbol === 16)
      lengths.push(...repeated(lengths[lengths.length - 1] ?? fail('nothing to repeat'), 3 + readBits(2)));
    else lengths.push(...repeated(0, symbol === 17 ? 3 + readBits(3) : 11 + readBits(7)));
  }
  if (lengths.length > count) fail('too many code lengths');
  return {
    literals: huffmanTable(lengths.slice(0, literalCount)),
    distances: huffmanTable(lengths.slice(literalCount)),
  };
}

/** `code` counts from the first symbol after `END_OF_BLOCK`. */
function readRunLength(code: number, reader: BitReader) {
  if (code < 8) return 3 + code;
  if (code >= 28) return code === 28 ? 258 : fail('unknown length');
  const extraBits = (code >> 2) - 1;
  return 3 + ((4 + (code & 3)) << extraBits) + reader.readBits(extraBits);
}

function readDistance(code: number, reader: BitReader) {
  if (code < 4) return 1 + code;
  if (code >= 30) fail('unknown distance');
  const extraBits = (code >> 1) - 1;
  return 1 + ((2 + (code & 1)) << extraBits) + reader.readBits(extraBits);
}

function grown(buffer: Uint8Array, minLength: number) {
  const larger = new Uint8Array(2 * minLength);
  larger.set(buffer);
  return larger;
}

function headerLength(input: Uint8Array) {
  const [first = 0, second = 0, method, flags = 0] = input.subarray(0, 4);
  const isZlib = (first & 0x8f) === 8 && ((first << 8) | second) % 31 === 0;
  if (isZlib) return second & 0x20 ? fail('needs a dictionary') : 2;
  if (first !== 0x1f || second !== 0x8b || method !== 8) fail('neither zlib nor gzip');

  // Optional gzip fields: extra data, file name, comment, header checksum.
  const afterText = (start: number) => input.indexOf(0, start) + 1 || fail('truncated');
  let length = 10;
  if (flags & 4) length += 2 + (input[10] ?? 0) + ((input[11] ?? 0) << 8);
  if (flags & 8) length = afterText(length);
  if (flags & 16) length = afterText(length);
  return length + (flags & 2);
}

/** Throws if the stream is malformed. Ignores the checksum at its end, since TLS already protects the bytes. */
export function inflate(input: Uint8Array): Uint8Array {
  const reader = bitReader(input, headerLength(input));
  const { readBits, readSymbol, readBytes } = reader;
  let output = new Uint8Array(input.length * EXPECTED_RATIO);
  let size = 0;

  for (let isLast = false; !isLast;) {
    isLast = readBits(1) === 1;
    const type = readBits(2);
    if (type === 3) fail('unknown block type');
    if (type === 0) {
      readBytes(0);
      const length = readBits(16);
      if ((length ^ readBits(16)) !== 0xffff) fail('wrong block length');
      if (size + length > output.length) output = grown(output, size + length);
      output.set(readBytes(length), size);
      size += length;
      continue;
    }

    const { literals, distances } = type === 1 ? fixedTables() : readTables(reader);
    for (let symbol = readSymbol(literals); symbol !== END_OF_BLOCK; symbol = readSymbol(literals)) {
      const end = size + (symbol < END_OF_BLOCK ? 1 : readRunLength(symbol - END_OF_BLOCK - 1, reader));
      if (end > output.length) output = grown(output, end);
      if (symbol < END_OF_BLOCK) {
        output[size++] = symbol;
        continue;
      }
      const distance = readDistance(readSymbol(distances), reader);
      if (distance > size) fail('distance before the start');
      // A run that overlaps its own output repeats it, which only the loop does.
      if (end - size >= MIN_NATIVE_COPY && end - distance <= size) {
        output.set(output.subarray(size - distance, end - distance), size);
        size = end;
      }
      for (; size < end; size++) output[size] = output[size - distance] ?? 0;
    }
  }
  return output.subarray(0, size);
}
