import { decompressSync, zlibSync } from 'fflate';

import { TorvelProtocolVersion } from '@/common/codes/AppEnumerations';

export interface FrameCodec {
  encode(text: string): Uint8Array<ArrayBuffer>;
  decode(bytes: Uint8Array): string;
}

const encoder = new TextEncoder();
const decoder = new TextDecoder();

/** The frame encoding of each protocol version. */
export const frameCodecs: Record<TorvelProtocolVersion, FrameCodec> = {
  [TorvelProtocolVersion.CONST_0_PLAIN_TEXT_SERIALIZED_JSON]: {
    encode: (text) => encoder.encode(text),
    decode: (bytes) => decoder.decode(bytes),
  },
  // Despite the name, outgoing frames use zlib, and incoming frames zlib or gzip.
  [TorvelProtocolVersion.CONST_701_GZIP_SERIALIZED_JSON]: {
    encode: (text) => zlibSync(encoder.encode(text)),
    decode: (bytes) => decoder.decode(decompressSync(bytes)),
  },
};
