import { debounce } from 'es-toolkit/function';

import { SportsBookBIF, TAKEN_CODES } from '@/server/api/SportsBookBIF';

type Field = keyof typeof TAKEN_CODES;

const FIELDS: readonly Field[] = ['username', 'email'];
const TYPING_PAUSE_MILLIS = 1000;

/** Caches, for one form, which usernames and e-mail addresses are taken. An unchecked value counts as free. */
export class Availability {
  private readonly taken = { username: new Set<string>(), email: new Set<string>() };

  isFree(field: Field, text: string) {
    return !this.taken[field].has(text.trim());
  }

  /** Checks once typing pauses; both fields share the debounce. Calls `onKnown` unless the check fails. */
  readonly askSoon = debounce(async (field: Field, text: string, onKnown: () => void) => {
    const { isKnown } = await this.ask({ username: '', email: '', [field]: text.trim() }, true);
    if (isKnown) onKnown();
  }, TYPING_PAUSE_MILLIS);

  /** `isKnown` is true when both values are free, or when `isFree` now reports which one is taken. */
  async ask(texts: Readonly<Record<Field, string>>, is_background_check: boolean) {
    const answer = await SportsBookBIF.background_validate_registration_data({ ...texts, is_background_check });
    const refused = FIELDS.find((field) => answer.resultCode === TAKEN_CODES[field]);
    if (refused) this.taken[refused].add(texts[refused]);
    else if (!answer.is_error) for (const field of FIELDS) this.taken[field].delete(texts[field]);
    return { ...answer, isKnown: !answer.is_error || !!refused };
  }
}
