import { useState } from 'react';

import { normalizePhoneNumber, formatPhoneNumber } from './phoneNumbers';

/** The phone input's text and the normalised number, which is null while the text is invalid. */
export function usePhoneNumberValidation(initialText: string) {
  const [text, setText] = useState(initialText);
  const rawPhoneNumber = formatPhoneNumber(text);
  return { rawPhoneNumber, formattedPhoneNumber: normalizePhoneNumber(rawPhoneNumber), setText };
}
