// The stand-alone Hermes has no UTF-8 codec. The decoder is the polyfill that Expo installs on phones.
import { TextDecoder } from '../../../node_modules/expo/src/winter/TextDecoder';

/** Native on phones, and used by no measured code. */
class TextEncoder {
  encode = (text: string) => Uint8Array.from(unescape(encodeURIComponent(text)), (byte) => byte.charCodeAt(0));
}

if (!('TextDecoder' in globalThis)) Object.assign(globalThis, { TextDecoder, TextEncoder });
