import { useState } from 'react';

import { normalPhoneNumber, spellPhoneNumber } from './phoneNumbers';

/** The text of the phone field, and the number that it stands for: null while it is not a valid one. */
export function usePhoneNumberValidation(initialText: string) {
  const [text, setText] = useState(initialText);
  const rawPhoneNumber = spellPhoneNumber(text);
  return { rawPhoneNumber, formattedPhoneNumber: normalPhoneNumber(rawPhoneNumber), setText };
}
