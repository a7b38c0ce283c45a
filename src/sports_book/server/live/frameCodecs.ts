import { zlibSync } from 'fflate';

import { TorvelProtocolVersion } from '@/common/codes/AppEnumerations';

import { decodeUtf8 } from './decodeUtf8';
import { inflate } from './inflate';

export interface FrameCodec {
  encode(text: string): Uint8Array<ArrayBuffer>;
  decode(bytes: Uint8Array): string;
}

const encoder = new TextEncoder();

/** The frame encoding of each protocol version. */
export const frameCodecs: Record<TorvelProtocolVersion, FrameCodec> = {
  [TorvelProtocolVersion.CONST_0_PLAIN_TEXT_SERIALIZED_JSON]: {
    encode: (text) => encoder.encode(text),
    decode: decodeUtf8,
  },
  // Despite the name, outgoing frames use zlib, and incoming frames zlib or gzip.
  [TorvelProtocolVersion.CONST_701_GZIP_SERIALIZED_JSON]: {
    encode: (text) => zlibSync(encoder.encode(text)),
    decode: (bytes) => decodeUtf8(inflate(bytes)),
  },
};
