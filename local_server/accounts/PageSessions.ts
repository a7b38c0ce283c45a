import { randomUUID } from 'node:crypto';

import type { Account } from './Account';

/** A web view carries no token: the key in a page's address says whose it is. */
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
