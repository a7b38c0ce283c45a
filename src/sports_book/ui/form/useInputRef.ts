import { type RefObject, useRef } from 'react';
import type { TextInput } from 'react-native';

export type InputRef = RefObject<TextInput | null>;

/** Attach it to a field, and hand it to the field before as `nextInputRef`. */
export const useInputRef = (): InputRef => useRef<TextInput>(null);
