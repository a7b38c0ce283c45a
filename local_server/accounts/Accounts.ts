import { TransactionType } from '@/common/codes/ServerEnumerations';
import type { WireTransaction } from '@test/fixtures/wallet';

import { type Account, bonusCodeOf, changeAccount, newAccount } from './Account';
import { people } from './people';
import { normalPhone } from './PhoneCodes';
import { type Clock, HOUR } from '../Clock';
import { Refusal, RefusalCode } from '../Refusal';
import { usernames } from '../social/cast';

/** Lower ids are reserved for the community's simulated players. */
const FIRST_ID = 501;

export interface Registration {
  readonly username: string;
  readonly email?: string;
  readonly bonus_code?: string;
}

/** All accounts that can sign in. */
export class Accounts {
  readonly all: Account[] = [];
  private lastTransactionId = 0;

  constructor(private readonly clock: Clock) {
    for (const { phone, account: known } of people) {
      if (!known) continue;
      const account = this.create({ ...known, phone: normalPhone(phone) });
      if (!known.coins) continue;
      // A transaction that explains the starting balance.
      this.addTransaction(account, {
        type: TransactionType.CONST_4006_PURCHASE_VIA_APPLE_IAP,
        created_timestamp_utc: clock.now - 26 * HOUR,
        amount_in_cents: account.playableCash || 999,
        obtained_coins: account.coins,
        obtained_v2_tokens: account.coins,
        obtained_quarn_cash: account.playableCash,
      });
    }
  }

  create(known: Partial<Account>): Account {
    const account = newAccount(FIRST_ID + this.all.length, known);
    this.all.push(account);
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

  /** Refuses a username or e-mail address that is already taken, and an unknown referrer code. */
  checkRegistration({ username, email = '', bonus_code = '' }: Registration, asker?: Account) {
    const isPlayer = usernames.some((name) => name.toLowerCase() === username.toLowerCase());
    if (isPlayer || this.isTaken('username', username, asker))
      throw new Refusal(RefusalCode.usernameTaken, 'This username is taken.');
    this.checkEmail(email, asker);
    if (bonus_code && !this.all.some((account) => bonusCodeOf(account) === bonus_code.toUpperCase()))
      throw new Refusal(RefusalCode.unknownBonusCode, 'Nobody has this referrer code.');
  }

  checkEmail(email: string, asker?: Account) {
    if (this.isTaken('email', email, asker)) throw new Refusal(RefusalCode.emailTaken, 'This e-mail address is taken.');
  }

  private isTaken(field: 'email' | 'username', value: string, asker?: Account) {
    return (this.find(field, value) ?? asker) !== asker;
  }

  /** Adds a transaction to the history. The caller updates the balances. */
  addTransaction(account: Account, known: Pick<WireTransaction, 'type'> & Partial<WireTransaction>) {
    const transaction = {
      id: ++this.lastTransactionId,
      created_timestamp_utc: this.clock.now,
      amount_in_cents: 0,
      obtained_coins: 0,
      obtained_v2_tokens: 0,
      obtained_quarn_cash: 0,
      obtained_v3_xpoints: 0,
      d_5004_rewards_cash: 0,
      ...known,
    };
    changeAccount(account, { transactions: [...account.transactions, transaction] });
  }
}
