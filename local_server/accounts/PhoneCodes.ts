import { randomInt } from 'node:crypto';

import { type Clock, SECOND } from '../Clock';
import { Refusal, RefusalCode } from '../Refusal';

/** How long a code is valid, which is also the wait before another one can be sent. */
export const CODE_SECONDS = 120;

/** Normalizes a US number in any format to "+1" and ten digits. */
export const normalPhone = (phone: string) => phone && `+1${phone.replace(/\D/g, '').slice(-10)}`;

/** The SMS codes. No real message is sent: codes are logged, and the browser and tests fetch them. */
export class PhoneCodes {
  /** Oldest first. */
  readonly texts: { readonly phone: string; readonly code: string }[] = [];
  private readonly open = new Map<string, { readonly code: string; readonly end: number }>();

  constructor(
    private readonly clock: Clock,
    private readonly log: (line: string) => void,
  ) {}

  /** The code that was last texted to the number. */
  lastOf(phone: string): string | undefined {
    return this.texts.findLast((text) => text.phone === normalPhone(phone))?.code;
  }

  /** When the number's code expires; 0 if it has none. */
  endOf(phone: string): number {
    return this.open.get(normalPhone(phone))?.end ?? 0;
  }

  send(number: string) {
    const phone = normalPhone(number);
    const seconds = Math.ceil((this.endOf(phone) - this.clock.now) / SECOND);
    if (seconds > 0)
      throw new Refusal(RefusalCode.codeAlreadySent, `A code was already sent. Please wait ${seconds} seconds.`);
    const code = String(randomInt(100_000, 1_000_000));
    this.open.set(phone, { code, end: this.clock.now + CODE_SECONDS * SECOND });
    this.texts.push({ phone, code });
    this.log(`Text to ${phone}: your Quarn code is ${code}`);
  }

  /** Accepts the correct code once and refuses any other. */
  use(number: string, code: string) {
    const phone = normalPhone(number);
    if (this.endOf(phone) <= this.clock.now || this.open.get(phone)?.code !== code)
      throw new Refusal(RefusalCode.wrongCode, 'The code is wrong or has expired.');
    this.open.delete(phone);
  }
}
