import { TransactionType } from '@/common/codes/ServerEnumerations';

import { type Account, bonusCodeOf, newAccount } from './Account';
import { people } from './people';
import { normalPhone } from './PhoneCodes';
import { type Clock, HOUR } from '../Clock';
import type { Change } from '../ledger/Entry';
import type { Ledger } from '../ledger/Ledger';
import { Refusal, RefusalCode } from '../Refusal';
import { fanNames, usernames } from '../social/cast';

/** Lower ids are reserved for the community's simulated players. */
const FIRST_ID = 501;
const WELCOME_GIFT: Change = { coins: 10_000, pendingCash: 100 };

export interface Registration {
  readonly username: string;
  readonly email?: string;
  readonly bonus_code?: string;
}

/** All accounts that can sign in. */
export class Accounts {
  readonly all: Account[] = [];

  constructor(
    clock: Clock,
    private readonly ledger: Ledger,
  ) {
    for (const { phone, account: known, balances } of people) {
      if (!known) continue;
      const account = this.create({ ...known, phone: normalPhone(phone) }, balances && {});
      if (!balances?.coins) continue;
      // A transaction that explains the starting balance.
      const row = {
        type: TransactionType.CONST_4006_PURCHASE_VIA_APPLE_IAP,
        amount_in_cents: balances.pendingCash ?? 999,
      };
      clock.backdate(26 * HOUR, () => ledger.post(account, balances, row));
    }
  }

  create(known: Partial<Account>, gift = WELCOME_GIFT): Account {
    const account = newAccount(FIRST_ID + this.all.length, known);
    this.all.push(account);
    this.ledger.post(account, gift);
    return account;
  }

  /** The lookup is case-insensitive. An empty value matches no account. */
  find(field: 'phone' | 'email' | 'username' | 'socialLogin', value: string): Account | undefined {
    const wanted = field === 'phone' ? normalPhone(value) : value.trim().toLowerCase();
    return this.all.find((account) => wanted && account[field].toLowerCase() === wanted);
  }

  /** Returns the account with this phone number, creating one if there is none. */
  ofPhone(phone: string): Account {
    return this.find('phone', phone) ?? this.create({ phone: normalPhone(phone), isPhoneVerified: true });
  }

  ofBonusCode(code = ''): Account | undefined {
    return this.all.find((account) => bonusCodeOf(account) === code.toUpperCase());
  }

  /** Refuses a username or e-mail address that is already taken, and an unknown referrer code. */
  checkRegistration({ username, email = '', bonus_code = '' }: Registration, asker?: Account) {
    const isPlayer = [...usernames, ...fanNames].some((name) => name.toLowerCase() === username.toLowerCase());
    if (isPlayer || this.isTaken('username', username, asker))
      throw new Refusal(RefusalCode.usernameTaken, 'This username is taken.');
    this.checkEmail(email, asker);
    if (bonus_code && !this.ofBonusCode(bonus_code))
      throw new Refusal(RefusalCode.unknownBonusCode, 'Nobody has this referrer code.');
  }

  checkEmail(email: string, asker?: Account) {
    if (this.isTaken('email', email, asker)) throw new Refusal(RefusalCode.emailTaken, 'This e-mail address is taken.');
  }

  private isTaken(field: 'email' | 'username', value: string, asker?: Account) {
    return (this.find(field, value) ?? asker) !== asker;
  }
}
