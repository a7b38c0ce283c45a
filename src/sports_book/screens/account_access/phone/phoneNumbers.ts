import { type CountryCode, parsePhoneNumberFromString } from 'libphonenumber-js';

import { DevConstants } from '@/common/config/DevConstants';
import { applyMask } from '@/ui/form/applyMask';

const COUNTRIES: readonly CountryCode[] = ['US', 'CA'];
const DEVELOPERS_COUNTRIES: readonly CountryCode[] = ['BG', 'UA'];

/**
 * Formats a typed, pasted or autofilled number for the input. No area code begins with 0 or 1, so those leading digits
 * are the country prefix. A foreign number is left unchanged: cut to ten digits, it could be someone else's.
 */
export function formatPhoneNumber(text: string) {
  const signs = text.replace(/[^+\d]/g, '');
  if (signs.startsWith('+') && !signs.startsWith('+1')) return signs;
  return applyMask('999 999 9999', signs.replace(/^\+?[01]+/, ''));
}

/**
 * Returns the number in the server's format ("+12125550123"), or null if it is invalid or from an unsupported country.
 */
export function normalizePhoneNumber(text: string): string | null {
  const number = parsePhoneNumberFromString(text, 'US');
  const countries = DevConstants.isAnyNumberEnterEnabled ? [...COUNTRIES, ...DEVELOPERS_COUNTRIES] : COUNTRIES;
  return number?.isValid() && number.country && countries.includes(number.country) ? number.number : null;
}
