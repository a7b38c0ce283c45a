import { type RefObject, useRef } from 'react';
import type { TextInput } from 'react-native';

export type InputRef = RefObject<TextInput | null>;

/** Attach this ref to a field, and pass it to the previous field as `nextInputRef`. */
export const useInputRef = (): InputRef => useRef<TextInput>(null);
