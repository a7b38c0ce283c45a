import { createContext, type RefObject, use, useEffect, useRef } from 'react';
import type { View } from 'react-native';

export type FieldRef = RefObject<View | null>;

/** Reports an error to the form, until the returned function is called. Outside a `FormScrollView` it does nothing. */
export const FormContext = createContext<(field: FieldRef, text: string) => () => void>(() => () => {});

/** Every field calls this, so that its form can find and announce its error. Attach the ref to the field's view. */
export function useFieldError(label: string, message: string): FieldRef {
  const reportError = use(FormContext);
  const field = useRef<View>(null);
  useEffect(() => {
    if (message) return reportError(field, label ? `${label}: ${message}` : message);
  }, [reportError, label, message]);
  return field;
}
