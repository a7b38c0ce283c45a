import { Dimensions } from 'react-native';

import { platformName } from './device/platform';

export interface SelectItem<Value = string> {
  readonly value: Value;
  readonly label: string;
}

const ALPHABET = 'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789';
const ORDINAL_SUFFIXES: Readonly<Record<number, string>> = { 1: 'st', 2: 'nd', 3: 'rd' };

/** The part of `AppUtils` with no dependencies on the rest of the app. Layers above the store use `AppUtils`. */
export class AppUtilsCore {
  static get deviceWidth() {
    return Dimensions.get('window').width;
  }

  static get isPlatformAndroid() {
    return platformName === 'android';
  }

  static get isPlatformIos() {
    return platformName === 'ios';
  }

  /** For ids, not for secrets. */
  static randomString(length: number) {
    return Array.from({ length }, () => ALPHABET[Math.floor(Math.random() * ALPHABET.length)]).join('');
  }

  /** Both bounds are included. */
  static randomInt(min: number, max: number) {
    if (!Number.isFinite(min) || !Number.isFinite(max)) return 0;
    return Math.floor(min + Math.random() * (max - min + 1));
  }

  /** Parses a JSON object or array; returns false for anything else. */
  static isJson(value: unknown): object | false {
    if (typeof value !== 'string') return false;
    try {
      const parsed: unknown = JSON.parse(value);
      return typeof parsed === 'object' && parsed !== null && parsed;
    } catch {
      return false;
    }
  }

  static dump(value: unknown, replacer?: (key: string, value: unknown) => unknown): string {
    try {
      return JSON.stringify(value, replacer, 2) ?? 'undefined';
    } catch {
      return `dump_error: ${String(value)}`;
    }
  }

  /** Keeps 0 and false. */
  static nullToEmpty<T>(value: T) {
    return value ?? '';
  }

  /** Returns 0 for anything but a positive whole number, which may be a string. */
  static anythingToPositiveNumber(value: unknown) {
    const number = Number(value);
    return Number.isInteger(number) && number > 0 ? number : 0;
  }

  static removeSpaces(text: string) {
    return text.replace(/\s/g, '');
  }

  static maskPhoneNumber(phoneNumber: string) {
    return `XXX-XXX-${phoneNumber.slice(-4)}`;
  }

  static pluraliseS(count: number, word: string) {
    return count === 1 ? word : `${word}s`;
  }

  static getNumberSuffix(number: number) {
    const isTeen = Math.floor((number % 100) / 10) === 1;
    return isTeen ? 'th' : (ORDINAL_SUFFIXES[number % 10] ?? 'th');
  }

  static getLeaderboardNumber(number: number) {
    return number < 10 ? `0${number}` : String(number);
  }

  /** Returns a copy with the key renamed, keeping the key order. */
  static renameProp<Value>(oldKey: string, newKey: string, record: Readonly<Record<string, Value>>) {
    return Object.fromEntries(Object.entries(record).map(([key, value]) => [key === oldKey ? newKey : key, value]));
  }

  static convertStringArrayToSelectArray(texts: readonly string[]): SelectItem[] {
    return texts.map((text) => ({ value: text, label: text }));
  }

  /** The server marks inline images with its own URL scheme. */
  static toValidBase64Image(text: string) {
    return text.replace(/base64png:?\/?\//g, 'data:image/png;base64,');
  }

  static _toValidImageUri(text: string) {
    return text.startsWith('https://') ? text : AppUtilsCore.toValidBase64Image(text);
  }

  static toValidProductSku(text: string) {
    return text.replace('vendor_sku:', '');
  }

  static sleep(millis: number) {
    return new Promise<void>((resolve) => setTimeout(resolve, millis));
  }

  /** For data without cycles, such as the store's initial states. `depth` counts the levels, but sets no limit. */
  static xDeepFreeze<T extends object>(record: T, depth: number): T {
    for (const key of Object.getOwnPropertyNames(record)) {
      const value: unknown = Reflect.get(record, key);
      if (typeof value === 'object' && value !== null) AppUtilsCore.xDeepFreeze(value, depth + 1);
    }
    return Object.freeze(record);
  }

  static zDeepFreeze<T extends object>(record: T) {
    return AppUtilsCore.xDeepFreeze(record, 0);
  }
}
