import { randomUUID } from 'node:crypto';

import type { Account } from './Account';

/** A web view sends no token, so a key in the page's URL identifies the account. */
export class PageSessions {
  private readonly owners = new Map<string, Account>();

  open(account: Account): string {
    const key = randomUUID();
    this.owners.set(key, account);
    return key;
  }

  ownerOf(key = ''): Account | undefined {
    return this.owners.get(key);
  }
}
