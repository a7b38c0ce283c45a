import { type CountryCode, parsePhoneNumberFromString } from 'libphonenumber-js';

import { DevConstants } from '@/common/config/DevConstants';
import { applyMask } from '@/ui/form/applyMask';

const COUNTRIES: readonly CountryCode[] = ['US', 'CA'];
const DEVELOPERS_COUNTRIES: readonly CountryCode[] = ['BG', 'UA'];

/**
 * What the field shows for a typed, pasted or suggested number. No area code begins with 0 or 1, so these are the
 * country's prefix. A foreign number stays as it is: cut to ten digits it could be some stranger's.
 */
export function spellPhoneNumber(text: string) {
  const signs = text.replace(/[^+\d]/g, '');
  if (signs.startsWith('+') && !signs.startsWith('+1')) return signs;
  return applyMask('999 999 9999', signs.replace(/^\+?[01]+/, ''));
}

/** The number as the server keeps it, "+12125550123"; null unless it is a valid one of a country that may play. */
export function normalPhoneNumber(text: string): string | null {
  const number = parsePhoneNumberFromString(text, 'US');
  const countries = DevConstants.isAnyNumberEnterEnabled ? [...COUNTRIES, ...DEVELOPERS_COUNTRIES] : COUNTRIES;
  return number?.isValid() && number.country && countries.includes(number.country) ? number.number : null;
}
