import { useNewestState } from '@/ui/hooks/useNewestState';

import { normalizePhoneNumber, formatPhoneNumber } from './phoneNumbers';

/** The phone input's text and the normalised number, which is null while the text is invalid. */
export function usePhoneNumberValidation(initialText: string) {
  const [text, setText, getText] = useNewestState(initialText);
  const rawPhoneNumber = formatPhoneNumber(text);
  return {
    rawPhoneNumber,
    formattedPhoneNumber: normalizePhoneNumber(rawPhoneNumber),
    setText,
    /** For handlers. */
    getNewestNumber: () => normalizePhoneNumber(formatPhoneNumber(getText())),
  };
}
