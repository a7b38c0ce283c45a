import { createHash } from 'node:crypto';
import { constants, deflateRawSync, deflateSync, gzipSync, inflateRawSync } from 'node:zlib';

import { range } from 'es-toolkit/math';

import { decodeUtf8 } from './decodeUtf8';
import { inflate } from './inflate';

const noise = (seed: number, length: number) =>
  createHash('shake128', { outputLength: length }).update(String(seed)).digest();
const markets = Buffer.from(
  JSON.stringify(range(3000).map((id) => ({ id, name: `Atlético ${id % 97}`, coeff: id * 37 }))),
);

describe('inflate', () => {
  const samples = {
    nothing: Buffer.alloc(0),
    markets,
    'overlapping runs': Buffer.from('a'.repeat(5000) + 'abcdefghijklmnopq'.repeat(500)),
    'noise, repeated far back': Buffer.concat([noise(1, 32_000), noise(1, 32_000), noise(2, 70_000)]),
    'rare bytes with long codes': Buffer.from(range(60_000).map((index) => Math.clz32(index & -index))),
  };

  test.each(Object.entries(samples))('restores %s from every kind of block', (_, bytes) => {
    const { Z_FIXED, Z_HUFFMAN_ONLY, Z_RLE } = constants;
    const options = [
      {},
      { level: 0 },
      { level: 9, memLevel: 1 },
      ...[Z_FIXED, Z_HUFFMAN_ONLY, Z_RLE].map((strategy) => ({ strategy })),
    ];
    for (const packed of options.flatMap((it) => [deflateSync(bytes, it), gzipSync(bytes, it)]))
      expect(bytes.equals(inflate(packed))).toBe(true);
  });

  test('skips the optional fields of a gzip header', () => {
    const header = Buffer.from(
      '\x1f\x8b\x08\x1e\0\0\0\0\0\x03' + '\x02\0x\0' + 'name\0' + 'comment\0' + 'cc',
      'latin1',
    );
    expect(markets.equals(inflate(Buffer.concat([header, deflateRawSync(markets)])))).toBe(true);
  });

  test('throws for a stream that is cut off or not compressed', () => {
    for (const level of [0, 6]) {
      const packed = deflateSync(markets.subarray(0, 600), { level });
      for (const length of range(packed.length - 4))
        expect(() => inflate(packed.subarray(0, length))).toThrow('Invalid');
    }
    expect(() => inflate(markets)).toThrow('neither zlib nor gzip');
  });

  test('reads a stream with any one bit flipped as zlib does, or throws if zlib does', () => {
    const packed = deflateSync(markets.subarray(0, 1500)).subarray(0, -4);
    const attempt = (read: () => Uint8Array) => {
      try {
        return Buffer.from(read()).toString('hex');
      } catch {
        return 'throws';
      }
    };
    for (const bit of range(16, packed.length * 8)) {
      const damaged = packed.map((byte, index) => (index === bit >> 3 ? byte ^ (1 << (bit & 7)) : byte));
      expect([bit, attempt(() => inflate(damaged))]).toEqual([bit, attempt(() => inflateRawSync(damaged.subarray(2)))]);
    }
  });
});

test('decodeUtf8 agrees with TextDecoder wherever a character or a broken one falls', () => {
  const inserts = [
    ...['', 'é', '🏀', '\ufeff'].map((text) => Buffer.from(text)),
    Buffer.of(0xf0, 0x9f),
    noise(3, 5000),
  ];
  for (const insert of inserts) {
    for (const before of [0, 1, ...range(2044, 2050)]) {
      for (const after of [0, 3, 5000]) {
        const bytes = Buffer.concat([Buffer.alloc(1 + before, 'ab'), insert, Buffer.alloc(after, 'xyz')]).subarray(1);
        expect(decodeUtf8(bytes)).toBe(new TextDecoder().decode(bytes));
      }
    }
  }
});
